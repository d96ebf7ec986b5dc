namespace EmberWilds;

/// <summary>Supplies for gold or coins. Each kind has its key in the windows that need what it holds, and a ladder of twelve packs a day.</summary>
public sealed partial class V_Pack_Sell_UI : SupplyWindow
{
    /// <summary>So many packs of each kind are sold a day.</summary>
    public const int PacksADay = 12;

    private const float NextPackSeconds = 0.5f;

    public SceneObject pack_sell_main;
    public Label time_txt;

    /// <summary>How many of today's packs were bought.</summary>
    public Label ladder_txt;

    public Puppet supplier;

    /// <summary>The wall behind the supplier, and the rays.</summary>
    [Count(2)]
    public Image[] supplier_light;

    /// <summary>The kind on show.</summary>
    public int curType;

    /// <summary>How many of it were bought today.</summary>
    public int curCount;
    public GDEPackSellRootData packSellRoot;

    private WindowDoor PackDoor => new(pack_sell_main, pack_sell_btn_close_click, Door.OpensOverAnother);

    /// <inheritdoc cref="openPackSellMain"/>
    public void btn_for_type_click(int pack) => openPackSellMain(pack);

    /// <summary>Opens the next of today's packs of a kind.</summary>
    /// <param name="pack">The kind: <see cref="ShelterPacks"/> or another.</param>
    public void openPackSellMain(int pack)
    {
        (curType, curCount) = (pack, SaveUtil.loadPackSellCount(pack));
        if (curCount >= PacksADay)
            return;
        packSellRoot = GdeRootUtil.Needed<GDEPackSellRootData>($"pack_sell_{pack}_{curCount + 1}");
        ShowPack(packSellRoot);
        ShowCount();
        ShowSupplier(Supplier.Of(pack));
        time_txt.Text = $"每日{ClacUtil.getResetTimeStr()}重置";
        if (PackDoor.Open())
            Util.PopUp(bg);
    }

    public void buyBtnClick(SceneObject? btn = null)
    {
        int type = curType;
        bool isBought = TakePack(
            "每日补给" + packSellRoot.name + packSellRoot.Key,
            $"补给礼包{type}",
            () => SaveUtil.savePackSellCount(type, SaveUtil.loadPackSellCount(type) + 1),
            goesToFrontOfBag: type is KitPacks or MechPacks or ToolPacks or GearPacks
        );
        if (!isBought)
            return;
        curCount = SaveUtil.loadPackSellCount(type); // a new day may have begun
        ShowCount();
        // The marks "new" on all keys of packs
        hideNew();
        if (curCount >= PacksADay)
            ShowKeysToIt(type); // the last one is bought: this hides them
        else
            ShowNext(pack_sell_main, NextPackSeconds, () => openPackSellMain(type));
        RefreshPanelBehind();
    }

    public void pack_sell_btn_close_click(SceneObject? btn)
    {
        if (!PackDoor.Close(btn))
            return;
        if (Registry.Hud.MechPartWindows.break_main.Active)
            Registry.Hud.MechPartWindows.updateBreakOver();
        else if (Registry.Hud.WingWindows.break_main.Active)
            Registry.Hud.WingWindows.updateBreakOver();
    }

    protected override void Awake()
    {
        WirePack(buyBtnClick, pack_sell_btn_close_click);
        WireKeys();
    }

    private void ShowSupplier(Supplier who)
    {
        supplier.Kind = who.Figure;
        foreach (var lit in supplier_light)
            lit.Tint = who.Light;
    }

    private void ShowCount() => ladder_txt.Text = $"今日 {curCount}/{PacksADay}";

    /// <summary>The window that asked for the pack counts its materials anew.</summary>
    private void RefreshPanelBehind()
    {
        var pets = Registry.Hud.PetCentre;
        switch (curType)
        {
            case FoodPacks when pets.Pet_grow_up_main.Active:
                pets.updateGrowMCount();
                break;
            case SciencePacks
                when Registry.ChosenScience is { } science && Registry.ShelterWindows.scienceMain.Active:
                Registry.ShelterWindows.showScienceInfo(science);
                break;
            case PetBreakPacks when pets.Pet_break_main.Active:
                pets.updateBreakOver();
                break;
            case GearPacks when Registry.Hud.GearUpgradeWindows.eq_break_main.Active:
                Registry.Hud.GearUpgradeWindows.updateBreakOver();
                break;
            case FollowerPacks:
                Registry.Hud.FollowerBreakWindow.updateBreakOver();
                break;
        }
    }
}
