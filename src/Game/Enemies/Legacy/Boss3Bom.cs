namespace Duskfable.Game;

/// <summary>Poison: whoever stands in its cloud dies.</summary>
public class Boss3Bom : FusedBomb
{
    /// <summary>The cloud of a mild one only hurts.</summary>
    public bool isMild;

    protected override void Burst(Vector2 place)
    {
        if (isMild)
            Harm.Around(place, ExplorRadius, damage, place, enemyBase, isPoison: true);
        else
            Harm.Poison(place, ExplorRadius);
        Effects.BoomXanhNo(place.X, place.Y);
    }
}
