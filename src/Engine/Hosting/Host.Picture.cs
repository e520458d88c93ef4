namespace Duskfable.Engine.Hosting;

public sealed partial class Host
{
    partial void Draw() => Display.Draw();
}
