using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>What lies in the jars of a stage, and what the hero picks up.</summary>
public partial class MainEventsLog
{
    private const int FewestJars = 3;
    /// <summary>A stage is worth no more, also when the last level is taken after a boss has brought all of them.</summary>
    private const int MostScrolls = 3;

    /// <summary>Gem packs by their number.</summary>
    public static readonly (int Pack, int Gems)[] GemPacks = [(1, 1000), (2, 2500), (5, 7500), (10, 20000)];

    public int maxGold = 800, maxAbi = 3, minBoom = 3, maxBoom = 10;
    public List<Entity> binhList = [];
    /// <summary>What a big coin, a small one and a gem are worth; the most is never reached.</summary>
    public int minCoinTo = 30, maxCoinTo = 61, minCoinNho = 8, maxCoinNho = 16, minDM = 1, maxDM = 4;
    public Entity QuaBoomObj, TuiTienObj, AbiObj, MauObj, DmObj, tuiTienBeObj;

    public HUDText HUDOut;
    public StarUI starUI;

    public void BinhRegester(Entity jar) => binhList.Add(jar);

    /// <summary>Spreads the stage's loot over its jars ("bình").</summary>
    public void XuLiBinh()
    {
        var abilities = Rng.Int(0, maxAbi) + 1;
        var bombs = Rng.Int(minBoom, maxBoom) + 1;
        var health = Rng.Int(0, 4) + 1;
        Log.Info($"Abi : {abilities} ; Boom : {bombs} ; Mau : {health}");
        if (binhList.Count < FewestJars)
            return;

        var loot = new JarLoot(binhList);
        loot.Spread("CapAb", abilities);
        loot.Spread("CapBoom", bombs);
        loot.Spread("CapMau", health);
        loot.SpreadMoney(maxGold);
        InitBaseStats();
    }

    // ---- money bags of dying enemies ----

    public void RoiTuiTien(Vector3 position, bool chetdash)
    {
        var draw = Rng.Int(1, 100);
        var drops = !chetdash ? tiLeDropFi > draw : Hero.DropingByDash ? d5DropByDash : tiLeDropChem > draw;
        if (drops)
            Run(DropDola(position - new Vector3(0, 0.5f, 0)));
    }

    public IEnumerator<Wait> DropDola(Vector3 position)
    {
        yield return Wait.Seconds(0.4f);
        if (tuiTienBeObj != null)
            Toss.Up(Scene.Copy(tuiTienBeObj, position), 1300, 0.35f);
        effController.RoiTien();
    }

    // ---- pickups ----

    public void AnTien(int t, Transform p)
    {
        var amount = t != 0 ? Rng.Int(minCoinTo, maxCoinTo) : Rng.Int(minCoinNho, maxCoinNho);
        CharacterStats.Instance?.IncreaseGold(amount);
        coin += amount;
        totalCoin += amount;
        ShowCoins();
        HUDOut.Alive()?.ShowCoinHudOut(amount, p);
    }

    public void AnDM(Transform p) => AnDM(p, Rng.Int(minDM, maxDM));

    public void AnDM(Transform p, int m)
    {
        dM += m;
        totalDM += m;
        CharacterStats.Instance?.IncreaseGem(m);
        ShowGems();
        HUDOut.Alive()?.ShowDMHudOut(m, p);
    }

    public void AnMau()
    {
        AddHpIcon();
        Life++;
        ShowLives();
    }

    public void AnScroll()
    {
        newScroll = Math.Min(newScroll + 1, MostScrolls);
        starUI.Alive()?.ShowStar(newScroll);
    }

    public void An3Scroll()
    {
        newScroll = MostScrolls;
        for (var star = 1; star <= MostScrolls; star++)
            starUI.Alive()?.ShowStar(star);
    }

    private void ShowCoins()
    {
        Write(CoinText, coin.ToString());
        Write(CoinText1, coin.ToString());
    }

    private void ShowGems()
    {
        Write(DMText, dM.ToString());
        Write(DMText1, dM.ToString());
    }

    // ---- prices ----

    public void ShowPurse(bool shown) => Set(CoinPurse, shown);

    public void TruPhiCheck()
    {
        dM -= checkDm;
        coin -= checkCoin;
        ShowCoins();
        ShowGems();
        HUDOut.Alive()?.ShowCoinHudOut(-checkCoin, Hero.Transform);
        HUDOut.Alive()?.ShowDMHudOut(-checkDm, Hero.Transform);
    }

    public void TruPhiSum(int i)
    {
        coin -= i;
        ShowCoins();
        HUDOut.Alive()?.ShowCoinHudOut(-i, Hero.Transform);
    }

    public void IapDiamondBuyClick(int d)
    {
        var store = Older.IAPManager.Instance;
        switch (d)
        {
            case 1: store?.BuyDiamond_1a(); break;
            case 2: store?.BuyDiamond_2a(); break;
            case 5: store?.BuyDiamond_5a(); break;
            case 10: store?.BuyDiamond_10a(); break;
        }
    }

    /// <summary>The gems go into the wallet, too: a revive is paid from there.</summary>
    public void BuyDiamondSuccessed(int dmm)
    {
        foreach (var (pack, gems) in GemPacks)
            if (pack == dmm)
            {
                dM += gems;
                CharacterStats.Instance?.IncreaseGem(gems);
                Keep(("_DM", dM));
                Preferences.WaitForDisk();
            }
        if (currencyPanel.Alive() is { ActiveInScene: true })
            ShowWallet();
        // A pack may come late, when he is on his way again.
        if (PurchaseCanvas is not { ActiveInScene: true })
            return;
        Show(HoiSinhCanvas);
        Hide(PurchaseCanvas);
    }
}
