namespace Duskfable.Game;

public class BokeAnim : MarksmanAnimation<EnemyBoke>
{
    public void ban1MuiTen() => main.Ban1MuiTen();
}
