"""Cuts every puppet again, then the poses. Only for puppets whose SVG nobody has edited by hand since."""
import os, subprocess, sys
here = os.path.dirname(os.path.abspath(__file__))
for f in 'hero monkey-king soldier archer brute skeleton troops giants centaur kite hound bat bird spider boss poses'.split():
    subprocess.run([sys.executable, os.path.join(here, f + '.py')], check=True)
