namespace Duskfable.Engine.Hosting;

public sealed partial class Host
{
    partial void MoveAnimators() => Animators.Move();
}
