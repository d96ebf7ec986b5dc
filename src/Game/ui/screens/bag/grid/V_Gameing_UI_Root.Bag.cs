/*
 * Opens, fills and closes the bag window. checkOpenBag is the way in: it toggles the window and,
 * on opening, draws the cells, lights the tab for all items and clears the mark for an unseen box.
 * closeBag empties the cell list that the other bag code searches, so lookups there find nothing
 * while the bag is closed. updateBagGrid redraws the cells from the player's bag, whereas
 * updateBagCount renews only the fill display. WireBag connects the buttons and tabs, which don't
 * respond before it has run.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiBagObj,
        bagFilling;

    public ref SceneObject BagWindow => ref uiBagObj;

    public SceneObject uiBagGrid;
    public SceneObject bagEmpty;
    public SceneObject bagItemPb;
    public SceneObject bagStarsPb;
    public Grid bagGrid;
    public Button bag_close_btn,
        uiBagSortBtn;
    public Label bagFullTxt;
    public Bar bagFullPro;

    /// <summary>The bag's cells in the order of the grid; empty while the bag is closed.</summary>
    public List<UI_BagItem> uiBagItemList = [];

    /// <inheritdoc cref="uiBagItemList"/>
    public ref List<UI_BagItem> ShownBagCells => ref uiBagItemList;

    /// <summary>
    /// Built on first use, when the prefabs and the grid must already be set, and then kept. It
    /// gets the list that uiBagItemList holds at that moment; a list assigned to the field later
    /// would not reach it.
    /// </summary>
    private RowList<UI_BagItem> BagCells =>
        field ??= new(bagItemPb, bagGrid, ShownBagCells) { Empty = bagEmpty };
    private WindowDoor BagDoor =>
        new(
            BagWindow,
            bagCloseBtnClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_bag"
        );

    public void bagOpenBtnClick(SceneObject? btn) => OnceHeStands(() => checkOpenBag());

    /// <param name="byKey">True when the player has asked for the bag.</param>
    /// <param name="evenRightAfterAnother">Whether to skip the short wait that follows the opening or closing of a
    /// window.</param>
    public void checkOpenBag(bool byKey = true, bool evenRightAfterAnother = false)
    {
        // In survival the bag is another window, so none of the toggling below applies.
        if (Registry.IsInSurvival)
        {
            if (!IsUnableToAct)
                UIManager.ShowUI(PopUp_Live_Bag_UI.UIInfo());
            return;
        }
        // With the defaults, a call gets through once IsPastWindowChange is true. A call with
        // byKey false gets through only if evenRightAfterAnother is true.
        if (!evenRightAfterAnother && !(byKey && IsPastWindowChange))
            return;
        if (BagWindow.Active)
        {
            bagCloseBtnClick();
            return;
        }
        if ((IsAsideForWindow && !byKey) || !BagDoor.Open())
            return;
        OpenSheet();
        // The cells must be there before the tab is lit, since bagTabClick filters those in the
        // grid.
        updateBagGrid();
        bagTabClick(BagRules.AllTab);
        // The dot and the saved note go together; if the note stayed, WireBag would light the dot
        // again.
        closeBagNewIcon();
        SaveUtil.NoteUnseen(Unseen.Box, isThere: false);
    }

    public void bagCloseBtnClick(SceneObject? btn = null) => closeBag(btn);

    /// <param name="isDeadClose">Has no effect.</param>
    public void closeBag(SceneObject? btn = null, bool isDeadClose = false)
    {
        // If the door doesn't close, the card, the cells and the choice all stay as they are.
        if (!BagDoor.Close(btn))
            return;
        closeItemInfo();
        uiBagDelAllOffBtnClick();
        CloseSheet();
        UI_BagItem.Choose(cell: null);
        BagCells.Clear();
        closeEquipNewIcon();
    }

    public void updateBagGrid()
    {
        UI_BagItem.Choose(cell: null);
        closeItemInfo();
        uiBagGrid.Active = true;
        BagCells.Fill(Registry.Player.Bag.Items.Where(BagRules.HasCell), (cell, item) => cell.Hold(item));
        updateBagCount();
    }

    public void updateBagNow()
    {
        if (!BagWindow.Active)
            return;
        updateBagGrid();
        bagTabUpdate(BagRules.AllTab);
    }

    /// <param name="countsAnew">False when the caller has just counted the cells.</param>
    public void updateBagCount(bool countsAnew = true)
    {
        var bag = Registry.Player.Bag;
        if (countsAnew)
            bag.CountCells();
        bagFilling.Active = bag.CellsInUse >= BagRules.TellsFrom;
        bagFullTxt.Text = bagFilling.Active ? BagRules.Filling(bag.CellsInUse, BagRules.CellLimit) : "";
        // The cast makes this a fraction: with 30 of 120 cells in use, whole-number division would
        // give 0 and not 0.25.
        bagFullPro.Value = (float)bag.CellsInUse / BagRules.CellLimit;
    }

    public void updateBagItemNewIcon() => ShownBagCells.ForEach(cell => cell.checkShowNewIcon());

    public void openBagNewIcon() => bagPoint.Active = true;

    public void closeBagNewIcon() => bagPoint.Active = false;

    /// <summary>
    /// Marks only a closed bag, because it is the opening of the bag that clears the mark.
    /// </summary>
    public void MarkBagForBox()
    {
        if (BagWindow.Active)
            return;
        SaveUtil.NoteUnseen(Unseen.Box, isThere: true);
        openBagNewIcon();
    }

    private void WireBag()
    {
        if (SaveUtil.HasUnseen(Unseen.Box))
            openBagNewIcon();
        bag_close_btn.OnClick(bagCloseBtnClick);
        uiBagSortBtn.OnClick(bagSortNow);
        BagTabs.Bind(tab =>
        {
            Audio_Util.Play("ui_click");
            bagTabClick(tab);
        });
        BagCells.Reserve(Registry.Player.Bag.CellsInUse);
        WireSheet();
        WireDismantleAll();
    }
}
