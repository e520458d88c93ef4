namespace Duskfable.Game;

/// <summary>Hears of every change of the quests of a stage, also when those come later than whoever listens.</summary>
public sealed class QuestListener(Action<int> changed)
{
    public QuestController? Quests { get; private set; }

    /// <summary>Listens to the quests of the present stage; each refresh begins with it.</summary>
    public void Bind() => Listen(QuestController.Instance);
    public void Unbind() => Listen(null);

    private void Listen(QuestController? quests)
    {
        if (ReferenceEquals(Quests, quests))
            return;
        Quests?.QuestChanged -= changed;
        Quests = quests;
        Quests?.QuestChanged += changed;
    }
}
