namespace Duskfable.Engine.Drawing;

/// <summary>How a picture is put on the screen; the later ones cost the graphics card more.</summary>
internal enum PaperKind
{
    /// <summary>Times its colour.</summary>
    Plain,
    /// <summary>With light laid over its outline.</summary>
    Lit,
    /// <summary>Eaten away by holes with glowing edges, too.</summary>
    Eaten,
    /// <summary>Nothing but its colour: no picture is looked up. <see cref="DrawList"/> chooses it for plain shapes.</summary>
    Bare,
}
