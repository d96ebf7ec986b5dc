/*
 * Fits the slots of ToolSlots to kits by supplying their save key, texts, worn mark and refresh
 * step. Changes go through Wear and TakeOff of the base class, while the HUD is told here about
 * the skill and the rescue's fog.
 */
namespace EmberWilds;

/// <summary>The three kits that the player wears. The first one gives him its skill.</summary>
public partial class KitService : ToolSlots
{
    public CollectObj?[] kitArr => Slots;

    public CollectObj?[] Fitted => kitArr;

    public CollectObj? WithSkill => Slots[0];

    public KitService(string[] savedKeys)
        : base(ItemKind.Kit, count: 3, savedKeys) => updateKitP();

    protected override string SaveKey => "cur_kit_eq_key";
    public override string ClashText => "不能同时使用两个类型相同的套件";

    protected override void Mark(CollectObj tool, bool isWorn) => tool.IsKitFitted = isWorn;

    protected override void Refresh(int slot)
    {
        // Only slot 0 gives a skill, so changes in slots 1 and 2 leave the HUD's skill alone.
        if (slot == 0)
            initView();
        updateKitP();
        ShowRescueFog();
    }

    public bool changeOneKit(CollectObj item, int slot, UI_BagItem? cell = null) => Wear(item, slot, cell);

    public void unUseKit(CollectObj item) => TakeOff(item, news: "套件已卸下");

    /// <summary>Shows the line about the rescue's fog again.</summary>
    private static void ShowRescueFog()
    {
        int fogKind = Registry.RescueFogKind;
        // A fog kind of 0 means that there is no line to show.
        if (Registry.IsInRescue && fogKind != 0)
            Announce.To(() => Registry.Hud?.ShowRescueFog(fogKind));
    }

    public void initView() => Announce.To(() => Registry.Hud?.updateKitSkillShow());

    /// <summary>
    /// Empty slots never match; the lowest matching slot wins, and null means that no such kit is
    /// worn.
    /// </summary>
    public CollectObj? getKitBySubType(int subType) => Array.Find(Fitted, k => k?.Record.subType == subType);

    /// <summary>Does nothing.</summary>
    public void updateKitP() { }
}
