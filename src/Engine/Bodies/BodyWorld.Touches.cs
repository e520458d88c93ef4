using nkast.Aether.Physics2D.Collision;
using LibraryContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Duskfable.Engine.Bodies;

/// <summary>Finds out after each step who touches whom.</summary>
internal static partial class BodyWorld
{
    private static readonly Dictionary<(int, int, bool), Touch> Open = [];
    // In the order in which they began.
    private static readonly List<Touch> Touches = [];
    private static readonly List<LibraryContact> Begun = [];

    // Numbers the looks at the contacts: points of an earlier one are out of date.
    private static int _note;

    private static bool NoteBegin(LibraryContact contact)
    {
        Begun.Add(contact);
        return true;
    }

    /// <summary>Asked before each push between two colliders. What was destroyed a moment ago is solid no longer.</summary>
    private static void Admit(LibraryContact contact, ref Manifold before)
    {
        if (Piece.Of(contact.FixtureA).Collider.IsPresent && Piece.Of(contact.FixtureB).Collider.IsPresent)
            Seams.Smooth(contact);
        else
            contact.Enabled = false;
    }

    /// <summary>What hits and bounces off within half a step has touched all the same.</summary>
    private static void NoteBriefTouches()
    {
        _note++;
        foreach (var contact in Begun)
            if (contact is { IsTouching: true, Enabled: true, FixtureA: not null })
                Note(contact);
        Begun.Clear();
    }

    private static void NoteTouches()
    {
        Begun.Clear();
        _note++;
        var head = Solver.ContactList;
        for (var contact = head.Next; contact != head; contact = contact.Next)
            if (contact.IsTouching && contact.Enabled)
                Note(contact);
    }

    private static void Note(LibraryContact contact)
    {
        var (a, b) = (Piece.Of(contact.FixtureA).Collider, Piece.Of(contact.FixtureB).Collider);
        contact.GetWorldManifold(out var normal, out var points);
        if (a.Number > b.Number)
        {
            (a, b) = (b, a);
            normal = -normal;
        }
        var touch = Note(a, b, isTrigger: false);
        if (touch.Note != _note)
        {
            touch.Note = _note;
            touch.ClearSpots();
        }
        touch.Add(points[0], normal);
        if (contact.Manifold.PointCount > 1)
            touch.Add(points[1], normal);
    }

    private static Touch Note(Collider a, Collider b, bool isTrigger)
    {
        var key = (a.Number, b.Number, isTrigger);
        if (!Open.TryGetValue(key, out var touch))
        {
            touch = new Touch(a, b, isTrigger);
            Open.Add(key, touch);
            Touches.Add(touch);
        }
        touch.Step = _step;
        return touch;
    }

    private static void ForgetTouches()
    {
        Open.Clear();
        Touches.Clear();
        Begun.Clear();
    }
}
