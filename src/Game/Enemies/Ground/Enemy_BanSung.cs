namespace Duskfable.Game;

/// <summary>Marks a gunner ("bắn súng"); it has no ways of its own.</summary>
public class Enemy_BanSung : Component;
