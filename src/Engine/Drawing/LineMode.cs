namespace Duskfable.Engine.Drawing;

public enum LineMode { Plain, Wave, Beam, Trail }
