namespace Duskfable.Game;

/// <summary>The little theatre between two scenes: the curtain opens, two puppets play a <see cref="Sketch"/>, and it closes.</summary>
public class SmallStage : Interlude
{
    private const float OpenSeconds = 0.5f;
    private const float CloseSeconds = 0.4f;
    /// <summary>The share of its width that an open curtain keeps.</summary>
    private const float Gathered = 0.09f;
    private const float PopSeconds = 0.18f;
    private const float BangSeconds = 0.35f;
    /// <summary>Between a head and the bubble over it; the bubble keeps this far from the sides of the stage.</summary>
    private const float OverHead = 66, Edge = 30;

    /// <summary>How far the heads of the house move, and how quickly: while they look on, and while they clap.</summary>
    private const float LookDegrees = 1.5f, LookSpeed = 1.4f, ClapDegrees = 5, ClapSpeed = 22;

    public Sketch play;
    public Marionette left, right;
    /// <summary>What is said, and the tail that points to whoever says it.</summary>
    public RectTransform bubble, tail;
    public Label words;
    public RectTransform[] curtains = [];
    /// <summary>Who looks on: they clap with their whole heads.</summary>
    public RectTransform[] heads = [];
    /// <summary>A flash, for whoever leaves in one.</summary>
    public Image bang;
    public AudioSource voice;
    public AudioClip? curtainSfx, leftSfx, rightSfx, flySfx, bowSfx;

    private float _passed;
    private int _next;
    private Glide _curtain, _pop, _bang;
    private bool _claps;

    protected override void Started()
    {
        base.Started();
        voice.Volume = AudioManager.Instance?.InterfaceVolume ?? 1;
        _curtain.Jump(1);
        Draw();
        _curtain.To(Gathered, OpenSeconds, Ease.InOut);
        voice.PlayOnce(curtainSfx);
    }

    protected override void Frame()
    {
        base.Frame();
        // Somebody has left.
        if (this.Alive() is null)
            return;
        var before = _passed;
        // Pictures are painted in the first frames, and the play waits for them.
        _passed += Time.SeenDelta;
        for (; _next < play.beats.Length && play.beats[_next].at <= _passed; _next++)
            Act(play.beats[_next]);
        var closes = play.seconds - CloseSeconds;
        if (before < closes && _passed >= closes)
            Close();
        _curtain.Advance();
        _pop.Advance();
        _bang.Advance();
        Draw();
        if (_passed >= play.seconds)
            End();
    }

    private void Act(Beat beat)
    {
        if (beat.who != "right")
            Act(beat, left);
        if (beat.who != "left")
            Act(beat, right);
    }

    private void Act(Beat beat, Marionette puppet)
    {
        if (beat.says.Length > 0)
            Say(beat.says, puppet);
        if (beat.does.Length == 0)
            return;
        Marionette.Movements[beat.does](puppet);
        if (beat.does == "fly-off")
            Bang(puppet);
        if (beat.does == "bow" && bubble.Entity.Active)
        {
            bubble.Entity.Active = false;
            _claps = true;
            voice.PlayOnce(bowSfx);
        }
    }

    private void Bang(Marionette puppet)
    {
        bang.Rect.AnchoredPosition = new Vector2(puppet.Place, (puppet.Height - bang.Rect.Size.Y) / 2);
        bubble.Entity.Active = false;
        _bang.Jump(1);
        _bang.To(0, BangSeconds, Ease.Linear);
        voice.PlayOnce(flySfx);
    }

    /// <summary>What somebody says stays until the next line.</summary>
    private void Say(string line, Marionette puppet)
    {
        words.Text = line;
        bubble.Entity.Active = true;
        bubble.Entity.Need<Layout>().Now();
        var most = (bubble.Entity.Parent!.Need<RectTransform>().Size.X - bubble.Size.X) / 2 - Edge;
        var place = MathHelper.Clamp(puppet.Place, -most, most);
        bubble.AnchoredPosition = new Vector2(place, puppet.Top + OverHead);
        tail.AnchoredPosition = new Vector2(puppet.Place - place, tail.AnchoredPosition.Y);
        _pop.Jump(0.6f);
        _pop.To(1, PopSeconds, Ease.OutBack);
        puppet.Speak(line);
        voice.PlayOnce(puppet == left ? leftSfx : rightSfx);
    }

    private void Close()
    {
        _curtain.To(1, CloseSeconds, Ease.In);
        voice.PlayOnce(curtainSfx);
    }

    private void Draw()
    {
        foreach (var half in curtains)
            half.Scale = new Vector3(_curtain.Value, 1, 1);
        bubble.Scale = new Vector3(_pop.Value);
        bang.Colour = new Color(Color.White, _bang.Value);
        bang.Rect.Scale = new Vector3(2 - _bang.Value);
        for (var i = 0; i < heads.Length; i++)
            heads[i].LocalAngles = new Vector3(0, 0, (_claps ? ClapDegrees : LookDegrees) * MathF.Sin(_passed * (_claps ? ClapSpeed : LookSpeed) + i * 2));
    }
}
