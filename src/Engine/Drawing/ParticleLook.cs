namespace Duskfable.Engine.Drawing;

/// <summary>How the particles of one system look and fly.</summary>
[Shell]
public sealed class ParticleLook;
