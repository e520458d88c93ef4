namespace Duskfable.Desktop;

/// <summary>Somebody who hammers on the keys without looking. A stage that lets him through asks nothing.</summary>
internal sealed partial class Pilot
{
    private bool IsBlind => style is PlayStyle.Hammerer or PlayStyle.Jumper;

    private void Hammer()
    {
        const int board = 150;
        const int strike = 14;
        const int leap = 70;
        Walk(1);
        if (_frame % board == 0)
        {
            Tap(Keys.Enter);
            // The first answer, where one is asked for.
            Tap(Keys.D1);
        }
        if (style == PlayStyle.Hammerer && _frame % strike == 0)
            Tap(Keys.S);
        if (_frame % leap == 0)
            Tap(Keys.A);
    }
}
