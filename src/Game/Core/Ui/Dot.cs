namespace Duskfable.Game;

/// <summary>The red mark for what can be done now. From two on it says how many; at none it hides.</summary>
public class Dot : Component
{
    private const float PopFrom = 0.4f;
    private const float PopSeconds = 0.2f;

    public Image face;
    public Sprite plain, numbered;
    public Label number;

    private Glide _pop;

    public int Count
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Entity.Active = value > 0;
            face.Sprite = value > 1 ? numbered : plain;
            face.UseNativeSize();
            number.Text = value > 1 ? $"{value}" : "";
        }
    } = 1;

    protected override void Enabled()
    {
        _pop.Jump(PopFrom);
        _pop.To(1, PopSeconds, Ease.OutBack);
        Transform.Scale = new Vector3(PopFrom, PopFrom, 1);
    }

    protected override void Frame()
    {
        if (_pop.Advance())
            Transform.Scale = new Vector3(_pop.Value, _pop.Value, 1);
    }
}
