namespace Duskfable.Game;

/// <summary>The skeleton with a sword ("kiếm"): he patrols, sees, comes and cuts, and nothing else.</summary>
public class LinhXuongKiem : Skeleton;
