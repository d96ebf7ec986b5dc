/*
 * Shows the list of items that shorten one kind of wait. openTimerItem opens the window, keeps the
 * kind in curTimerUseType and makes a UI_TimerItem row for each item it picks from the bag.
 * ShowWaitLeft updates the remaining time while the list is open. timerItemCloseBtnClick destroys
 * the rows, and CloseSpeedUps with a kind closes only what belongs to that wait.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiTimerItemMain,
        uiTimerItemGrid,
        timerItemPb;

    /// <summary>The pictures for the kinds of <see cref="Wait"/>, in their order.</summary>
    [Count(Wait.LumberMachine)]
    public SceneObject[] waitScenes;
    public Grid timerItemGrid,
        timerItemPlaces;
    public ScrollView timerItemScrollView;
    public Button timer_item_use_main_close_btn;
    public Label timerItemTitleTxt,
        timerItemNullTxt,
        timerShowCdTxt,
        timerRefusalTxt;
    public List<UI_TimerItem> uiTimerItemList = [];

    public ref List<UI_TimerItem> SpeedUpRows => ref uiTimerItemList;

    /// <param name="waitKind">The kind of <see cref="Wait"/>.</param>
    public void OpenSpeedUps(int waitKind, string left = "00:00:00") => openTimerItem(waitKind, left);

    public void openTimerItem(int waitKind, string left = "00:00:00")
    {
        if (!IsPastWindowChange)
            return;
        // A call while the list is open closes it, even if it asks for another kind of wait.
        if (uiTimerItemMain.Active)
        {
            timerItemCloseBtnClick();
            return;
        }
        uiTimerItemMain.Active = true;
        OpenWindows.Add(timerItemCloseBtnClick);
        // The window must be active and the kind set before ShowWaitLeft, which returns at once
        // for a hidden window and finds the refusal text by the kind.
        curTimerUseType = waitKind;
        ShowWaitLeft(left);
        // The first picture belongs to Wait.Research, so the index is shifted by that value before
        // it is compared.
        foreach (var (i, scene) in waitScenes.Index())
            scene.Active = i + Wait.Research == waitKind;

        // Shelter and Dispatch share the building items; any other kind gets the research items.
        var (subType, title, none) = waitKind is Wait.Shelter or Wait.Dispatch
            ? (Wait.BuildingItems, "加速器列表", "暂无加速器道具\n可以在每日任务和章节中获取")
            : (Wait.ResearchItems, "研发加速道具列表", "暂无科技加速道具\n可以在每日任务和章节中获取");
        var fitting = Registry
            .Player.Bag.getItemsByType(ItemKind.Spendable)
            .FindAll(i => i.Record.subType == subType);
        // The array sets the order of the rows. Each entry adds at most one row, for the first
        // item with that picture, and an item whose picture isn't in the array is left out.
        foreach (int picture in Consts.bagSortTimerBaseArr)
            if (fitting.Find(i => i.Record.imgId == picture) is { } item)
                addTimerItemPrefabToGrid(item, waitKind);
        timerItemGrid.Reposition();
        timerItemScrollView.ScrollToStart();
        timerItemNullTxt.Text = SpeedUpRows.Count == 0 ? LangUtil.getStr(none) : "";
        // The label's parent is switched, so what surrounds the text disappears with it.
        timerItemNullTxt.Object.Parent!.Active = SpeedUpRows.Count == 0;
        timerItemPlaces.Object.Active = SpeedUpRows.Count > 0;
        timerItemTitleTxt.Text = LangUtil.getStr(title);
        Audio_Util.Play("ui_open_achieve");
    }

    /// <summary>
    /// The row has to be added to SpeedUpRows, because closing the list destroys just the rows
    /// found there.
    /// </summary>
    public void addTimerItemPrefabToGrid(CollectObj itemObj, int waitKind)
    {
        var row = timerItemPb.Clone(uiTimerItemGrid).Get<UI_TimerItem>();
        row.init(itemObj, waitKind);
        SpeedUpRows.Add(row);
    }

    public void timerItemCloseBtnClick(SceneObject? btn = null)
    {
        // CloseSpeedUps calls this without knowing whether the list is open.
        if (!uiTimerItemMain.Active)
            return;
        uiTimerItemMain.Active = false;
        SpeedUpRows.ForEach(row => row.Object.DestroyNow());
        SpeedUpRows.Clear();
        OpenWindows.Remove(timerItemCloseBtnClick);
    }

    public void ShowWaitLeft(string left)
    {
        if (!uiTimerItemMain.Active)
            return;
        timerShowCdTxt.Text = left;
        KeyRefusals.Tell(Wait.Find(curTimerUseType)?.RefusalInList, timerRefusalTxt);
    }

    public void CloseSpeedUps()
    {
        // The window for several items goes first, as it may have been opened from a row that the
        // next call destroys.
        useMoreCloseBtnClick();
        timerItemCloseBtnClick();
    }

    /// <param name="kind">A kind of <see cref="Wait"/>.</param>
    public void CloseSpeedUps(int kind)
    {
        // The question about an advert is closed only if it concerns the same wait: the end of a
        // Research wait leaves HurryShelter open.
        bool asksForAdvert =
            (kind, Registry.OpenChoice)
            is
                (Wait.Research, ChooseKind.HurryScience)
                or
                (Wait.Shelter, ChooseKind.HurryShelter)
                or
                (Wait.Dispatch, ChooseKind.HurryDispatch);
        if (asksForAdvert)
            closeChoose();
        // curTimerUseType keeps its value after the list is closed, so this can match with no list
        // open; timerItemCloseBtnClick then does nothing.
        if (curTimerUseType == kind)
            CloseSpeedUps();
    }

    private void WireSpeedUps() => timer_item_use_main_close_btn.OnClick(timerItemCloseBtnClick);
}
