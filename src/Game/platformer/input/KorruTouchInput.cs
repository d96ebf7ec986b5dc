namespace EmberWilds.KorruEngine;

/// <summary>Marks the player whose controls are on the screen.</summary>
public sealed class KorruTouchInput : KorruInput
{
    public enum TouchControlDisplay
    {
        NeverDisplay,
        AlwaysDisplay,
        DisplayForMobile,
    }

    public sealed class TouchControls
    {
        public TouchControlDisplay touchControlDisplay;
    }

    public static void ToggleTouchInterface(bool willShow) =>
        InputManager.Instance?.TouchInputManager?.ToggleTouchInterface(willShow);
}
