namespace Duskfable.Game;

/// <summary>
/// The ground it lives on, in place of any pathfinding: the outer borders, from edge to edge or wall to wall, bound its chase, the inner ones its patrol.
/// </summary>
public partial class EnemyGround
{
    /// <summary>An enemy turns so far before an edge.</summary>
    private const float EdgeMargin = 0.7f;
    /// <summary>The inner borders lie so much higher than the outer ones.</summary>
    private const float AboveBorder = 0.2f;
    private static readonly Vector2 Down = new(0, -1);

    [OnMap] public float patrolRank = 8;
    /// <summary>Its patrol ends so far inside the borders.</summary>
    public float extraBorder;
    internal Vector2 boInL, boInR, startPointCheck;
    public Vector2 boOutL { get; internal set; }
    public Vector2 boOutR { get; internal set; }
    internal bool firstTimeCheckBoder = true;

    /// <summary>The patrol's length as content has set it: narrow ground shortens that of one life.</summary>
    private float _wholePatrol;

    /// <summary>In this life the enemy keeps its ground, or follows whom it sees.</summary>
    public void HoldPlace(bool holds)
    {
        if (resetPatrolPath != holds)
            return;
        resetPatrolPath = !holds;
        firstTimeCheckBoder = true;
        FindBoder();
    }

    /// <summary>Searches the ground. Where there is none it goes by its own place.</summary>
    public virtual void FindBoder()
    {
        var below = Physics.Ray(Place, Down, watchDistance, PlatformLayer);
        startPointCheck = (below.Found ? below.Point : Place) + new Vector2(0, Ledge.Height);
        var ledge = new Ledge(startPointCheck, PlatformLayer);
        Vector2 left = ledge.WallTo(Left), right = ledge.WallTo(Right);
        boOutL = left;
        boOutR = right;
        if (resetPatrolPath || firstTimeCheckBoder)
        {
            boOutL = ledge.EdgeTo(Left, left);
            boOutR = ledge.EdgeTo(Right, right);
        }
        if (firstTimeCheckBoder && !resetPatrolPath)
        {
            SetupTarget(Place);
            firstTimeCheckBoder = false;
            // It patrols on its ground but strikes as far as the walls.
            boOutL = left;
            boOutR = right;
        }
        boOutR = boOutR with { Y = boOutL.Y };
    }

    /// <summary>Lays the patrol around a place. It slides to fit between the outer borders, and is cut for this life where it cannot.</summary>
    public virtual void SetupTarget(Vector2 centre)
    {
        if (!resetPatrolPath && !firstTimeCheckBoder)
            return;
        var (left, right) = (boOutL.X + EdgeMargin, boOutR.X - EdgeMargin);
        if (left > right) // hardly room to stand
            left = right = (left + right) / 2;
        boInL = new Vector2(centre.X - patrolRank / 2, boOutL.Y + AboveBorder);
        boInR = new Vector2(centre.X + patrolRank / 2, boOutR.Y + AboveBorder);
        if (boInL.X <= left)
        {
            boInL.X = left;
            boInR.X = Math.Min(left + patrolRank, right);
            patrolRank = boInR.X - left;
        }
        if (boInR.X >= right)
        {
            boInR.X = right;
            boInL.X = Math.Max(right - patrolRank, left);
            patrolRank = right - boInL.X;
        }
        boInL.X += extraBorder;
        boInR.X -= extraBorder;
    }

    // ---- running somebody down ----

    /// <summary>How much of its ground is left ahead.</summary>
    protected float RoomAhead => MathF.Abs((LooksLeft ? boOutL : boOutR).X - Transform.Position.X);

    /// <summary>A frame of a run past somebody; false when it is so far beyond him, or so near to the end of its ground.</summary>
    protected bool RunPast(Transform prey, float beyond, float margin, float speed)
    {
        if ((Transform.Position.X - prey.Position.X) * dir.X >= beyond || RoomAhead <= margin)
            return false;
        Transform.Position += new Vector3(dir.X * Math.Min(RoomAhead, speed * Time.Delta), 0, 0);
        return true;
    }
}
