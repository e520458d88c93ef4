namespace Duskfable.Engine.Scenes;

/// <summary>Which callbacks a component type overrides; the others cost nothing.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    PhysicsStep = 1 << 0,
    Frame = 1 << 1,
    LateFrame = 1 << 2,
    Started = 1 << 3,
    TriggerEnter = 1 << 4,
    TriggerStay = 1 << 5,
    TriggerExit = 1 << 6,
    ContactBegin = 1 << 7,
    ContactStay = 1 << 8,
    ContactEnd = 1 << 9,
    AppPaused = 1 << 10,
    AppQuitting = 1 << 11,
}
