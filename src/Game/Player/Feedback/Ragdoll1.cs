namespace Duskfable.Game;

/// <summary>A corpse that an explosion tears apart.</summary>
public class Ragdoll1 : MaskWearer
{
    /// <summary>The limbs that fly.</summary>
    public Body[] objAddForce = [];
    public float forceExp = 300;

    /// <summary>Throws the limbs away from the blast.</summary>
    public void NoRagdoll(Vector3 noPos)
    {
        foreach (var limb in objAddForce)
        {
            var way = limb.Transform.Position - noPos;
            var distance = way.Length();
            if (distance > 0.00001f)
                limb.AddForce(way.Flat() / distance * forceExp);
        }
    }
}
