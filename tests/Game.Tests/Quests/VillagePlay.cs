namespace Duskfable.Game.Tests.Quests;

/// <summary>Plays in the street where everybody of the first chapter asks for something.</summary>
public abstract class VillagePlay : ContentTests
{
    private const float OpeningSeconds = 2.6f;

    private int _answered;

    protected VillagePlay() => Begin();

    protected bool ByMouse { get; set; }
    protected Host Game { get; private set; } = null!;
    protected static QuestController Quests => QuestController.Instance;
    protected static DialogueController Talk => Quests.canvasController;
    protected static bool HasControl => MainEventsLog.Instance.HasControl && Time.Scale == 1;

    public override void Dispose()
    {
        Game.Dispose();
        base.Dispose();
    }

    /// <summary>The game as it is found when it is started (again).</summary>
    protected void Begin()
    {
        Game = new Host(new HostOptions { Scene = VillageScene.Name, SaveFolder = Saves });
        Arrive();
    }

    /// <summary>Waits for the opening of the stage.</summary>
    protected void Arrive()
    {
        Game.Step();
        Game.Advance(OpeningSeconds);
        Until(() => HasControl);
    }

    protected void CloseAndBegin()
    {
        Game.Dispose();
        Begin();
    }

    /// <summary>As another player.</summary>
    protected void BeginAnew()
    {
        Game.Dispose();
        Directory.Delete(Saves, recursive: true);
        Begin();
    }

    protected void Until(Func<bool> holds, float seconds = 10)
    {
        for (var frames = seconds / 0.02f; !holds(); frames--)
        {
            Assert.True(frames > 0, $"Waited {seconds} s in vain. {Tell()}");
            Game.Step();
        }
    }

    /// <summary>Stands before somebody as if he had walked there.</summary>
    protected void GoTo(string actor) => GoTo(Find<QuestNPC>(npc => npc.actorId == actor), -1);

    /// <summary>A stage wakes only what is near him, so he may have to look for it.</summary>
    protected virtual Transform Find<T>(Func<T, bool> fits) where T : Component => Scene.All<T>().First(fits).Transform;

    protected void GoTo(Transform thing, float beside = 0)
    {
        NinjaMovementScript.Instance.Transform.Position = thing.Position + new Vector3(beside, 1.2f, 0);
        Game.Step(30);
    }

    protected void Tap(Keys key)
    {
        Game.Press(key);
        Game.Step(2);
        Game.Release(key);
        Game.Step(2);
    }

    /// <summary>Does all that a quest asks for, in its order, and takes the reward.</summary>
    protected void Play(int questId, params int[] answers)
    {
        for (var steps = 0; Quests.GetState(questId) != QuestState.Completed || !HasControl; steps++)
        {
            Assert.True(steps < 60, "The quest does not end. " + Tell());
            Moment();
            if (Talk.IsActive)
                Answer(answers);
            else if (ReceiveItemManager.Instance.IsReceivePopupOpen)
                Press("TakeRewards", Keys.Enter);
            else if (HasControl && Quests.GetState(questId) != QuestState.Completed)
                DoNext(questId);
            else
                Game.Step(20);
        }
    }

    /// <summary>What may happen to a player at any time.</summary>
    protected virtual void Moment() { }

    private void DoNext(int questId)
    {
        var quest = Quests.GetQuestDefinition(questId)!;
        var stage = quest.GetStage(Quests.GetCurrentStageId(quest))!;
        var next = stage.objectives.Find(objective => Quests.GetObjectiveProgress(questId, stage.id, objective.id) < objective.Required)!;
        switch (next.type)
        {
            case QuestObjectiveType.Talk:
                Game.Advance(3.2f); // until he may speak again
                GoTo(next.targetId);
                break;
            case QuestObjectiveType.Kill:
                var holder = Scene.All<QuestSoldierPersistence>().First(holder => holder.targetId == next.targetId);
                GoTo(holder.Transform, -3);
                Fell(holder.enemyRoot.GetDown<EnemyBase>()!);
                Game.Advance(2);
                break;
            default:
                GoTo(Find<QuestObjectiveReporter>(report => report.targetId == next.targetId));
                break;
        }
    }

    /// <summary>By the hero's own throws, and he takes none of the blows.</summary>
    private void Fell(EnemyBase enemy)
    {
        var hero = NinjaMovementScript.Instance;
        for (var throws = 0; !enemy.isAlreadyDie; throws++)
        {
            Assert.True(throws < 60, $"{enemy.Name} at {enemy.Transform.Position} can't be hit from {hero.Transform.Position}");
            hero.tgbv = Time.Now + 1;
            Tap(enemy.Transform.Position.X < hero.Transform.Position.X ? Keys.Left : Keys.Right);
            Tap(Keys.S);
            Game.Step(10);
        }
    }

    /// <summary>One tap; the answers are numbers, and the last one goes on being given.</summary>
    private void Answer(int[] answers)
    {
        if (!Talk.choicePanel.Active)
        {
            Press("Next", Keys.Enter);
            return;
        }
        Game.Step(40);
        Press("answer", Keys.D0 + answers[Math.Min(_answered++, answers.Length - 1)]);
    }

    /// <summary>With the mouse the first button of this name is pressed.</summary>
    private void Press(string button, Keys key)
    {
        if (!ByMouse)
        {
            Tap(key);
            return;
        }
        Game.Click(button);
        Game.Step(4);
    }

    protected static string Tell() =>
        $"Control {HasControl}, talk {Talk.IsActive} \"{Talk.dialogueText.Text}\", save {Preferences.GetString(QuestController.SaveKey)}";
}
