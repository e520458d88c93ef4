namespace Duskfable.Game;

/// <summary>Two cards, one of which is seen. The other one brings what comes next, and both slide aside like a picture in its box.</summary>
public class CardCarousel : Component
{
    public ChapterPackageManager main, sub;
    /// <summary>Canvas units a second.</summary>
    public float movingMainPackSpeed = 3000;
    /// <summary>The main card is the one on show.</summary>
    public bool isMainPackage = true;

    private int _side;

    public bool IsSliding => _side != 0;
    public ChapterPackageManager Shown => isMainPackage ? main : sub;

    private RectTransform Cards => (RectTransform)Transform;

    /// <summary>Brings in the other card from the right (1) or from the left (-1), to be filled by the caller.</summary>
    public ChapterPackageManager Slide(int side)
    {
        _side = side;
        isMainPackage = !isMainPackage;
        Shown.Entity.Active = true;
        Place(Shown, side * Cards.Size.X);
        return Shown;
    }

    protected override void Frame()
    {
        if (!IsSliding)
            return;
        var left = Cards.AnchoredPosition.X + _side * Cards.Size.X;
        var step = movingMainPackSpeed * Time.Delta;
        if (MathF.Abs(left) > step)
            Cards.AnchoredPosition -= new Vector2(_side * step, 0);
        else
            Settle();
    }

    /// <summary>The new card stands where the old one was, which can't be reached by the keys any more.</summary>
    private void Settle()
    {
        _side = 0;
        Cards.AnchoredPosition = new Vector2(0, Cards.AnchoredPosition.Y);
        Place(Shown, 0);
        (isMainPackage ? sub : main).Entity.Active = false;
    }

    private static void Place(ChapterPackageManager card, float x)
    {
        var rect = (RectTransform)card.Transform;
        rect.AnchoredPosition = new Vector2(x, rect.AnchoredPosition.Y);
    }
}
