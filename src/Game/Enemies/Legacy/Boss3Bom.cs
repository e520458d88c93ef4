namespace Duskfable.Game;

/// <summary>Poison: whoever stands in its cloud is hurt.</summary>
public class Boss3Bom : FusedBomb
{
    protected override void Burst(Vector2 place)
    {
        Harm.Around(place, ExplorRadius, damage, place, enemyBase, isPoison: true);
        Effects.BoomXanhNo(place.X, place.Y);
    }
}
