namespace Duskfable.Game;

/// <summary>What the explosions of mines and the strikes of lightning have in common.</summary>
internal static class Blast
{
    /// <summary>Takes a share of the hero's full health.</summary>
    public static void Hurt(float share, Vector2 place) => NinjaMovementScript.Instance.NinjaTakeDamageKhongHieuUng(
        (int)MathF.Floor(share * CharacterStatsInGame.Instance.GetMaxHP()), place, false);

    /// <summary>A bolt strikes the hero when he is the first that it meets.</summary>
    public static void Strike(Hit first)
    {
        if (first is { Found: true, Entity.Tag: GameTags.Player })
            first.Entity!.Send("NinjaBiSetGiat");
    }

    /// <summary>The mine's own effect, or a green explosion.</summary>
    public static void Show(Entity? effect, Vector2 place)
    {
        if (effect != null)
            effect.Active = true;
        else
            EffectController.Instance.BoomXanhNo(place.X, place.Y);
    }
}
