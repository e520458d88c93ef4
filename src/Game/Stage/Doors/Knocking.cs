namespace Duskfable.Game;

/// <summary>
/// What comes of knocking at a locked door without a key. Once or twice is looking; whoever goes on hammering instead of fetching it wakes one
/// like those who stood near, behind him, and earns nothing by him.
/// </summary>
internal sealed class Knocking
{
    /// <summary>So many knocks are heard, when each comes within so many seconds of the last.</summary>
    private const int Loud = 20;
    private const float LongestPause = 1;
    private const float ComersHealth = 0.6f;

    private int _knocks;
    private float _last;

    public void Knock()
    {
        _knocks = Time.Now - _last < LongestPause ? _knocks + 1 : 1;
        _last = Time.Now;
        if (_knocks < Loud)
            return;
        _knocks = 0;
        var hero = NinjaMovementScript.Instance.Transform.Position;
        var near = Scene.All<AvatarPooling>(withInactive: true).Where(static point => point.prfabPool.Get<EnemyGround>() is not null && CrownMonsterManager.IsCommon(point));
        if (near.MinBy(point => Vector3.DistanceSquared(point.Transform.Position, hero)) is not { } like)
            return;
        var comer = new AvatarPooling
        {
            prfabPool = like.prfabPool, prefabXuatHien = like.prefabXuatHien, hpThayDoi = ComersHealth, isWorthless = true, roomForHero = like.roomForHero,
        };
        Scene.Add(new Entity("latecomer") { Transform = { Position = hero - Vector3.UnitX } }.With(comer));
    }
}
