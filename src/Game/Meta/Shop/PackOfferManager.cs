namespace Duskfable.Game;

/// <summary>Shows offers one after the other. It sells nothing itself.</summary>
public class PackOfferManager : Component
{
    public List<PackOfferInfo> packOfferList = [];
    public CardCarousel cards;
    public int indexPackage;
    public Entity packOfferPopUp;
    public Sprite[] packBackground = [];

    public void OpenPackOffer() => packOfferPopUp.Active = true;
    public void ClosePackOffer() => packOfferPopUp.Active = false;
    public void NextPackOffer() => Turn(1);
    public void PreviousPackOffer() => Turn(-1);

    /// <summary>It stops at the first and at the last offer.</summary>
    private void Turn(int side)
    {
        if (cards.IsSliding || indexPackage + side < 0 || indexPackage + side >= packOfferList.Count)
            return;
        indexPackage += side;
        Fill(cards.Slide(side));
    }

    private void Fill(ChapterPackageManager card)
    {
        var offer = packOfferList[indexPackage];
        card.packageImage.Sprite = packBackground[offer.backGround];
        for (var i = 0; i < card.itemText.Length; i++)
            card.itemText[i].Text = $"x{offer.packRewardArray[i].amount}";
    }
}
