namespace Duskfable.Game;

/// <summary>Marks the axe ("cái rìu") of the axeman of bone.</summary>
public class LinhXuongPhoCaiRiu : Component;
