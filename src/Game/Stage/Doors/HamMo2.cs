/*
 * Two calls of Hit, or a single Hit2 or Exp, lead to ThongHam, which frees the way and then sends
 * FindBoder to enemies around.
 */
namespace Duskfable.Game;

/// <summary>A barred passage that breaks after two hits. Enemies nearby then find out how far they can walk now.</summary>
public class HamMo2 : Component
{
    private const float TellRadius = 10;
    private const float DustBelow = 1.2f;
    private const float DoorSeconds = 0.1f;

    /// <summary>The cracked door.</summary>
    public Sprite cuaHamVo;
    public SpriteRenderer CuaHam;
    public Entity? CuaThong;
    public Animator anim;
    public Animator[] anim2 = [];

    internal int hp = 2;
    /// <summary>
    /// A mask, not a layer number: by default bit 17 alone, so enemies on EnemyVoDich or EnemySolid
    /// are not told.
    /// </summary>
    public int targetLayer = 1 << GameLayers.EnemyXuyen;

    private static readonly List<Collider> Enemies = [];

    public void Hit()
    {
        // Compares before it subtracts: 2 cracks the door, 1 opens it.
        if (hp-- == 2)
            CuaHam.Sprite = cuaHamVo;
        else
            ThongHam();
    }

    public void Hit2() => ThongHam();
    public void Exp() => ThongHam();

    /// <summary>The passage is free ("thông hầm").</summary>
    private void ThongHam()
    {
        // The collider is discarded below, so its absence marks a passage already opened.
        if (Get<Collider>() is not { } barrier)
            return;
        var door = CuaHam.Transform.Position;
        ParticlePlus.Instance.PlayParPhut(1, new Vector2(door.X, door.Y - DustBelow));
        CuaHam.Entity.Destroy(DoorSeconds);
        // Switched off before the enemies are told, so that it no longer bars them when they look.
        barrier.Running = false;
        barrier.Discard();

        Physics.CircleAll(Transform.Position.Flat(), TellRadius, Enemies, targetLayer);
        foreach (var enemy in Enemies)
            enemy.Entity.Send("FindBoder");

        if (CuaThong != null)
            CuaThong.Destroy();
        anim.Alive()?.Set("Open");
        foreach (var other in anim2)
        {
            other.Set("Open");
            if (other.Get<Collider>() is { } bar)
                bar.Running = false;
        }
    }
}
