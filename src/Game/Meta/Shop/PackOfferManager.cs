/*
 * Keeps one position in a list of offers and draws the offer at that position on a card. Opening
 * redraws the card on show, turning moves the position and draws the card that slides in, and
 * leaving hands the offer to the shop. The position outlives closing, so the sheet reopens where
 * it was left.
 */
namespace Duskfable.Game;

/// <summary>Shows offers one after the other. It sells nothing itself.</summary>
public class PackOfferManager : Component
{
    public List<PackOfferInfo> packOfferList = [];
    public CardCarousel cards;
    public int indexPackage;
    public Entity packOfferPopUp;
    public Sprite[] packBackground = [];

    public void OpenPackOffer()
    {
        // With an empty list the lookup in Fill would throw.
        if (packOfferList.Count > 0)
            Fill(cards.Shown);
        packOfferPopUp.Active = true;
    }

    public void ClosePackOffer() => packOfferPopUp.Active = false;

    /// <summary>Leads to the place where the offer on show is sold.</summary>
    public void GoToPackOffer()
    {
        if (cards.IsSliding || packOfferList.Count == 0)
            return;
        ClosePackOffer();
        ShopManager.Instance.ShowWhereSold(packOfferList[indexPackage]);
    }

    public void NextPackOffer() => Turn(1);
    public void PreviousPackOffer() => Turn(-1);

    /// <summary>It stops at the first and at the last offer.</summary>
    private void Turn(int side)
    {
        if (cards.IsSliding || indexPackage + side < 0 || indexPackage + side >= packOfferList.Count)
            return;
        // Moves before Fill, which reads the new position.
        indexPackage += side;
        Fill(cards.Slide(side));
    }

    private void Fill(ChapterPackageManager card)
    {
        var offer = packOfferList[indexPackage];
        card.packageImage.Sprite = packBackground[offer.backGround];
        card.title.Text = offer.ware.name;
        card.line.Text = offer.ware.line;
        card.price.Text = offer.ware.Price;
        // The card's places set the count: with four places and three rewards, the fourth is
        // blanked, so nothing of an earlier offer stays; a fifth reward would not show.
        for (var i = 0; i < card.itemText.Length; i++)
        {
            var isThere = i < offer.packRewardArray.Length;
            card.itemText[i].Text = isThere ? $"x{offer.packRewardArray[i].amount}" : "";
            card.itemIcon[i].Entity.Active = isThere;
            if (isThere)
                card.itemIcon[i].Sprite = ReceiveItemManager.Instance.IconOf((ItemUniversalID)offer.packRewardArray[i].itemID);
        }
    }
}
