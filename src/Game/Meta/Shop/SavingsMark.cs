namespace Duskfable.Game;

/// <summary>Marks the way to the savings when the pig is full.</summary>
public class SavingsMark : Component
{
    public Entity mark;

    private PiggyBankManager? _savings;

    protected override void Started() => _savings = Scene.First<PiggyBankManager>();

    protected override void Frame() => mark.Active = _savings.Alive() is { IsFull: true };
}
