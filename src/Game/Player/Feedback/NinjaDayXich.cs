namespace Duskfable.Game;

/// <summary>
/// The chain with the hook ("dây xích") that the hero throws: it flies out wobbling, is taut while he swings, and comes back to his hand.
/// Its speeds are those of a frame, sixty of which make a second.
/// </summary>
public class NinjaDayXich : Component
{
    private const float FirstAmplitude = 0.7f;
    private const float FirstWaveSpeed = 70;
    private const float CalmingAmplitude = 0.01f;
    private const float CalmingWaveSpeed = 1;
    private const float ReturnStep = 0.3f;
    private const float ReturnAmplitude = 0.5f;
    private const float ReturnWaveSpeed = 50;
    private const float HandDistance = 0.1f;

    /// <summary>The chain is out.</summary>
    internal bool actived;
    /// <summary>The hand, and the hook at the other end.</summary>
    public Transform startPos, endPos;
    public LineRenderer soiDayXich;
    internal Vector3 endTarTG;
    /// <summary>Units a frame.</summary>
    public float speedMoc = 0.5f;
    /// <summary>It flies out ("bay đi").</summary>
    internal bool bayDi = true;

    /// <summary>The hook stays where it holds while he swings.</summary>
    protected override void Started()
    {
        endPos.Attach(null);
        (soiDayXich.From, soiDayXich.To) = (startPos, endPos);
        Show(false);
    }

    protected override void Frame()
    {
        if (!actived)
            return;
        soiDayXich.Transform.Position = startPos.Position;
        endPos.LookAt2D(startPos.Position);
        if (bayDi)
            FlyOut();
        else
            ComeBack();
    }

    /// <summary>Throws the hook just below a point.</summary>
    public void Active(Transform endTar)
    {
        if (actived)
            return;
        actived = bayDi = true;
        endPos.Position = startPos.Position;
        Show(true);
        soiDayXich.Amplitude = FirstAmplitude;
        soiDayXich.WaveSpeed = FirstWaveSpeed;
        endTarTG = endTar.Position - new Vector3(0, 1, 0);
    }

    /// <summary>Pulls it back ("thu dây").</summary>
    public void ThuDay() => bayDi = false;

    public void Inactive()
    {
        if (!actived)
            return;
        actived = false;
        endPos.Position = startPos.Position;
        Show(false);
    }

    private void FlyOut()
    {
        endPos.Position = Transform.Approach(endPos.Position, endTarTG, speedMoc * Time.DeltaInFrames);
        if (soiDayXich.Amplitude > 0)
            soiDayXich.Amplitude -= CalmingAmplitude * Time.DeltaInFrames;
        if (soiDayXich.WaveSpeed > 0)
            soiDayXich.WaveSpeed -= CalmingWaveSpeed * Time.DeltaInFrames;
    }

    private void ComeBack()
    {
        endPos.Position = Transform.Approach(endPos.Position, startPos.Position, ReturnStep * Time.DeltaInFrames);
        soiDayXich.Amplitude = ReturnAmplitude;
        soiDayXich.WaveSpeed = ReturnWaveSpeed;
        if (Vector3.Distance(endPos.Position, startPos.Position) < HandDistance)
            Inactive();
    }

    private void Show(bool shown) => soiDayXich.Entity.Active = endPos.Entity.Active = shown;
}
