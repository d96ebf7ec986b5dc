namespace EmberWilds;

// What the first minutes show: hints at the first buttons, the title card, and the frame of the film
public partial class V_Gameing_UI_Root
{
    /// <summary>The whole head-up display.</summary>
    public Widget hud_main;

    /// <summary>The hint at the on-screen stick.</summary>
    public SceneObject guide_for_ten;

    /// <summary>The hint at the attack button.</summary>
    public SceneObject guide_for_attack;

    /// <summary>
    /// The text on the attack button that names its key on the keyboard. It is shown while a new player fights for
    /// the first time.
    /// </summary>
    public SceneObject strikeLesson;

    /// <summary>The glow round the attack button, until the player has struck.</summary>
    public SceneObject strikeGlow;

    public SceneObject guide_for_way_arrow,
        guide_for_use_q;

    /// <summary>The hint that points a new player to the healing button.</summary>
    public ref SceneObject HealingKeyHint => ref guide_for_use_q;

    /// <summary>The hint that explains the arrow that shows the way.</summary>
    public ref SceneObject WayArrowHint => ref guide_for_way_arrow;

    public SceneObject game_name_big;

    public ref SceneObject TitleCard => ref game_name_big;

    /// <summary>The dark bars above and below a film.</summary>
    public SceneObject filmBars;

    public Label guideStroyTxt;

    /// <summary>The text under the pictures of a film.</summary>
    public ref Label FilmText => ref guideStroyTxt;

    public Button skip_btn;

    public ref Button SkipFilmKey => ref skip_btn;

    /// <summary>
    /// Whether a film or the title card is on the screen, without the head-up display.
    /// Messages wait until the film or the card is gone.
    /// </summary>
    public bool IsInFilm => (filmBars.Active || TitleCard.Active) && hud_main.Alpha == 0;

    /// <summary>
    /// Shows only the controls that the player has been taught, and no way into a window except the pause menu.
    /// </summary>
    public void ShowFirstControls(bool mayWalk, bool mayStrike)
    {
        StickHolder.Active = UI_PAUSE.Active = mayWalk;
        FireKey.Active = mayStrike;
        TeachToStrike(mayStrike);
        WayArrow.Active = mayWalk && isShowArrow;
        if (mayWalk)
            updateWayArrowDir();
        WindowKeys.Active = FightKeys.Active = UI_LEFT_BAR.Active = false;
    }

    /// <summary>Shows the other buttons once the player has learnt the first ones.</summary>
    public void EndFirstControls()
    {
        WindowKeys.Active = UI_PAUSE.Active = true;
        StickPointer.Active = false;
        TeachToStrike(isOn: false);
    }

    /// <summary>
    /// Shows the attack button with the name of its key. Players who use the keyboard usually don't see this button,
    /// but need to learn which key strikes their first enemies.
    /// </summary>
    private void TeachToStrike(bool isOn)
    {
        if (isOn && !strikeLesson.Active)
        {
            ShowThumbKeys(areShown: true);
            strikeGlow.Active = true;
        }
        strikeLesson.Active = isOn;
        if (FireKey.Get<Button>().Finger != null)
            strikeGlow.Active = false;
    }
}
