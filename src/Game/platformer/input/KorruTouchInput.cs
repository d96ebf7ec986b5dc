namespace EmberWilds.KorruEngine;

/// <summary>Marks the player whose controls are on the screen.</summary>
public sealed class KorruTouchInput : KorruInput
{
    public static void ToggleTouchInterface(bool willShow) =>
        InputManager.Instance?.TouchInputManager?.ToggleTouchInterface(willShow);
}
