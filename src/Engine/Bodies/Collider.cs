namespace Duskfable.Engine.Bodies;

/// <summary>A shape that touches others. Without a body above it, it is static and may still be moved.</summary>
public abstract partial class Collider : Physical
{
    /// <summary>In the entity's own units: it turns and scales with it.</summary>
    public Vector2 Offset
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>Reports who is inside instead of pushing it out.</summary>
    public bool Trigger
    {
        get;
        set
        {
            field = value;
            _holder?.Weigh();
            Change();
        }
    }

    /// <summary>Brakes what slides along it; where one side has 0, nothing brakes.</summary>
    public float Friction
    {
        get;
        set
        {
            field = value;
            Change();
        }
    } = 0.4f;

    /// <summary>The share of its speed with which a thing bounces off.</summary>
    public float Bounce
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>Layers of which nothing stops this collider, though its own layer touches them: a bit for each.</summary>
    public int PassedLayers
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>The body that carries this collider, if any.</summary>
    public Body? Body
    {
        get
        {
            if (!_knowsBody || _body is { IsGone: true })
            {
                _body = Entity.GetUp<Body>();
                _knowsBody = true;
            }
            return _body;
        }
    }

    /// <summary>The upright rectangle around it, also while it is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            BodyWorld.Settle();
            return BoundsInWorld();
        }
    }
}
