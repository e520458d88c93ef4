namespace Duskfable.Engine.Tests.Storage;

public sealed class AssetTests : IDisposable
{
    private sealed class Recipe : IAfterLoad
    {
        public int prepared;
        public void AfterLoad() => prepared++;
    }

    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void An_asset_is_made_once_and_a_missing_one_is_named_once()
    {
        Assets.Register("food/soup", () => new Recipe());
        Assets.Register("food/rice", () => new Recipe());
        Assets.Register("drink/tea", () => new Recipe());

        var soup = Assets.Get<Recipe>("food/soup");
        Assert.Same(soup, Assets.Get<Recipe>("food/soup"));
        Assert.Equal(1, soup!.prepared);
        Assert.Equal([Assets.Get<Recipe>("food/rice")!, soup], Assets.All<Recipe>("food"));

        Assert.Null(Assets.Get<Recipe>("food/cake"));
        Assert.Null(Assets.Get<Recipe>("food/cake"));
        Assert.Contains("food/cake", Assert.Single(Log.Lines).Text);
    }

    [Fact]
    public void By_address_it_comes_with_the_next_frame()
    {
        Assets.Register("food/soup", () => new Recipe());
        var soup = new AssetReference<Recipe>("food/soup").Load();
        var cake = new AssetReference<Recipe>("food/cake").Load();
        Assert.False(soup.Done);
        _host.Step();
        Assert.Equal((true, true, true, false), (soup.Done, soup.Succeeded, cake.Done, cake.Succeeded));
        soup.Release();
        Assert.Null(soup.Result);
    }
}
