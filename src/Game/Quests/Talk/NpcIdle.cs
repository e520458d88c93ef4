using System.Numerics;

namespace Duskfable.Game;

/// <summary>Lets a still figure breathe, sway, and do something now and then.</summary>
public class NpcIdle : Component
{
    private const float ShortestPause = 0.5f;
    private const float ShortestPeriod = 0.1f;

    public NpcIdleLook look = new();
    public bool windy = true;

    private readonly Material _block = new() { Name = Material.IdleFigure };
    private SpriteRenderer _renderer;
    private float _phase, _reactionStart = -1, _nextReaction;
    private Reaction _reaction;

    public bool IsReacting => _reactionStart >= 0;

    protected override void Enabled()
    {
        _renderer = Need<SpriteRenderer>();
        _renderer.Material = _block;
        _phase = look.randomizePhase ? Rng.Float(0, 100) : 0;
        Schedule(0);
        if (look.findsBody)
            AutoPlaceMarkers();
        else
            Apply();
    }

    protected override void Disabled() => _renderer.Material = null;

    protected override void Frame()
    {
        if (look.randomReactions && !IsReacting && look.randomPool.Length > 0 && Time.Now >= _nextReaction)
            PlayReaction(DrawReaction());
        Apply();
    }

    /// <summary>Another one than the last, if there is any.</summary>
    private Reaction DrawReaction()
    {
        var hasOthers = Array.Exists(look.randomPool, reaction => reaction != _reaction);
        Reaction drawn;
        do
            drawn = Picker.Any(look.randomPool);
        while (hasOthers && drawn == _reaction);
        return drawn;
    }

    public void PlayReaction(Reaction reaction)
    {
        _reaction = reaction;
        _reactionStart = Time.Now;
        Schedule(MathF.Max(look.reactionDuration, 0.2f));
    }

    /// <summary>Finds neck, shoulders, chest, hair and hem in the picture itself.</summary>
    public void AutoPlaceMarkers()
    {
        if (_renderer.Sprite is not { } sprite)
            return;
        look.Place(new Outline(sprite));
        Apply();
    }

    private void Schedule(float delay)
    {
        var shortest = MathF.Max(ShortestPause, MathF.Min(look.randomInterval[0], look.randomInterval[1]));
        _nextReaction = Time.Now + delay + Rng.Float(shortest, MathF.Max(look.randomInterval[1], shortest));
    }

    /// <summary>However short it was set: nobody trembles.</summary>
    private static float Period(float seconds) => MathF.Max(seconds, ShortestPeriod);

    private void Apply()
    {
        if (_renderer.Sprite is not { } sprite)
            return;
        var angle = MathF.Tau * (Time.Now + _phase);
        float breath = 0.5f - 0.5f * MathF.Cos(angle / Period(look.breathPeriod)), sway = MathF.Sin(angle / Period(look.swayPeriod));
        var stretch = look.bodyStretch * breath;
        var head = look.headAngle * MathF.Sin(angle / Period(look.headPeriod) + 1.1f);
        var lift = look.shoulderLift * breath;
        var chest = look.chestAmount * breath;
        React(ref stretch, ref head, ref lift, ref chest);

        var side = _renderer.MirrorX ^ Transform.WorldScale.X < 0 ^ look.windDirection < 0 ? -1 : 1;
        _block.Set("_NpcInfo", new Vector4(sprite.Size.X / sprite.Size.Y, side, 0, 0));
        _block.Set("_NpcBody", new Vector4(look.feetLine, sway * look.swayAmount, stretch, 0));
        _block.Set("_NpcHead", new Vector4(look.neck[0], look.neck[1], look.headRadius, MathHelper.ToRadians(head)));
        _block.Set("_NpcChest", new Vector4(look.chest[0], look.chest[1], look.chestRadius, chest));
        _block.Set("_NpcShoulders", new Vector4(look.shoulderLeft[0], look.shoulderLeft[1], look.shoulderRight[0], look.shoulderRight[1]));
        _block.Set("_NpcShoulderParam", new Vector4(look.shoulderRadius, lift, 0, 0));
        _block.Set("_NpcHair", new Vector4(look.hair[0], look.hair[1], look.hairRadius, look.hairWind));
        _block.Set("_NpcHem", new Vector4(look.hemTop, look.hemBottom, look.hemWind, 0));
        _block.Set("_NpcWind", new Vector4((Time.Now + _phase) * look.windSpeed, look.windWaves, 0, 0));
        _block.Set("NPC_WIND", windy ? 1 : 0);
    }

    private void React(ref float stretch, ref float head, ref float lift, ref float chest)
    {
        if (!IsReacting)
            return;
        var part = (Time.Now - _reactionStart) / MathF.Max(look.reactionDuration, 0.2f);
        if (part is < 0 or > 1)
        {
            _reactionStart = -1;
            return;
        }
        var strength = Smooth((1 - part) / 0.3f) * Smooth(part / 0.2f) * look.reactionStrength;
        var side = look.facesRight ? 1 : -1;
        switch (_reaction)
        {
            case Reaction.LookUp:
                head += strength * side * look.lookUpAngle;
                stretch += strength * 0.003f;
                break;
            case Reaction.Nod:
                head -= MathF.Abs(MathF.Sin(MathF.Tau * part)) * strength * side * look.nodAngle;
                break;
            case Reaction.StandTall:
                stretch += strength * 0.006f;
                chest += strength * look.chestAmount * 0.8f;
                lift += strength * look.shoulderLift;
                break;
            case Reaction.Sigh:
                var air = part < 0.4f ? Smooth(part / 0.4f) : 1 - 1.8f * Smooth((part - 0.4f) / 0.3f);
                lift += strength * air * look.shoulderLift * 2.5f;
                chest += strength * air * look.chestAmount;
                head -= strength * side * 2 * MathF.Max(0, -air);
                break;
        }
    }

    private static float Smooth(float x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }
}
