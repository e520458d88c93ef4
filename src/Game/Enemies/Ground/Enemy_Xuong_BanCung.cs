namespace Duskfable.Game;

/// <summary>Marks an archer of bone; it has no ways of its own.</summary>
public class Enemy_Xuong_BanCung : Component;
