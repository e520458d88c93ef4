namespace Duskfable.Game;

/// <summary>What a giant bat does: it hangs and looks, flies home, flies at somebody, kicks, or drops.</summary>
public enum BatState { Hanging, Home, Chasing, Kicking, Falling }
