namespace Duskfable.Game;

/// <summary>Amounts of coins and gems that fly up where they were won. The oldest number is used again.</summary>
public class HUDText : Component
{
    private const float Push = 1500;

    public Color coinColor = new(255, 200, 97), dmColor = new(63, 181, 155), critColor = new(224, 90, 60);
    public Entity[] coinHUD = [];
    public int c;

    protected override void Started() => c = 0;

    public void ShowCoinHudOut(int amount, Transform target) => ShowOut(coinColor, Signed(amount), target.Position);
    public void ShowDMHudOut(int amount, Transform target) => ShowOut(dmColor, Signed(amount), target.Position);

    /// <summary>Where the number already is.</summary>
    public void ShowCoinHud(int amount) => ShowOut(coinColor, Signed(amount), null);
    public void ShowDMHud(int amount) => ShowOut(dmColor, Signed(amount), null);

    public void ShowHudPos(Vector3 position) => ShowOut(critColor, "Critical", position);

    private static string Signed(int amount) => amount >= 1 ? $"+{amount}" : amount.ToString();

    private void ShowOut(Color colour, string text, Vector3? place)
    {
        if (coinHUD.Length == 0)
            return;
        var number = coinHUD[c];
        c = (c + 1) % coinHUD.Length;
        number.Active = true;
        number.Need<HUDTextChild>().ShowOut(colour, text, place ?? number.Transform.Position);
        Toss.Up(number, Push);
    }
}
