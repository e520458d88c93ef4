namespace Duskfable.Content;

/// <summary>Deep and shallow water.</summary>
internal static class Waters
{
    public static void Register()
    {
        Prefabs.Register("water/pond", () => new Entity("pond").With(new Pond()));
        Prefabs.Register("water/shallows", Shallows);
    }

    private static Entity Shallows()
    {
        var look = Pieces.Picture("water-top", -3.7f, 0.4f, Pieces.Front);
        look.Need<SpriteRenderer>().Size = new Vector2(7.4f, 0.5f);
        return new Entity("shallows") { Layer = GameLayers.Zone }.With(Pieces.Reach(6, 0.4f), new Water1(), new Water1.CharacterJumpOverride()).Holding(look);
    }
}
