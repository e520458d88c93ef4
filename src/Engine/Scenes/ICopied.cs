namespace Duskfable.Engine.Scenes;

/// <summary>A value that knows how its copy differs when the entity that holds it is copied.</summary>
internal interface ICopied
{
    object CopyFor(EntityCopy copy);
}
