namespace Duskfable.Content;

/// <summary>Goes through the hero's misfortunes.</summary>
public sealed class FallsShow : Component
{
    private const float OpeningSeconds = 2.6f;

    public Transform hook = null!;

    protected override void Started() => Run(Show());

    private IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        var hero = NinjaMovementScript.Instance;
        var corpse = hero.caiXac;
        Action<Vector3>[] falls =
            [corpse.DocAction, corpse.XienAction, corpse.BanAction, corpse.BoiAction, corpse.ChayAction, corpse.BangAction];
        while (true)
        {
            var place = hero.Transform.Position + new Vector3(6, 0, 0);
            HitFeedback.Instance.HitEffect(place.Flat());
            hero.LenKhienBaoVe(1);
            yield return Wait.Seconds(1.5f);

            hero.dayXich.Active(hook);
            yield return Wait.Seconds(0.8f);
            hero.dayXich.ThuDay();
            var man = Scene.First<StrawMan>()!.Transform;
            hero.DauBonEmDay(man, man, man, true);
            hero.AnimatorController.Set("Execute");
            yield return Wait.Seconds(2);

            foreach (var fall in falls)
            {
                fall(place);
                yield return Wait.Seconds(1.2f);
                corpse.HideNow();
            }
            Scene.Copy(hero.ragdoll1, place).Destroy(3);
            Scene.Copy(hero.ragdoll2, place + new Vector3(6, 0, 0)).Destroy(3);
            yield return Wait.Seconds(1.6f);
            hero.noPos = place + new Vector3(-1, -1, 0);
            hero.NoBanhRagdoll(place);
            yield return Wait.Seconds(2);
        }
    }
}
