/*
 * Runs the list of spare accessories, which serves sockets, merges and stars alike. openStoneList
 * fills it for one purpose and shows a first card; a chosen cell stands in Registry.ChosenStone,
 * and stoneInfoBtnClick hands it to the method that fits stone_btn_type. WireStoneList must run
 * first, because it makes the _stoneList that opening, closing and the card all use.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject stoneListMain;

    public SceneObject stoneListCloseBtn,
        stoneItemPb,
        uiStoneNullTxt,
        stoneRoom,
        stoneCard,
        stoneListHint,
        stoneHasAdd,
        stoneEpicBtn;

    public Widget stoneListMainTween;
    public Grid stoneGrid;

    public List<UI_StoneItem> uiStoneItemJsList = [];

    private SocketList<UI_StoneItem> _stoneList;

    /// <summary>
    /// Null when no item is on the card or when the socket is empty.
    /// </summary>
    private static CollectObj? StoneInSocket =>
        ServesFirstSocket ? Registry.ItemOnCard?.FirstStone : Registry.ItemOnCard?.SecondStone;

    private WindowDoor StoneListDoor =>
        new(stoneListMain, stoneListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <summary>
    /// Opens the list of accessories. If it is open already, it now serves the socket that was tapped last.
    /// </summary>
    /// <param name="windowType">What the list is for, such as <see cref="SocketCell.ForMerge"/>.</param>
    /// <param name="wantedRarity">
    /// The rarity of the accessories that pay for the next star; no other purpose needs one.
    /// </param>
    public void openStoneList(int windowType, int wantedRarity = 0)
    {
        Registry.Hud.GemWindows.RockListCloseClick();
        bool isForSocket = windowType == SocketCell.ForSocket;
        // Only a list that has just opened is filled. If it was open already, the rows stay, and
        // just the card below is chosen again for the socket that was tapped.
        if (StoneListDoor.Open())
        {
            stoneListTipTxt.Text = isForSocket ? StoneRules.Tip(Registry.ItemOnCard!.Record.type) : "";
            _stoneList.Show(Sockets.Spare(ItemKind.Stone).Where(IsListed), windowType);
        }
        // A filled socket shows its own accessory first. Otherwise the first cell is clicked as if
        // by the player, and with no cells the card is hidden.
        if (isForSocket && StoneInSocket is { } fitted)
            showStoneInfo(fitted, SocketCell.FittedCard);
        else if (_stoneList.First is { } first)
            first.OnClick();
        else
            closeStoneInfo();

        // Merges leave out pink accessories and stacks already on the bench. Stars take only the
        // wanted rarity and leave out stacks that already serve a merge or a star. A socket lists
        // every spare one.
        bool IsListed(CollectObj stone) =>
            windowType switch
            {
                SocketCell.ForMerge => stone.Record.rarity != Rarity.Pink
                    && !stone_level_up_m_list.Contains(stone),
                SocketCell.ForStars => stone.Record.rarity == wantedRarity
                    && !stone_level_up_m_list.Contains(stone)
                    && !Registry.StoneStarMaterials.Contains(stone),
                _ => true,
            };
    }

    /// <summary>
    /// Hides the card and drops the choice together, so that the button can't act on an accessory
    /// that is no longer shown.
    /// </summary>
    public void closeStoneInfo()
    {
        _stoneList.ShowCard(isShown: false);
        RowList.ChooseNone(ref Registry.ChosenStone);
    }

    public void stoneInfoBtnClick(SceneObject? btn)
    {
        if (!V_Gameing_UI_Root.TakesItemKeys || Registry.ChosenStone?.Item is not { } stone)
            return;
        // SocketAction.None has no case, so a fitted accessory's card does nothing here.
        switch (stone_btn_type)
        {
            case SocketAction.ChooseForMerge:
                ChooseStoneForMerge(stone);
                break;
            case SocketAction.ChooseForStars:
                ChooseStoneForStar(stone);
                break;
            case SocketAction.Change or SocketAction.Insert:
                FitStone(Registry.ItemOnCard!, stone);
                break;
        }
    }

    public void stoneEpicBtnClick(SceneObject? btn)
    {
        // The chosen cell goes before the fitted accessory; with neither, nothing opens.
        if ((Registry.ChosenStone?.Item ?? StoneInSocket) is { } stone)
            Registry.Hud.AccessoryCentre.openStone8Epic(stone);
    }

    public void stoneListCloseClick(SceneObject? btn = null)
    {
        // The card, rows and socket marks are reset only if the door did close. Other windows call
        // this without checking whether the list is open.
        if (!StoneListDoor.Close(btn))
            return;
        closeStoneInfo();
        _stoneList.Clear();
        Registry.Hud.hideCurStoneChoose();
        Registry.Hud.hideCurStoneChoose_2();
    }

    private void WireStoneList()
    {
        _stoneList = new(
            stoneListMainTween,
            new(stoneItemPb, stoneGrid, uiStoneItemJsList)
            {
                Empty = uiStoneNullTxt,
                Filler = stoneRoom,
                MostRowsAboveFiller = SocketCell.MostCellsAboveFiller,
            },
            stoneCard,
            stoneListHint
        );
        stoneBtn.OnClick(stoneInfoBtnClick);
        stoneListCloseBtn.OnClick(stoneListCloseClick);
        stoneEpicBtn.OnClick(stoneEpicBtnClick);
    }
}
