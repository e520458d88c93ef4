namespace Duskfable.Game;

/// <summary>Somebody at a shrine: he speaks and shows the way.</summary>
public class NPCScript : Component
{
    /// <summary>Wounded ("bị thương") or on his feet ("đi bộ"): the hero prays or talks to him otherwise.</summary>
    public enum Kieu { BiThuong, DiBo }

    public Entity MySpriteOBJ;
    public Animator anim;
    internal Vector3 MySpriteOriginalScale;
    public Kieu TalkStyle;
    public Entity FirstTalk;
    /// <summary>He turns round before he walks ("quay lại không").</summary>
    public bool QuayLaiKhong;
    public Tween dPath;

    protected override void Started()
    {
        MySpriteOriginalScale = MySpriteOBJ.Transform.Scale;
        var hero = NinjaMovementScript.Instance;
        hero.talkStyle = TalkStyle == Kieu.BiThuong ? 0 : 1;
    }

    /// <summary>Turns his head ("quay đầu").</summary>
    public void QuayDau()
    {
        if (!QuayLaiKhong)
            return;
        MySpriteOBJ.Transform.Scale = new Vector3(-MySpriteOriginalScale.X, MySpriteOBJ.Transform.Scale.Y, 1);
    }

    /// <summary>Stands still ("dừng lại").</summary>
    public void DungLai() => anim.Set("Go", false);

    public void StartTalk() => FirstTalk.Active = true;

    /// <summary>Shows the way ("dẫn đường").</summary>
    public void DanDuong()
    {
        QuayDau();
        anim.Set("Go", true);
        dPath.Play();
    }
}
