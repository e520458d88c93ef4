namespace Duskfable.Game.Tests.Enemies;

/// <summary>When hit boxes hurt.</summary>
public sealed class HitBoxTests : BeastPlay
{
    /// <summary>The first and the last frame, fifty a second, in which the hero who stands in it is hurt, and how many there are.</summary>
    [Theory]
    [InlineData(0, 0, 0.5f, 0, 75, 4)]
    [InlineData(0.3f, 0.5f, 0, 15, 24, 10)]
    [InlineData(0.3f, 0, 0.4f, 15, 75, 4)]
    [InlineData(0, 0.5f, 0.2f, 0, 20, 3)]
    public void Hurts_in_its_time_also_when_it_is_used_again(float delay, float disableTime, float attackTime, int first, int last, int count)
    {
        Put(9, 3.8f);
        Numbers.playerEvasion = -100;
        var hits = new List<int>();
        var box = new EnemyColliderDamage { delay = delay, disableTime = disableTime, attackTime = attackTime, damage = 100 };
        var entity = Scene.Add(new Entity("box") { Layer = GameLayers.EnemyHit, Active = false, Transform = { Position = new Vector3(9, 3.8f, 0) } }
            .With(new BoxCollider { Size = new Vector2(3, 3), Trigger = true }, box));
        for (var life = 0; life < 2; life++)
        {
            hits.Clear();
            entity.Active = true;
            for (var frame = 0; frame < 80; frame++)
            {
                Hero.currentHp = Tough;
                Game.Step();
                if (Hero.currentHp < Tough)
                    hits.Add(frame);
            }
            entity.Active = false;
            Game.Step(5);
            // Touching begins a step or two after the switch, and a frame more may pass until the next hit.
            Assert.InRange(hits[0], first, first + 3);
            Assert.InRange(hits[^1], last - 2, last + 5);
            Assert.InRange(hits.Count, attackTime == 0 ? count - 2 : count, count);
        }
    }
}
