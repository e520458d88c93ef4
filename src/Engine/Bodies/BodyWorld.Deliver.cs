/*
 * Turns the touches that Solve has noted into callbacks on components. A touch whose Step is not
 * the current _step was not seen again in the last step, so it has ended; Solve must therefore run
 * first. Each event goes through TellA and TellB to the entities of that side, then to their
 * components one by one, and Call picks the method.
 */
namespace Duskfable.Engine.Bodies;

/// <summary>Tells both sides of each touch: first all ends, then begins, then stays. Whoever hears may change anything.</summary>
internal static partial class BodyWorld
{
    public static void Deliver()
    {
        // Indexed loops bear a callback that empties Touches through a reset, where a foreach
        // would throw.
        for (var i = 0; i < Touches.Count; i++)
            if (Touches[i].Step != _step)
                End(Touches[i]);
        // Only now, after the ends are told, so that the indices above stay steady.
        Touches.RemoveAll(static touch => touch.Step != _step);

        for (var i = 0; i < Touches.Count; i++)
            if (Touches[i].IsNew)
                Tell(Touches[i], Callbacks.ContactBegin, Callbacks.TriggerEnter);

        for (var i = 0; i < Touches.Count; i++)
        {
            var touch = Touches[i];
            // A touch that began in this round is still new here, so its first stay comes with the
            // next one.
            if (!touch.IsNew)
                Tell(touch, Callbacks.ContactStay, Callbacks.TriggerStay);
            touch.IsNew = false;
        }
    }

    /// <summary>
    /// Only a side that was told of the touch hears its end. Presence is not asked again, so the
    /// partner of a destroyed collider still learns that it is gone. Leaving Open first lets the
    /// same pair start a fresh touch later.
    /// </summary>
    private static void End(Touch touch)
    {
        Open.Remove((touch.A.Number, touch.B.Number, touch.IsTrigger));
        var what = touch.IsTrigger ? Callbacks.TriggerExit : Callbacks.ContactEnd;
        if (touch.ToldA)
            TellA(touch, what);
        if (touch.ToldB)
            TellB(touch, what);
    }

    private static void Tell(Touch touch, Callbacks contact, Callbacks trigger)
    {
        var what = touch.IsTrigger ? trigger : contact;
        if (AreThere(touch))
        {
            // Set before the call, so that this side gets its end even if its own callback
            // destroys one of the two.
            touch.ToldA = true;
            TellA(touch, what);
        }
        // The first side may just have ended the other one.
        if (AreThere(touch))
        {
            touch.ToldB = true;
            TellB(touch, what);
        }
    }

    private static bool AreThere(Touch touch) => touch.A.IsPresent && touch.B.IsPresent;

    /// <summary>
    /// The collider's own entity hears first, then the one in BodyOfA, which is passed over when
    /// null.
    /// </summary>
    private static void TellA(Touch touch, Callbacks what)
    {
        Tell(touch.A.Entity, what, touch, isA: true);
        Tell(touch.BodyOfA, what, touch, isA: true);
    }

    private static void TellB(Touch touch, Callbacks what)
    {
        Tell(touch.B.Entity, what, touch, isA: false);
        Tell(touch.BodyOfB, what, touch, isA: false);
    }

    private static void Tell(Entity? hearer, Callbacks what, Touch touch, bool isA)
    {
        if (hearer is null)
            return;
        foreach (var component in hearer.Components)
        {
            // Asked anew for each component, because the one before may have destroyed this one or
            // switched the entity off.
            if ((component.Plan.Callbacks & what) == 0 || component.IsGone || !component.IsCreated || !hearer.ActiveInScene)
                continue;
            try
            {
                Call(component, what, touch, isA);
            }
            catch (Exception error)
            {
                // A failing component is logged, and the rest still hear.
                Log.Fault(error, component);
            }
        }
    }

    private static void Call(Component component, Callbacks what, Touch touch, bool isA)
    {
        // Triggers hand over the other collider; contacts hand over the view of the side that
        // hears.
        var other = isA ? touch.B : touch.A;
        switch (what)
        {
            case Callbacks.TriggerEnter: component.TriggerEnter(other); break;
            case Callbacks.TriggerStay: component.TriggerStay(other); break;
            case Callbacks.TriggerExit: component.TriggerExit(other); break;
            case Callbacks.ContactBegin: component.ContactBegin(isA ? touch.ForA : touch.ForB); break;
            case Callbacks.ContactStay: component.ContactStay(isA ? touch.ForA : touch.ForB); break;
            case Callbacks.ContactEnd: component.ContactEnd(isA ? touch.ForA : touch.ForB); break;
        }
    }
}
