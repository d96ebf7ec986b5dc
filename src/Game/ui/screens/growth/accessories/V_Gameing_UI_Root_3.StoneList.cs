namespace EmberWilds;

// The list of accessories: for a socket, for the merge, or for a star
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The list of accessories: for a socket, for the merge or for a star.</summary>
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

    /// <summary>Takes the chosen accessory for what the list was opened for.</summary>
    public Button stoneBtn;

    public Image stoneRarityBg,
        stoneIcon;
    public Label stoneNameLabel,
        stoneInfoLabel,
        stoneBtnTxt,
        stoneListTipTxt,
        stoneEquipInfoLabel;

    /// <summary>Warns that the accessory's bonus would do nothing in this piece.</summary>
    public Label stoneIdleTxt;

    [Count(5)]
    public SceneObject[] stoneStarArr;
    public List<UI_StoneItem> uiStoneItemJsList = [];
    public SocketAction stone_btn_type;

    private SocketList<UI_StoneItem> _stoneList;

    /// <summary>A piece has two sockets for accessories.</summary>
    private static bool ServesFirstSocket => Registry.StoneSocketToFill == 1;

    private static CollectObj? StoneInSocket =>
        ServesFirstSocket ? Registry.ItemOnCard?.FirstStone : Registry.ItemOnCard?.SecondStone;

    private WindowDoor StoneListDoor =>
        new(stoneListMain, stoneListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <summary>Asked again while it is open, it turns to the socket that is served now.</summary>
    /// <param name="windowType">One of the purposes of <see cref="SocketCell"/>.</param>
    /// <param name="wantedRarity">What a star asks for; no other purpose has one.</param>
    public void openStoneList(int windowType, int wantedRarity = 0)
    {
        Registry.Hud.GemWindows.RockListCloseClick();
        bool isForSocket = windowType == SocketCell.ForSocket;
        if (StoneListDoor.Open())
        {
            stoneListTipTxt.Text = isForSocket ? StoneRules.Tip(Registry.ItemOnCard!.Record.type) : "";
            _stoneList.Show(Sockets.Spare(ItemKind.Stone).Where(IsListed), windowType);
        }
        if (isForSocket && StoneInSocket is { } fitted)
            showStoneInfo(fitted, SocketCell.FittedCard);
        else if (_stoneList.First is { } first)
            first.OnClick();
        else
            closeStoneInfo();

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

    /// <param name="showType">One of the cards of <see cref="SocketCell"/>.</param>
    public void showStoneInfo(CollectObj item, int showType)
    {
        int rarity = item.Record.rarity;
        stone_btn_type = Sockets.ActionOf(showType, StoneInSocket != null);
        ItemSlot.ShowOnCard(stoneRarityBg, stoneIcon, stoneNameLabel, item);
        stoneNameLabel.Text += Util.getStarStrByLv(item.StarsOfAccessory);
        stoneInfoLabel.Text = item.StoneRecord!.desc_more;
        ItemSlot.ShowFirst(stoneStarArr, item.StarsOfAccessory);
        stoneEpicBtn.Active = rarity == Rarity.Pink;

        bool isFitted = stone_btn_type == SocketAction.None,
            goesIn = stone_btn_type is SocketAction.Change or SocketAction.Insert;
        stoneEquipInfoLabel.Text =
            goesIn ? StoneRules.Refusal(Registry.ItemOnCard!.Record.type, item.StoneRecord.type)
            : stone_btn_type == SocketAction.ChooseForMerge ? Merge.Mismatch(stone_level_up_m_list, item) ?? ""
            : "";
        stoneBtn.Usable = stoneEquipInfoLabel.Text == "";
        stoneIdleTxt.Text = Sockets.Warning(stone_btn_type, StatGrowth.RaisedBy(item.StoneRecord.type));
        stoneBtnTxt.Text = Sockets.Caption(stone_btn_type, insert: "安装");
        stoneBtn.Object.Active = !isFitted;
        stoneHasAdd.Active = isFitted;
        _stoneList.ShowCard(isShown: true);
        if (isFitted)
            RowList.ChooseNone(ref Registry.ChosenStone);
        if (isFitted || goesIn)
            MarkStoneSocket();
    }

    public void closeStoneInfo()
    {
        _stoneList.ShowCard(isShown: false);
        RowList.ChooseNone(ref Registry.ChosenStone);
    }

    public void stoneInfoBtnClick(SceneObject? btn)
    {
        if (!V_Gameing_UI_Root.TakesItemKeys || Registry.ChosenStone?.Item is not { } stone)
            return;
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
        if ((Registry.ChosenStone?.Item ?? StoneInSocket) is { } stone)
            Registry.Hud.AccessoryCentre.openStone8Epic(stone);
    }

    /// <summary>Closes the list of accessories.</summary>
    public void stoneListCloseClick(SceneObject? btn = null)
    {
        if (!StoneListDoor.Close(btn))
            return;
        closeStoneInfo();
        _stoneList.Clear();
        Registry.Hud.hideCurStoneChoose();
        Registry.Hud.hideCurStoneChoose_2();
    }

    private static void MarkStoneSocket()
    {
        if (ServesFirstSocket)
            Registry.Hud.MarkFirstStoneSocket();
        else
            Registry.Hud.MarkSecondStoneSocket();
    }

    private void FitStone(CollectObj gear, CollectObj stone)
    {
        if (StoneRules.NeedsWeapon(stone) && gear.Record.type != ItemKind.Weapon)
        {
            Announce.Toast("该配件只能安装在武器上", seconds: 1);
            return;
        }
        var old = StoneInSocket;
        old?.StoneCountInSockets -= 1;
        if (ServesFirstSocket)
            gear.PutIntoFirstSocket(stone);
        else
            gear.PutIntoSecondSocket(stone);
        gear.Recompute();
        Announce.Toast(old == null ? "安装成功" : "更换成功", seconds: 1);

        closeStoneInfo();
        foreach (var stack in new[] { old, stone }.OfType<CollectObj>())
        {
            _stoneList.Recount(stack);
            Sockets.RecountInBag(stack, comesFirst: true);
        }
        Sockets.ShowChanged(gear);
        Cheer.Flash(Registry.Hud.itemCard.stones[Registry.StoneSocketToFill - 1].icon);
    }

    private void ChooseStoneForMerge(CollectObj stone)
    {
        if (!Merge.Admits(stone_level_up_m_list, stone))
            return;
        stone_level_up_m_list.Add(stone);
        fillStoneLevelUpM();
        updateOverStone();
        stoneListCloseClick();
    }

    private void ChooseStoneForStar(CollectObj stone)
    {
        var stars = Registry.Hud.AccessoryCentre;
        int need = Consts.const_stone_break_need_stone_count_arr[Registry.ItemInWork!.StarsOfAccessory];
        StoneRules.ChooseForStar(Registry.StoneStarMaterials, stone, need, stars.cur_click_idx);
        stars.update_m_for_Stone_break();
        stoneListCloseClick();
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
