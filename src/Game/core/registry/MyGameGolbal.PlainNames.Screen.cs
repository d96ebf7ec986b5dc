namespace EmberWilds;

// Plain names for what lies over the whole screen
public static partial class MyGameGolbal
{
    /// <summary>Lines of text that run across the screen.</summary>
    public static ref V_Barrage_UI? RunningLines => ref vBarrageUI;

    /// <summary>The strip in which one notice at a time runs.</summary>
    public static ref V_Gameing_UI_Notice? Ticker => ref v_Gameing_UI_Notice;

    /// <summary>Hides the screen while a map begins.</summary>
    public static ref Image? BlackCover => ref gameStartBlack;

    /// <inheritdoc cref="gameStartBlackTween"/>
    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    /// <summary>The numbers over whoever is hit.</summary>
    public static ref UltimateTextDamageManager? FloatingNumbers => ref ultimateTextDamageManager;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;
}
