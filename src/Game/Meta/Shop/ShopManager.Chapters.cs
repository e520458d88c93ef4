using System.Globalization;

namespace Duskfable.Game;

/// <summary>The packs of the chapters, each bought once. The player leafs through those up to the chapter that he has reached.</summary>
public partial class ShopManager
{
    public CardCarousel chapters;
    /// <summary>By chapter.</summary>
    public ChapterItemInfo[] chapterPackageBuyInfo = [];
    public bool[] isChapterBuyList = [];
    /// <summary>The pictures of the cards, one after the other.</summary>
    public Sprite[] backgroundPackage = [];

    /// <summary>The chapter on show, and the last one that he may see; from 0.</summary>
    public int indexPackage, topChapterReach;

    private int LastPack => chapterPackageBuyInfo.Length - 1;

    public void NextMainPackage()
    {
        if (chapters.IsSliding || indexPackage == LastPack)
            return;
        if (topChapterReach <= indexPackage)
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.MaxChapterShop);
        else
            Turn(1);
    }

    public void PreviousMainPackage()
    {
        if (!chapters.IsSliding && indexPackage > 0)
            Turn(-1);
    }

    /// <summary>Leads to the section of an offer, and to the pack of its chapter, if that is reached.</summary>
    public void ShowWhereSold(PackOfferInfo offer)
    {
        ShopTabButton(offer.section);
        if (offer.chapter < 0 || chapters.IsSliding)
            return;
        if (offer.chapter > topChapterReach)
        {
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.MaxChapterShop);
            return;
        }
        indexPackage = offer.chapter;
        Fill(chapters.Shown);
    }

    /// <summary>Grants the pack that was paid, whichever is on show.</summary>
    public void CallBackBuyChapterPackage(int chapter)
    {
        var pack = chapterPackageBuyInfo[chapter];
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, pack.gold);
        Funnel.AddPopUpItemQueue(ItemUniversalID.GEM, pack.gem);
        Funnel.AddPopUpItemQueue(ItemUniversalID.MATERIAL, pack.mat);
        Funnel.AddPopUpItemQueue(ItemUniversalID.KEY_RARE, pack.key);
        isChapterBuyList[chapter] = true;
        SaveChapterPackages();
        RunUI("OpenItemReceivePopUp", Funnel.OpenItemReceivePopUp);
        RunUI("ChapterPackage", () => Fill(chapters.Shown));
    }

    private void InitChapterPackages()
    {
        if (CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_CHAPTER_PACKAGE))
            isChapterBuyList = CloudSaving.TryRead<bool[]>(CloudSaving.CHAPTER_PACKAGE_BUY) ?? [];
        Array.Resize(ref isChapterBuyList, chapterPackageBuyInfo.Length);
        SaveChapterPackages();
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_CHAPTER_PACKAGE, true);

        // There is a chapter after the last pack.
        topChapterReach = Math.Clamp(CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS), 0, LastPack);
        var open = Array.FindLastIndex(isChapterBuyList, topChapterReach, bought => !bought);
        indexPackage = open < 0 ? topChapterReach : open;
        Fill(chapters.Shown);
    }

    private void SaveChapterPackages() => CloudSaving.SetString(CloudSaving.CHAPTER_PACKAGE_BUY, Json.Write(isChapterBuyList, indented: true));

    private void Turn(int side)
    {
        indexPackage += side;
        Fill(chapters.Slide(side));
    }

    private void Fill(ChapterPackageManager card)
    {
        var pack = chapterPackageBuyInfo[indexPackage];
        card.packageImage.Sprite = backgroundPackage[indexPackage % backgroundPackage.Length];
        card.chapterCount.Text = $"CHAPTER {indexPackage + 1}";
        card.title.Text = pack.name;
        card.line.Text = pack.line;
        card.itemText[0].Text = NumberShortener.FormatNumberSmall(pack.gold);
        card.itemText[1].Text = pack.mat.ToString(CultureInfo.InvariantCulture);
        card.itemText[2].Text = pack.gem.ToString(CultureInfo.InvariantCulture);
        card.itemText[3].Text = pack.key.ToString(CultureInfo.InvariantCulture);
        card.price.Text = pack.Price;
        card.ShowSoldOut(isChapterBuyList[indexPackage]);
    }
}
