namespace Duskfable.Game;

/// <summary>The jumping monster ("quái nhảy"), who does as the jumping bones do.</summary>
public class QuaiNhay : XuongNhay;
