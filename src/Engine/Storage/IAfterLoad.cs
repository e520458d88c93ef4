namespace Duskfable.Engine.Storage;

/// <summary>
/// Designers' data that prepares itself once it has been read, or a component once a map has set its fields. What it can't use it throws,
/// and a map then names the thing.
/// </summary>
public interface IAfterLoad
{
    void AfterLoad();
}
