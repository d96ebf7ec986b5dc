namespace EmberWilds;

/// <summary>The three kits that are worn; the first gives the kit skill.</summary>
public partial class KitService : ToolSlots
{
    public CollectObj?[] kitArr => Slots;

    /// <summary>By slot.</summary>
    public CollectObj?[] Fitted => kitArr;

    /// <summary>The kit whose skill has a key.</summary>
    public CollectObj? WithSkill => Slots[0];

    public KitService(string[] savedKeys)
        : base(ItemKind.Kit, count: 3, savedKeys) => updateKitP();

    protected override string SaveKey => "cur_kit_eq_key";
    public override string ClashText => "不能同时使用两个类型相同的套件";

    protected override void Mark(CollectObj tool, bool isWorn) => tool.IsKitFitted = isWorn;

    protected override void Refresh(int slot)
    {
        if (slot == 0)
            initView();
        updateKitP();
        ShowRescueFog();
    }

    /// <summary>Puts a kit into its slot.</summary>
    public bool changeOneKit(CollectObj item, int slot, UI_BagItem? cell = null) => Wear(item, slot, cell);

    /// <summary>Takes a kit off.</summary>
    public void unUseKit(CollectObj item) => TakeOff(item, news: "套件已卸下");

    /// <summary>In the rescue mode the line of the field event tells how far a kit protects.</summary>
    private static void ShowRescueFog()
    {
        int fogKind = Registry.RescueFogKind;
        if (Registry.IsInRescue && fogKind != 0)
            Announce.To(() => Registry.Hud?.ShowRescueFog(fogKind));
    }

    /// <summary>Shows anew the key of the first kit, whose skill it is.</summary>
    public void initView() => Announce.To(() => Registry.Hud?.updateKitSkillShow());

    /// <summary>The kit of a <see cref="KitKind"/> that he wears; null when he doesn't.</summary>
    public CollectObj? getKitBySubType(int subType) => Array.Find(Fitted, k => k?.Record.subType == subType);

    /// <summary>Does nothing by itself: scripts hook in here.</summary>
    public void updateKitP() { }
}
