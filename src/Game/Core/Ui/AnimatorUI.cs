namespace Duskfable.Game;

/// <summary>Lets a pop-up spring open: a little too large, then to its size.</summary>
public class AnimatorUI : Component
{
    private const float Overshoot = 1.2f;

    public static AnimatorUI Instance { get => field.Alive()!; private set; }

    /// <summary>What its scale grows by in each frame.</summary>
    public float popUpOpenSpeed = 0.12f;

    protected override void Created() => Instance = this;

    public void OpenPopUp(Transform popUp) => Run(Open(popUp));

    private IEnumerator<Wait> Open(Transform popUp)
    {
        popUp.Scale = new Vector3(0, 0, 1);
        while (popUp.Scale.X < Overshoot)
        {
            Grow(popUp, popUpOpenSpeed);
            yield return Wait.Frame;
        }
        while (popUp.Scale.X >= 1)
        {
            Grow(popUp, -popUpOpenSpeed);
            yield return Wait.Frame;
        }
    }

    private static void Grow(Transform popUp, float step)
    {
        step *= Time.Scale;
        popUp.Scale += new Vector3(step, step, 0);
    }
}
