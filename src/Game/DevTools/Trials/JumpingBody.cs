namespace Duskfable.Game;

/// <summary>Tries out a jump that comes down on the hero: Space.</summary>
public class JumpingBody : Component
{
    private const float SteepThrow = 45;
    private const float CurveHeight = 5;

    /// <summary>In degrees.</summary>
    public float jumpAngle = SteepThrow;

    private Body _body;

    protected override void Created() => _body = Need<Body>();

    protected override void Frame()
    {
        if (Input.Pressed(Keys.Space))
            JumpTowardsPlayer();
    }

    public void JumpTowardsPlayer() => Jump(jumpAngle);
    public void SetUpStartPosition() => Jump(SteepThrow);

    /// <summary>Flies along a curve from one place to another, within a second.</summary>
    public void TestTot(Vector3 start, Vector3 end) => Run(Test(start, end));

    private void Jump(float degrees)
    {
        var way = (NinjaMovementScript.Instance.Transform.Position - Transform.Position).Flat();
        var angle = MathHelper.ToRadians(degrees);
        var speed = LaunchSpeed(way, angle, MathF.Abs(Physics.Gravity.Y));
        // There is no such throw to where he is himself, nor to a place on the line that he would start on.
        if (float.IsFinite(speed))
            _body.AddImpulse(new Vector2(way.X < 0 ? -MathF.Cos(angle) : MathF.Cos(angle), MathF.Sin(angle)) * speed);
    }

    internal static float LaunchSpeed(Vector2 way, float angle, float gravity)
    {
        var cosine = MathF.Cos(angle);
        return MathF.Sqrt(MathF.Abs(way.X * way.X * gravity / (2 * cosine * cosine * (way.X * MathF.Tan(angle) - way.Y))));
    }

    private IEnumerator<Wait> Test(Vector3 start, Vector3 end)
    {
        var top = (start + end) / 2 + new Vector3(0, CurveHeight, 0);
        for (float t = 0; t < 1;)
        {
            t = MathF.Min(1, t + Time.Delta);
            var place = Vector3.Lerp(Vector3.Lerp(start, top, t), Vector3.Lerp(top, end, t), t);
            Transform.Position = place with { Z = 0 };
            yield return Wait.Frame;
        }
    }
}
