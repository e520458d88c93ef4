namespace Duskfable.Game;

/// <summary>A box ("thùng") that gives way a little while the hero touches it.</summary>
public class Thung : Component
{
    public Animator anim;

    protected override void ContactBegin(Contact contact) => Touch(contact.Collider, true);
    protected override void ContactEnd(Contact contact) => Touch(contact.Collider, false);
    protected override void TriggerEnter(Collider other) => Touch(other, true);
    protected override void TriggerExit(Collider other) => Touch(other, false);

    private void Touch(Collider other, bool touches)
    {
        if (other.Tag == GameTags.Player)
            anim.Set("Hit", touches);
    }
}
