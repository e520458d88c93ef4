namespace Duskfable.Engine.Bodies;

/// <summary>Two colliders that touch, from the first step to the last. One of them may be a trigger; then there are no points.</summary>
internal sealed class Touch(Collider a, Collider b, bool isTrigger)
{
    private const float SameDirection = 0.866f;

    private Spot[] _spots = [];

    public readonly bool IsTrigger = isTrigger;
    public readonly Collider A = a, B = b;

    // Remembered from the start, because a collider may have lost its body by the end.
    public readonly Entity? BodyOfA = BodyEntity(a), BodyOfB = BodyEntity(b);

    /// <summary>The last step in which they touched.</summary>
    public int Step;
    public int Note;

    /// <summary>Nobody has heard of it yet.</summary>
    public bool IsNew = true;
    public bool ToldA, ToldB;

    public Contact ForA => field ??= new Contact(this, isA: true);
    public Contact ForB => field ??= new Contact(this, isA: false);

    public int SpotCount { get; private set; }
    public ref readonly Spot this[int index] => ref _spots[index];

    public void ClearSpots() => SpotCount = 0;

    /// <summary>
    /// One spot for each direction, in the middle of all points with nearly the same normal: two would press the hero twice.
    /// The normal points from A to B.
    /// </summary>
    public void Add(Vector2 position, Vector2 normal)
    {
        for (var i = 0; i < SpotCount; i++)
            if (Vector2.Dot(_spots[i].Normal, normal) > SameDirection)
            {
                _spots[i].Add(position, normal);
                return;
            }
        if (SpotCount == _spots.Length)
            Array.Resize(ref _spots, SpotCount + 2);
        _spots[SpotCount++] = new Spot(position, normal);
    }

    private static Entity? BodyEntity(Collider collider) =>
        collider.Body is { } body && !ReferenceEquals(body.Entity, collider.Entity) ? body.Entity : null;

    public struct Spot(Vector2 position, Vector2 normal)
    {
        private Vector2 _positions = position, _normals = normal;
        private int _count = 1;

        public Vector2 Position { get; private set; } = position;
        public Vector2 Normal { get; private set; } = normal;

        public void Add(Vector2 position, Vector2 normal)
        {
            _positions += position;
            _normals += normal;
            _count++;
            Position = _positions / _count;
            Normal = Vector2.Normalize(_normals);
        }
    }
}
