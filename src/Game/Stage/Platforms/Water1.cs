namespace Duskfable.Game;

/// <summary>Shallow water of the older stages: the hero wades, and can neither throw nor jump.</summary>
public class Water1 : Component
{
    /// <summary>Does the work, on the water's trigger.</summary>
    public class CharacterJumpOverride : Component
    {
        protected override void TriggerEnter(Collider other) => Wade(other, true);
        protected override void TriggerExit(Collider other) => Wade(other, false);

        private static void Wade(Collider other, bool wades)
        {
            if (other.Get<NinjaMovementScript>() is { } hero)
            {
                hero.canFi = !wades;
                hero.Swimming = wades;
            }
        }
    }
}
