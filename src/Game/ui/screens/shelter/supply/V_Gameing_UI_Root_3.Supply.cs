namespace EmberWilds;

// The canteen and the clinic take what the shelter needs for its next level
public partial class V_Gameing_UI_Root_3
{
    /// <summary>It was opened from the level-up, which has sent the head-up display away already.</summary>
    public bool isSupplyAlertWin;
    public List<UI_SupplyItem> uiSupplyItemJsList = [];

    public SceneObject uiSupplyMain,
        supplyItemPb,
        supply_close_btn,
        supplyBanner1,
        supplyBanner3,
        supplyNothing;

    /// <summary>Under the few rows of materials and ammunition; the long lists have empty places there.</summary>
    public SceneObject supplyStore,
        supplyPlaces;

    /// <summary>The needs of the shown tab take the lowest of them; those above stay empty.</summary>
    [Count(3)]
    public SupplyBoard[] supplyBoards;

    /// <summary>In the order of <see cref="SupplyTab"/>.</summary>
    [Count(4)]
    public SceneObject[] SUPPLY_TAB_ARR;

    [Count(4)]
    public SceneObject[] SUPPLY_TAB_CHOOSE_ARR;

    /// <summary>One for each tab; those of the second tab of each group are used.</summary>
    [Count(4)]
    public SceneObject[] SUPPLY_TAB_Guide_Shine;

    [Count(SupplyGroup.MostNeeds)]
    public SupplyBar[] supplyProcessArr;
    public Grid supplyGrid;
    public Label supplyTitleLable,
        supplyInfoDesc;

    private WindowDoor SupplyDoor =>
        new(
            uiSupplyMain,
            supplyCloseBtnClick,
            isSupplyAlertWin
                ? Door.ClosesOnBackKey
                : Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );
    private TabBar SupplyTabs => new(SUPPLY_TAB_ARR, SUPPLY_TAB_CHOOSE_ARR) { List = supplyGrid };
    private RowList<UI_SupplyItem> SupplyRows =>
        field ??= new(supplyItemPb, supplyGrid, uiSupplyItemJsList) { Empty = supplyNothing };

    /// <summary>Wires the keys and tabs of the window for supplies, and fills its list.</summary>
    public void initSupply()
    {
        supply_close_btn.OnClick(supplyCloseBtnClick);
        SupplyTabs.Bind(tab =>
        {
            Audio_Util.Play("ui_click");
            supplyTabClick(tab);
            if (tab is SupplyTab.Materials or SupplyTab.Ammunition)
                HintSupplyTabs(isHinted: false);
        });
        refreshSupplyList();
    }

    /// <summary>Lists what can be handed in for the shelter's next level.</summary>
    public void refreshSupplyList()
    {
        var waterFirst = SupplyNeed.Current.OrderByDescending(need => need.Keys == Consts.supplyWaterDict);
        SupplyRows.Fill(
            waterFirst.SelectMany(need => need.Keys, (need, key) => (Key: key, need.Tab)),
            (row, item) => row.init(item.Key, item.Tab)
        );
    }

    /// <param name="groupType">A <see cref="SupplyGroup"/>.</param>
    public void openSupply(int groupType, bool isOverWindow)
    {
        if (SupplyDoor.IsOpen)
        {
            supplyCloseBtnClick();
            return;
        }
        isSupplyAlertWin = isOverWindow;
        if (!SupplyDoor.Open())
            return;
        uiSupplyMain.Get<Panel>().VeilDarkness = WindowLayer.Veil(isOverWindow);
        bool isCanteen = groupType == SupplyGroup.FoodAndAmmunition;
        (supplyBanner1.Active, supplyBanner3.Active) = (isCanteen, !isCanteen);
        supplyTitleLable.Text = LangUtil.getStr(isCanteen ? "食物、弹药补给" : "药品、材料补给");
        supplyInfoDesc.Text = LangUtil.getStr(
            isCanteen
                ? "避难所食物短缺，很多人都在挨饿，需要尽快搜寻食物饮用水提供给大家，同时也需要大量弹药防御虎视眈眈的怪物。"
                : "伤员在不断增多，而药品很短缺，需要搜寻尽量多的药物，同时也需要各种有价值的材料维护升级避难所。"
        );
        for (int tab = SupplyTab.Food; tab <= SupplyTab.Ammunition; tab++)
            SupplyTabs.Offer(tab, SupplyTab.GroupOf(tab) == groupType);
        HintSupplyTabs(ShelterUpgrade.IsGuided);
        supplyTabClick(isCanteen ? SupplyTab.Food : SupplyTab.Medicine);
    }

    public void supplyCloseBtnClick(SceneObject? btn = null)
    {
        if (SupplyDoor.Close(btn) && baseCityLevelUpMain.Active)
            updateBaseCityLevelUpView();
    }

    /// <param name="tab">A <see cref="SupplyTab"/>.</param>
    public void supplyTabClick(int tab)
    {
        SupplyTabs.Show(tab);
        SupplyRows.Filter(row => row.supplyType == tab);
        supplyStore.Active =
            tab is SupplyTab.Materials or SupplyTab.Ammunition
            && SupplyNeed.Current.Exists(need => need.Tab == tab);
        supplyPlaces.Active = !supplyStore.Active;
        SupplyBoard.Show(supplyBoards, tab);
        updateSupplyInfoPro(SupplyTab.GroupOf(tab));
    }

    public void updateSupplyInfoPro(int groupType)
    {
        SupplyBar.Show(supplyProcessArr, groupType);
        foreach (var row in uiSupplyItemJsList.Where(row => row.Object.Active))
            row.updateInfo();
    }

    /// <summary>The item flies from its row into the bar that it has filled.</summary>
    public void ShowHandIn(SupplyNeed need, Image item)
    {
        updateSupplyInfoPro(need.Group);
        SupplyBoard.Show(supplyBoards, need.Tab);
        Cheer.Absorb([item], supplyProcessArr[need.Slot].icon);
    }

    private void HintSupplyTabs(bool isHinted)
    {
        SUPPLY_TAB_Guide_Shine[SupplyTab.Materials - 1].Active = isHinted;
        SUPPLY_TAB_Guide_Shine[SupplyTab.Ammunition - 1].Active = isHinted;
    }
}
