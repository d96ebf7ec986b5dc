/*
 * Leads from the pause menu to the shelter, the camp or the start of the chapter. ShowJourneys
 * marks the keys that refuse, and the click methods test the conditions themselves and answer with
 * a toast or a question. The journey isn't made here: each way ends in Confirm. WirePauseJourneys
 * must run before ShowJourneys, which needs the looks recorded there.
 */
namespace EmberWilds;

// The buttons of the pause menu that lead to other places
public partial class V_Gameing_UI_Root
{
    private const int LastRestartableMap = 99;
    private const string IsThere = "当前已抵达";

    public Button uiPauseGoToBaseCityBtn;

    public Button uiPauseGoToCampBtn,
        uiPauseRestartChapterBtn;

    /// <summary>The texts that say why the player can't go home to the camp or the shelter.</summary>
    public Label campRefusal,
        shelterRefusal;

    /// <summary>
    /// The looks that the shelter's and the camp's buttons have at wiring; ShowWayHome gives the
    /// shelter's button one or the other.
    /// </summary>
    private (string Art, string Down) _brightKey,
        _plainKey;

    public void goToBaseCity(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        // A visitor skips the test of his progress, so that he can always ask for the way out.
        if (!Registry.IsVisiting && !Registry.Player.Reached.MayEnterShelter)
            Announce.Toast("你还未开启避难所，无法前往（通过第3章开启）。", seconds: 3);
        else if (IsIn(MapId.Shelter))
            Announce.Toast(IsThere, seconds: 1);
        // not while the die rolls, since the player gets his prizes only at the end of the roll
        else if (!isOpenTouZiIng)
            Confirm(ConfirmKind.ToShelter);
    }

    /// <summary>
    /// During a visit the question is about the shelter instead of the camp, with the variant
    /// FromVisit.
    /// </summary>
    public void goToCamp(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!Registry.Player.Reached.MayEnterCamp)
            Announce.Toast("你还未开启营地，无法前往（通过第2章开启）。", seconds: 3);
        else if (IsIn(MapId.Camp))
            Announce.Toast(IsThere, seconds: 1);
        else if (Registry.IsVisiting)
            Confirm(ConfirmKind.ToShelter, Confirmations.FromVisit);
        else
            Confirm(ConfirmKind.ToCamp);
    }

    public void restartChapterClick0(SceneObject? btn)
    {
        // Set before the question, so that it is in place when the player agrees.
        // restartChapterClick alone keeps the area that its caller has set.
        testRestartAreaId = Player_in_area_id.area0;
        restartChapterClick(btn);
    }

    /// <summary>
    /// A visit never counts as having arrived, even on the same map, since the shelter there
    /// belongs to someone else.
    /// </summary>
    private static bool IsIn(int hub) => MapScenes.IsOn(hub) && !Registry.IsVisiting;

    /// <summary>
    /// Map 99 can still be restarted, map 100 can't.
    /// </summary>
    private static bool IsInChapter => Registry.Player.getCurMapId() <= LastRestartableMap;

    public void restartChapterClick(SceneObject? btn)
    {
        if (!IsInChapter)
            RefuseRestart("当前区域无法使用");
        else if (Registry.IsDriving || IsCarried)
            RefuseRestart("当前状态无法使用");
        else
            Confirm(ConfirmKind.RestartChapter);
    }

    /// <summary>
    /// The hero counts as carried while he hangs under any object but his usual parent.
    /// </summary>
    private static bool IsCarried => Registry.Hero.Object.Parent != Registry.HeroParent;

    private static void RefuseRestart(string reason)
    {
        Audio_Util.Play("ui_click");
        Announce.Toast(reason, seconds: 1);
    }

    private void ShowJourneys()
    {
        uiPauseRestartChapterBtn.Object.Active = IsInChapter;
        // The first reason that applies is shown, so missing progress comes before having arrived;
        // null means that the button works.
        uiPauseGoToCampBtn.Refuses = KeyRefusals.Tell(
            !Registry.Player.Reached.MayEnterCamp ? "通过第2章开启"
                : IsIn(MapId.Camp) ? IsThere
                : null,
            campRefusal
        );
        ShowWayHome();
    }

    private void ShowWayHome()
    {
        var home = uiPauseGoToBaseCityBtn;
        // Owning the shelter decides only the look of the button. Whether it refuses depends on
        // MayEnterShelter, the visit and the current map.
        bool hasHome = Registry.Player.OwnsShelter;
        home.Refuses = false; // otherwise a button that stays off would look as if it were on
        (home.Object.Get<Image>().Art, home.DownArt) = hasHome ? _brightKey : _plainKey;
        home.Object.FindBelow<Gleam>()!.Object.Active = hasHome;
        home.Refuses = KeyRefusals.Tell(
            !Registry.IsVisiting && !Registry.Player.Reached.MayEnterShelter ? "通过第3章开启"
                : IsIn(MapId.Shelter) ? IsThere
                : null,
            shelterRefusal
        );
    }

    private static (string Art, string Down) LookOf(Button key) => (key.Object.Get<Image>().Art, key.DownArt);

    /// <summary>
    /// The looks must be read before ShowWayHome first changes the shelter's button, or the bright
    /// look could be lost.
    /// </summary>
    private void WirePauseJourneys()
    {
        (_brightKey, _plainKey) = (LookOf(uiPauseGoToBaseCityBtn), LookOf(uiPauseGoToCampBtn));
        uiPauseGoToBaseCityBtn.OnClick(goToBaseCity);
        uiPauseGoToCampBtn.OnClick(goToCamp);
        uiPauseRestartChapterBtn.OnClick(restartChapterClick0);
    }
}
