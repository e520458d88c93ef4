namespace Duskfable.Engine.Animation;

/// <summary>Scarf, hair and charm hang on springs: they come after the body, swing past their place and settle.</summary>
internal sealed partial class PuppetBody
{
    /// <summary>How much of the swing is lost: 1 comes to rest without swinging past.</summary>
    private const float Damping = 0.42f;
    /// <summary>The wind that is always there: degrees, and turns in a second.</summary>
    private const float Breeze = 2.5f, BreezeRate = 0.7f;
    /// <summary>A spring is steady only in small steps.</summary>
    private const float LongestStep = 1 / 120f;

    /// <summary>For each joint; a rate of 0 is a stiff limb.</summary>
    private readonly Spring[] _springs;
    private readonly float _breeze;

    /// <summary>What hangs loosely flies up when the figure turns round. Degrees in a second.</summary>
    public void Whirl()
    {
        const float speed = 700;
        for (var i = 0; i < _springs.Length; i++)
            _springs[i].Speed += speed;
    }

    private static Spring[] SpringsOf(PuppetFigure drawing)
    {
        var rates = PuppetPlan.Of(drawing.Name).Springs;
        return [.. drawing.Joints.Select(joint => new Spring { Rate = rates.GetValueOrDefault(drawing.Limbs[joint.Limb]) })];
    }

    /// <summary>The angle of a limb against the one above it, after the spring had its say.</summary>
    private float Swing(int joint, float turnAbove, float angle, float delta)
    {
        ref var spring = ref _springs[joint];
        if (spring.Rate == 0)
            return angle;

        var goal = turnAbove + angle;
        if (!spring.Moves)
        {
            spring = spring with { Moves = true, Turn = goal, Speed = 0 };
            return angle;
        }

        goal += Breeze * MathF.Sin((Time.Now * BreezeRate + _breeze) * MathF.Tau - joint * 0.9f);
        // After a somersault the body counts its turns from the start again.
        spring.Turn += 360 * MathF.Round((goal - spring.Turn) / 360);
        var rate = spring.Rate * MathF.Tau;
        for (var left = delta; left > 0; left -= LongestStep)
        {
            var step = MathF.Min(left, LongestStep);
            spring.Speed += ((goal - spring.Turn) * rate * rate - 2 * Damping * rate * spring.Speed) * step;
            spring.Turn += spring.Speed * step;
        }
        return spring.Turn - turnAbove;
    }

    private struct Spring
    {
        /// <summary>Swings in a second.</summary>
        public float Rate;
        /// <summary>Turn in the drawing, in degrees, and its change in a second.</summary>
        public float Turn, Speed;
        public bool Moves;
    }
}
