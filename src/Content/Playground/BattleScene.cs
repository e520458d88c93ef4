namespace Duskfable.Content;

/// <summary>A hundred enemies around the hero, and two hundred shots in the air: the most that a stage will ever see.</summary>
public static class BattleScene
{
    public const string Name = "battle";

    private const int Enemies = 100;
    private const float Left = 5;
    private const float Width = 28;

    public static void Build()
    {
        Meadow.Place(start: Left + Width / 2);
        string[] kinds = [.. Bestiary.All.Where(kind => kind != "straw-man")];
        for (var i = 0; i < Enemies; i++)
        {
            var enemy = Prefabs.Get($"enemies/{kinds[i % kinds.Length]}");
            var height = enemy.Get<EnemyGround>() is null ? 4 + i % 5 : enemy.Need<BoxCollider>().Size.Y / 2;
            Pool.Spawn(enemy, new Vector3(Left + Width * i / Enemies, Meadow.Floor + height, 0));
        }
        Scene.Add(new Entity("Battle").With(new Battle()));
    }
}
