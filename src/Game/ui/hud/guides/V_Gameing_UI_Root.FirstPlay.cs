namespace EmberWilds;

// What the first minutes show: hints at the first keys, the title card, and the frame of the film
public partial class V_Gameing_UI_Root
{
    /// <summary>The whole head-up display.</summary>
    public Widget hud_main;

    /// <summary>The hint at the stick.</summary>
    public SceneObject guide_for_ten;

    /// <summary>The hint at the attack key.</summary>
    public SceneObject guide_for_attack;

    /// <summary>On the attack key while a newcomer fights for the first time: what its key is called.</summary>
    public SceneObject strikeLesson;

    /// <summary>Round that key, until he has struck.</summary>
    public SceneObject strikeGlow;

    public SceneObject guide_for_way_arrow,
        guide_for_use_q;

    /// <summary>Points a newcomer to the healing key.</summary>
    public ref SceneObject HealingKeyHint => ref guide_for_use_q;

    /// <summary>Tells a newcomer of the arrow that shows the way.</summary>
    public ref SceneObject WayArrowHint => ref guide_for_way_arrow;

    public SceneObject game_name_big;

    public ref SceneObject TitleCard => ref game_name_big;

    /// <summary>The dark bars above and below a scene.</summary>
    public SceneObject filmBars;

    public Label guideStroyTxt;

    /// <summary>Under the pictures of a film.</summary>
    public ref Label FilmText => ref guideStroyTxt;

    public Button skip_btn;

    public ref Button SkipFilmKey => ref skip_btn;

    /// <summary>Nothing else is shown, and what the player was just told waits until it is over.</summary>
    public bool IsInFilm => (filmBars.Active || TitleCard.Active) && hud_main.Alpha == 0;

    /// <summary>Only what he has been taught, and no way into a window but the pause.</summary>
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

    /// <summary>He has learnt the first keys, and gets the others.</summary>
    public void EndFirstControls()
    {
        WindowKeys.Active = UI_PAUSE.Active = true;
        StickPointer.Active = false;
        TeachToStrike(isOn: false);
    }

    /// <summary>The attack key stays in sight with its key's name, also for who plays by keyboard: among his first enemies he has nothing else to go by.</summary>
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
