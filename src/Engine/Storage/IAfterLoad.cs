namespace Duskfable.Engine.Storage;

/// <summary>Designers' data that prepares itself once it has been read.</summary>
public interface IAfterLoad
{
    void AfterLoad();
}
