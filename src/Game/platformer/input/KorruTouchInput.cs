namespace EmberWilds.KorruEngine;

/// <summary>The input of an actor for whom buttons appear on the screen.</summary>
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
