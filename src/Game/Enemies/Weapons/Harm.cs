namespace Duskfable.Game;

/// <summary>How everything hostile hurts the hero and his clones. The hero's own guards decide what he loses.</summary>
public static class Harm
{
    private static readonly List<Collider> Touched = [];

    /// <summary>A hurt box that stands for the hero or a clone; on their layer lie things, too, that only hide him.</summary>
    public static readonly Predicate<Collider> IsSomebody = static box => box.Tag is GameTags.Soul or GameTags.PlayerClone;

    /// <summary>The clone that a collider tagged "PlayerClone" belongs to.</summary>
    public static void Clone(Collider collider) => collider.GetUp<HeroClone>()?.CloneGetHit();

    public static void Hero(int damage, Vector2 from, EnemyBase? by, bool knocksDown = false, string cause = "") =>
        NinjaMovementScript.Instance.NinjaTakeDamage(damage, from, by, knocksDown, cause);

    /// <summary>Whoever of them a hurt box stands for; false when it stands for nobody.</summary>
    public static bool Touch(Collider box, int damage, Vector2 from, EnemyBase? by, bool knocksDown = false)
    {
        if (box.Tag == GameTags.Soul)
            Hero(damage, from, by, knocksDown);
        else if (box.Tag == GameTags.PlayerClone)
            Clone(box);
        else
            return false;
        return true;
    }

    /// <summary>A cloud in which the hero dies at once.</summary>
    public static void Poison(Vector2 centre, float radius)
    {
        Physics.CircleAll(centre, radius, Touched, GameLayers.Hero | 1 << GameLayers.PlayerDash);
        if (Touched.Exists(static collider => collider.Tag == GameTags.Player))
            NinjaMovementScript.Instance.NinjaBiDinhDoc();
    }

    /// <summary>Shows an effect in front of whoever was struck.</summary>
    public static void ShowImpact(Entity? effect, Vector3 place)
    {
        if (effect != null)
            Pool.Spawn(effect, place + new Vector3(0, 0, -5));
    }

    /// <summary>Hurts everybody within a circle; true when there was somebody. Poison makes clones bleed green.</summary>
    public static bool Around(Vector2 centre, float radius, int damage, Vector2 from, EnemyBase? by, int mask = GameLayers.HurtBoxes, bool isPoison = false)
    {
        Physics.CircleAll(centre, radius, Touched, mask);
        var anybody = false;
        foreach (var collider in Touched)
        {
            anybody |= Touch(collider, damage, from, by);
            if (isPoison && collider.Tag == GameTags.PlayerClone)
                EffectController.Instance.ToeMauXanh(collider.Transform.Position.X, collider.Transform.Position.Y);
        }
        return anybody;
    }
}
