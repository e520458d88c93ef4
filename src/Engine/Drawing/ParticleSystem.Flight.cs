namespace Duskfable.Engine.Drawing;

/// <summary>How the particles are born, fly and are drawn.</summary>
public partial class ParticleSystem
{
    private const float SwaysASecond = 1.1f;
    private static readonly Color BackOfPaper = new(200, 185, 210);

    /// <summary>Whom particles met in this frame. They are told once all have moved, for they may change this system.</summary>
    private readonly List<(Entity Thing, Vector2 Point)> _touched = [];

    /// <summary>Sends out so many particles at once.</summary>
    public void Emit(int count)
    {
        count = Math.Min(count, MostParticles - _count);
        if (count <= 0)
            return;
        FindShapes();
        if (_count + count > _particles.Length)
            Array.Resize(ref _particles, Math.Max(_count + count, _particles.Length * 2));

        Vector2 place = Transform.Position.Flat(), right = Transform.Right.Flat(), up = Transform.Up.Flat();
        if (_chance == 0) // it has never played
            _chance = Mix(place.X, place.Y, Time.FrameIndex) | 1;
        for (var i = 0; i < count; i++)
            _particles[_count++] = New(place, right, up);
    }

    private Particle New(Vector2 place, Vector2 right, Vector2 up)
    {
        var look = Look;
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(look.Direction + (Chance() - 0.5f) * look.Spread));
        var way = right * cos + up * sin;
        var size = look.Size.At(Chance());
        return new Particle
        {
            Place = place + right * ((Chance() - 0.5f) * look.Area.X) + up * ((Chance() - 0.5f) * look.Area.Y),
            Speed = way * look.Speed.At(Chance()),
            Life = MathF.Max(0.01f, look.Life.At(Chance())),
            Size = size,
            Angle = MathHelper.ToRadians(look.Angle.At(Chance())),
            Spin = MathHelper.ToRadians(look.Spin.At(Chance())),
            Phase = Chance() * MathF.Tau,
            Tint = Ink.Multiply(look.Tints[(int)(Chance() * look.Tints.Length)], StartColour),
            Shape = (int)(Chance() * look.Shapes.Length),
        };
    }

    private void Move(float seconds)
    {
        var look = Look;
        var hold = 1 / (1 + look.Drag * seconds);
        float left = float.MaxValue, bottom = float.MaxValue, right = float.MinValue, top = float.MinValue;
        var place = Transform.Position.Flat();
        var along = look.GoesAlong ? place - _place : Vector2.Zero;
        _place = place;

        for (var i = _count - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = _particles[--_count];
                continue;
            }

            particle.Place += along;
            if (!particle.Lies)
            {
                particle.Speed = look.Wind + (particle.Speed - look.Wind) * hold;
                particle.Speed.Y -= look.Gravity * seconds;
                var step = particle.Speed * seconds;
                if (look.Flutter != 0)
                    step.X += MathF.Sin(particle.Phase + particle.Age * SwaysASecond * MathF.Tau) * look.Flutter * seconds;
                if (look.Touches != 0)
                    Touch(ref particle, ref step);
                particle.Place += step;
                particle.Angle += particle.Spin * seconds;
            }

            var reach = particle.Size;
            left = MathF.Min(left, particle.Place.X - reach);
            right = MathF.Max(right, particle.Place.X + reach);
            bottom = MathF.Min(bottom, particle.Place.Y - reach);
            top = MathF.Max(top, particle.Place.Y + reach);
        }
        _bounds = _count > 0 ? new Bounds(new Vector2(left, bottom), new Vector2(right, top)) : new Bounds(place, place);
    }

    /// <summary>Bounces off, or lies down once it has lost its speed.</summary>
    private void Touch(ref Particle particle, ref Vector2 step)
    {
        var hit = Physics.Line(particle.Place, particle.Place + step, Look.Touches, Physics.Solid);
        if (hit.Entity is not { } entity)
            return;

        _touched.Add((entity, hit.Point));
        step = Vector2.Zero;
        particle.Speed = Vector2.Reflect(particle.Speed, hit.Normal) * Look.Bounce;
        particle.Spin *= Look.Bounce;
        particle.Lies = hit.Normal.Y > 0.5f && particle.Speed.LengthSquared() < 0.3f;
    }

    private void ReportTouches()
    {
        if (_touched.Count == 0)
            return;
        try
        {
            for (var i = 0; i < _touched.Count; i++)
            {
                TouchPoint = _touched[i].Point;
                Touched.Raise(_touched[i].Thing);
            }
        }
        finally
        {
            _touched.Clear();
        }
    }

    internal override void Draw(DrawList list)
    {
        if (_count == 0 || !_bounds.Overlaps(list.View))
            return;
        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            var part = particle.Age / particle.Life;
            var colour = Ink.Multiply(Ink.Multiply(particle.Tint, Between(Look.Colours, part)), Colour);
            if (colour.A == 0)
                continue;

            float size = particle.Size * Between(Look.Growth, part), along = 1, angle = particle.Angle;
            if (Look.Stretch != 0)
            {
                along += particle.Speed.Length() * Look.Stretch;
                angle = MathF.Atan2(particle.Speed.Y, particle.Speed.X);
            }
            float face = 1;
            if (Look.Tumble != 0)
            {
                face = particle.Lies ? 1 : MathF.Cos(particle.Phase + particle.Age * Look.Tumble * MathF.Tau);
                if (face < 0)
                    colour = Ink.Multiply(colour, BackOfPaper);
            }
            Draw(list, particle.Shape < _shapes.Length ? _shapes[particle.Shape] : null, particle.Place, size, along, face, angle, colour);
        }
    }

    private void Draw(DrawList list, Sprite? shape, Vector2 place, float size, float along, float face, float angle, Color colour)
    {
        var light = Color.FromNonPremultiplied(colour.R, colour.G, colour.B, colour.A);
        if (Look.Glows)
            light.A = 0;

        var (sin, cos) = MathF.SinCos(angle);
        var scale = shape is null ? size : size / shape.Size.Y;
        var pose = new System.Numerics.Matrix3x2(cos * scale * along, sin * scale * along, -sin * scale * face, cos * scale * face, place.X, place.Y);
        if (shape is not null)
        {
            list.Sprite(shape, pose, light);
            return;
        }

        Vector2 right = new Vector2(pose.M11, pose.M12) / 2, up = new Vector2(pose.M21, pose.M22) / 2;
        var quad = list.Quad(list.White);
        quad[0] = new DrawVertex(place - right + up, default, light);
        quad[1] = new DrawVertex(place + right + up, default, light);
        quad[2] = new DrawVertex(place - right - up, default, light);
        quad[3] = new DrawVertex(place + right - up, default, light);
    }

    private static float Between(float[] values, float part)
    {
        var at = part * (values.Length - 1);
        var index = Math.Min((int)at, values.Length - 2);
        return index < 0 ? values[0] : values[index] + (values[index + 1] - values[index]) * (at - index);
    }

    private static Color Between(Color[] values, float part)
    {
        var at = part * (values.Length - 1);
        var index = Math.Min((int)at, values.Length - 2);
        return index < 0 ? values[0] : Color.Lerp(values[index], values[index + 1], at - index);
    }
}
