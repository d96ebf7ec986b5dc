/*
 * Holds the parts of the screen used in a player's first minutes: film, title card and the first
 * controls. ShowFirstControls reveals walking and striking separately and hides the other keys;
 * EndFirstControls brings back the window keys and ends the striking lesson.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Widget hud_main;

    public SceneObject guide_for_ten;

    public SceneObject guide_for_attack;

    /// <summary>Names the attack button's key on the keyboard while a new player fights for the first time.</summary>
    public SceneObject strikeLesson;

    public SceneObject strikeGlow;

    public SceneObject guide_for_way_arrow,
        guide_for_use_q;

    /// <summary>
    /// Returns the field by reference, so assigning to this property replaces guide_for_use_q
    /// itself. The other ref properties here work likewise.
    /// </summary>
    public ref SceneObject HealingKeyHint => ref guide_for_use_q;

    public ref SceneObject WayArrowHint => ref guide_for_way_arrow;

    public SceneObject game_name_big;

    public ref SceneObject TitleCard => ref game_name_big;

    public SceneObject filmBars;

    public Label guideStroyTxt;

    public ref Label FilmText => ref guideStroyTxt;

    public Button skip_btn;

    public ref Button SkipFilmKey => ref skip_btn;

    /// <summary>Whether a film or the title card is shown.</summary>
    public bool IsInFilm => (filmBars.Active || TitleCard.Active) && hud_main.Alpha == 0;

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

    public void EndFirstControls()
    {
        WindowKeys.Active = UI_PAUSE.Active = true;
        StickPointer.Active = false;
        TeachToStrike(isOn: false);
    }

    /// <summary>
    /// The glow starts only when the lesson changes from off to on. A finger on the fire key puts
    /// it out, and repeated calls with isOn true don't light it again while the lesson stays
    /// active.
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
