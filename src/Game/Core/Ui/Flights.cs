namespace Duskfable.Game;

/// <summary>Pictures that fly over the screen, from where something was taken to where it belongs.</summary>
public class Flights : Component
{
    private const float Seconds = 0.32f;
    private const float Arch = 90;

    public static Flights Instance { get => field.Alive()!; private set; }

    public Image[] pictures = [];

    private Flight[] _flights;
    private int _next;

    protected override void Created()
    {
        Instance = this;
        _flights = new Flight[pictures.Length];
    }

    /// <summary>Sends a picture from the middle of one thing to that of another one.</summary>
    public void Send(Sprite? picture, RectTransform from, RectTransform to, float size, float delay = 0, Action? arrived = null)
    {
        _next = (_next + 1) % pictures.Length;
        ref var flight = ref _flights[_next];
        flight.Arrived?.Invoke();
        flight = new Flight { From = from.CentreInWorld, To = to.CentreInWorld, Passed = -delay, Arrived = arrived, Flies = true };
        pictures[_next].Sprite = picture;
        pictures[_next].Rect.Size = new Vector2(size);
        pictures[_next].Rect.AnchoredPosition = flight.From;
    }

    protected override void Frame()
    {
        for (var i = 0; i < _flights.Length; i++)
            if (_flights[i].Flies)
                Move(ref _flights[i], pictures[i]);
    }

    private static void Move(ref Flight flight, Image picture)
    {
        flight.Passed += Time.RealDelta;
        var share = MathHelper.Clamp(flight.Passed / Seconds, 0, 1);
        picture.Entity.Active = flight.Passed > 0 && share < 1;
        var place = Vector2.Lerp(flight.From, flight.To, Ease.InOut.At(share));
        picture.Rect.AnchoredPosition = place + new Vector2(0, Arch * MathF.Sin(share * MathF.PI));
        if (share < 1)
            return;
        flight.Flies = false;
        var arrived = flight.Arrived;
        flight.Arrived = null;
        arrived?.Invoke();
    }

    private struct Flight
    {
        public Vector2 From, To;
        public float Passed;
        public bool Flies;
        public Action? Arrived;
    }
}
