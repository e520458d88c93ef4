namespace Duskfable.Game;

/// <summary>The marks of single moments, each with a look of its own, so that one knows at once what has happened or will.</summary>
public partial class EffectController
{
    public ParticleSystem CutMark, ParryMark, CrownMark, GripMark, GlintMark, HeavyGlintMark;

    /// <summary>The hero has dashed through somebody.</summary>
    public void MarkCut(float x, float y) => PlayTowards(CutMark, x, y, HeroFacing);

    /// <summary>His blade was thrown back.</summary>
    public void MarkParry(float x, float y)
    {
        PlayTowards(ParryMark, x, y, -HeroFacing);
        RungDat(Shakes.Thud);
    }

    /// <summary>A crowned enemy has struck him.</summary>
    public void MarkCrownBlow(float x, float y)
    {
        PlayAt(CrownMark, x, y);
        RungDat(Shakes.Strong);
    }

    /// <summary>He has caught hold of a wall, which throws dust to the side that he faces.</summary>
    public void MarkGrip(float x, float y) => PlayTowards(GripMark, x, y, HeroFacing);

    /// <summary>A weapon is about to strike. That of a heavy enemy glows red: no blow will stop it.</summary>
    public void MarkStrike(Vector2 place, bool isHeavy) => PlayAt(isHeavy ? HeavyGlintMark : GlintMark, place.X, place.Y);

    private static int HeroFacing => HeroLooksRight ? 1 : -1;

    /// <summary>What flies to the right in the effect's own picture flies to this side.</summary>
    private static void PlayTowards(ParticleSystem effect, float x, float y, int side)
    {
        if (effect == null)
            return;
        effect.Transform.LocalAngles = new Vector3(0, side < 0 ? 180 : 0, 0);
        PlayAt(effect, x, y);
    }
}
