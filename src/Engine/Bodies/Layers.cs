namespace Duskfable.Engine.Bodies;

/// <summary>The 32 layers by name and which pairs touch. The game fills the table before its first scene.</summary>
[Shell]
public static class Layers
{
    public const int Default = 0;
    public const int IgnoreRays = 2;

    public static void Name(int layer, string name) => throw new NotImplementedException();
    /// <summary>The number of a named layer, or -1.</summary>
    public static int Number(string name) => throw new NotImplementedException();
    public static int Mask(params ReadOnlySpan<string> names) => throw new NotImplementedException();
    public static void SetTouch(int a, int b, bool touch) => throw new NotImplementedException();
    public static bool Touch(int a, int b) => throw new NotImplementedException();
}
