/*
 * Shows the window of cores, with sockets for the fitted cores of one wearer and a grid of the
 * cores that are free. openCore stores the owner before drawing, because ShownSlots picks the
 * player's or the followers' slots by it. The methods that change single rows, and
 * refreshCoreGrid, do nothing while CoreDoor is closed. WireSlots builds _grid, so it must run
 * before the window is first opened.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public SceneObject uiCoreMain;

    public SceneObject core_close_btn,
        core_jump_level_up_btn,
        coreItemPb,
        coreGridEmpty;

    public Grid CoreGrid;
    public Image core_player_icon;
    public Label core_wearer_txt;

    [Count(5)]
    public Image[] core_player_clothes;

    [Count(16)]
    public CoreSocket[] core_item_arr;

    public List<UI_CoreItem> uiCoreItemList = [];

    private RowList<UI_CoreItem> _grid;

    private WindowDoor CoreDoor =>
        new(uiCoreMain, CoreCloseClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_bag");

    /// <param name="owner"><see cref="PlayersCores"/> or <see cref="FollowersCores"/>.</param>
    public void openCore(int owner)
    {
        if (!CoreDoor.Open())
            return;
        curOpenCoreType = owner;
        updateCoreListInfo();
        updateCoreGrid();
        Registry.Hud.WeekCardWindow.ShowKeysToIt();
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
        coreBtnForPlayerAlertPoint.Active = false; // the gifts of the two windows have lit it again
    }

    public void CoreCloseClick(SceneObject? btn)
    {
        if (!CoreDoor.Close(btn))
            return;
        Core_break_close_btn_click(); // the window of stars, which opens over the window of cores
        Registry.Hud.closeItemInfo();
        RowList.ChooseNone(ref Registry.ChosenCore);
        _grid.Clear();
    }

    public void updateCoreListInfo()
    {
        ShowWearer(new(core_player_icon, core_player_clothes), core_wearer_txt);
        var cores = ShownSlots.Fitted;
        // A core is spare if RefusalToFit has no objection, which it tells by null. For followers,
        // cores that Idle.IsCoreOfHero claims do not count.
        bool hasSpare = FreeCores.Any(core =>
            ShownSlots.RefusalToFit(core) == null && !(IsForFollowers && Idle.IsCoreOfHero(core))
        );
        // All sockets share the one hasSpare flag. The fitted cores and the opening levels are
        // read by the same index, so both need an entry for each socket.
        foreach (var (slot, socket) in core_item_arr.Index())
            socket.Show(cores[slot], Consts.const_core_open_level_arr[slot], hasSpare);
    }

    private void ShowWearer(Doll doll, Label note)
    {
        // The followers' slots are drawn with the follower viewed last, or with the player's doll
        // if there is none.
        var follower = curOpenCoreType == PlayersCores ? null : Wearer.LastViewedFollower;
        if (follower == null)
            doll.ShowPlayer();
        else
            doll.Show(follower.Who);
        string wearer = curOpenCoreType == PlayersCores ? "主角" : "追随者共用";
        note.Text = $"{wearer}  {ShownSlots.getCurEqCoreCount()}/{ShownSlots.Fitted.Length}";
    }

    /// <param name="slot">Counted from 0.</param>
    public void eqCoreClick(int slot)
    {
        Registry.Hud.closeItemInfo();
        RowList.ChooseNone(ref Registry.ChosenCore);
        // The level is tested first, so a locked slot tells its level whatever it holds. An open
        // slot shows its core, or a hint about where cores come from.
        int openLevel = Consts.const_core_open_level_arr[slot];
        if (Registry.Player.curLevel < openLevel)
            Announce.Toast(LangUtil.getStr("主角达到{0}级解锁", $"{openLevel}"), seconds: 1);
        else if (ShownSlots.Fitted[slot] is { } core)
            Registry.Hud.showItemInfo(core);
        else
            Announce.Toast("可以在挑战变异生物中获得核心", seconds: 1);
    }

    /// <summary>
    /// The core must already be among the fitted ones, since its index there picks the socket that
    /// flashes.
    /// </summary>
    public void CheerFitted(CollectObj core) =>
        Cheer.Flash(core_item_arr[Array.IndexOf(ShownSlots.Fitted, core)].frame);

    public void updateCoreGrid()
    {
        RowList.ChooseNone(ref Registry.ChosenCore);
        _grid.Fill(FreeCores, Hold);
        Registry.Hud.closeItemInfo();
    }

    public void refreshCoreGrid()
    {
        if (CoreDoor.IsOpen)
            updateCoreGrid();
    }

    /// <summary>
    /// Pass false for laysOutGrid to add several rows and lay the grid out once at the end.
    /// </summary>
    public void addItemPrefabToGrid(CollectObj collectObj, bool laysOutGrid = true)
    {
        if (!CoreDoor.IsOpen)
            return;
        Hold(_grid.AddFirst(), collectObj);
        if (laysOutGrid)
            _grid.LayOut();
    }

    public void delItemFromCore(SceneObject? rowObject, UI_CoreItem? row)
    {
        // The row is used if given; otherwise it is looked up on rowObject. With neither, nothing
        // is removed.
        if (!CoreDoor.IsOpen || (row ?? rowObject?.Find<UI_CoreItem>()) is not { } gone)
            return;
        RowList.ChooseNone(ref Registry.ChosenCore);
        _grid.Remove(gone);
        _grid.LayOut(backToStart: false);
    }

    public void core_jump_level_up_btn_click(SceneObject? btn) => openCoreLevelUp();

    /// <summary>
    /// Links both ways: the core remembers the object of its row, and the row displays the core.
    /// </summary>
    private static void Hold(UI_CoreItem row, CollectObj core)
    {
        core.Cell = row.Object;
        row.init(core);
    }

    private void WireSlots()
    {
        _grid = new(coreItemPb, CoreGrid, uiCoreItemList) { Empty = coreGridEmpty };
        core_close_btn.OnClick(CoreCloseClick);
        core_jump_level_up_btn.OnClick(core_jump_level_up_btn_click);
        core_item_arr.OnClickAt(eqCoreClick);
    }
}
