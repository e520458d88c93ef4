namespace Duskfable.Content;

/// <summary>What a boss is told once this is there: which skills are left to him, how often he ploughs with his shield, and how long he needs to put it down.</summary>
internal sealed class BossChange : Component
{
    public required ArenaBoss boss;
    public CamChuySkill[] skillList = [];
    public float boKhienDelay, LenKhienCooldown;

    protected override void Enabled()
    {
        if (skillList.Length > 0)
            Told<ShufflingBoss>(nameof(skillList)).skillList = [.. skillList];
        if (boKhienDelay > 0)
            Told<Boss3>(nameof(boKhienDelay)).boKhienDelay = boKhienDelay;
        if (LenKhienCooldown > 0)
            Told<Boss3>(nameof(LenKhienCooldown)).LenKhienCooldown = LenKhienCooldown;
    }

    private T Told<T>(string field) where T : ArenaBoss =>
        boss as T ?? throw new InvalidOperationException($"{boss.Name} has no {field}: take it from his place on the map.");
}
