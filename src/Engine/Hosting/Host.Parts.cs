namespace Duskfable.Engine.Hosting;

/// <summary>
/// What the engine's other folders do in a frame, in the order of <see cref="RunFrame"/>. Each is written in a file of its own beside
/// this one (Host.Widgets.cs, Host.Scenes.cs, ...) and calls into its folder; one that isn't there costs nothing.
/// </summary>
public sealed partial class Host
{
    // ---- from start to end ----
    /// <summary>Clears the statics of the engine's folders, before a game and after it.</summary>
    partial void ResetParts();
    partial void StartScene(string name);
    partial void TellPaused(bool paused);
    partial void TellQuitting();
    partial void EndScene();

    // ---- each frame ----
    partial void RaiseWidgetEvents();
    partial void RunFrames();
    partial void MoveAnimators();
    partial void RunLateFrames();
    partial void LayOutWidgets();
    partial void MoveParticles();
    partial void Draw();
    partial void RemoveDestroyed();
    partial void ChangeScene();

    // ---- each physics step ----
    partial void RunPhysicsSteps();
    partial void StepWorld();
    partial void DeliverContacts();
}
