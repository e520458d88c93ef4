namespace Duskfable.Game;

/// <summary>What the explosions of mines have in common.</summary>
internal static class Blast
{
    /// <summary>Takes a share of the hero's full health.</summary>
    public static void Hurt(float share, Vector2 place) => NinjaMovementScript.Instance.NinjaTakeDamageKhongHieuUng(
        (int)MathF.Floor(share * CharacterStatsInGame.Instance.GetMaxHP()), place, false);

    /// <summary>The mine's own effect, or a green explosion.</summary>
    public static void Show(Entity? effect, Vector2 place)
    {
        if (effect != null)
            effect.Active = true;
        else
            EffectController.Instance.BoomXanhNo(place.X, place.Y);
    }
}
