namespace Duskfable.Engine.Hosting;

/// <summary>The world of bodies in each physics step.</summary>
public sealed partial class Host
{
    partial void StepWorld() => BodyWorld.Solve();

    partial void DeliverContacts()
    {
        SceneWorld.StartPending();
        BodyWorld.Deliver();
    }
}
