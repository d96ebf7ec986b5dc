/*
 * Supplies what the shared Gadgets rules need to know about body tools: which items count, their
 * level caps, the price of a break and the experience each rarity gives. It also writes the texts
 * that describe a tool at its present level, at another level or after a break. Callers use the
 * single instance Rules for the overrides, while the text methods are static.
 */
namespace EmberWilds;

/// <summary>The rules that hold for body tools but not for kits.</summary>
public sealed class BodyTools : Gadgets
{
    public static readonly BodyTools Rules = new();

    public override string Noun => "装置";
    protected override int Kind => ItemKind.BodyTool;
    protected override int MaterialKind => ItemKind.BodyToolMaterial;
    public override IReadOnlyList<int> Caps => Consts.BodyToolLevelCaps;
    public override IReadOnlyList<int> Copies => Consts.BodyToolBreakCopies;

    /// <summary>
    /// The item must be a body tool, since the record is taken to be present.
    /// </summary>
    public override GDEBodyToolRootData LevelOf(CollectObj gadget) => gadget.BodyToolRecord!;

    public override int ExpOf(CollectObj gadget) => gadget.BodyToolExperience;

    public override int StepOf(CollectObj gadget) => gadget.body_tool_step;

    public override bool IsFitted(CollectObj gadget) => gadget.IsBodyToolFitted;

    /// <summary>
    /// The highest level by rarity. Red falls under the default of 100, as does any rarity not
    /// named.
    /// </summary>
    public override int HighestLevel(int rarity) =>
        rarity switch
        {
            Rarity.Purple => 30,
            Rarity.Gold => 45,
            Rarity.Orange => 60,
            _ => 100,
        };

    /// <summary>
    /// The experience a fed item yields by rarity; a rarity not listed yields 0.
    /// </summary>
    protected override int ExperienceGiven(int rarity) =>
        rarity switch
        {
            Rarity.Purple => 100,
            Rarity.Gold => 200,
            Rarity.Orange => 400,
            Rarity.Red => 600,
            _ => 0,
        };

    /// <summary>
    /// Red things are kept back wherever they are. In the store room a purple tool is kept back
    /// too, but a purple material is not.
    /// </summary>
    protected override bool IsKeptBack(CollectObj thing) =>
        thing.Record.rarity == Rarity.Red || (thing.isInStoreRoom && !IsMaterial(thing));

    public static string[] Lines(CollectObj tool) => Lines(tool, damageDecimals: 2);

    public static string[] LinesAt(CollectObj tool, GDEBodyToolRootData level)
    {
        // A throwaway tool of the same key is set to the wanted level, so that its stats can be
        // read without touching the player's tool.
        var then = new CollectObj(tool.Key, 1);
        then.GainToolExperience(exp: 0, level);
        return Lines(then, damageDecimals: tool.Record.subType == BodyToolKind.Saw ? 1 : 2);
    }

    /// <summary>
    /// A break adds to another stat than the third line of Lines shows: a saw gains health here but
    /// lists attack there, and a floor fire gains attack here but lists defence there.
    /// </summary>
    public static string BreakBonus(CollectObj tool, int step) =>
        tool.BodyToolRecord!.type switch
        {
            BodyToolKind.Saw => $"生命: +{ClacUtil.getBodyToolHpByBreak(step, tool.Record.rarity)}",
            BodyToolKind.FloorFire => $"攻击: +{ClacUtil.getBodyToolAtkByBreak(step, tool.Record.rarity)}",
            _ => $"防御: +{ClacUtil.getBodyToolDefByBreak(step, tool.Record.rarity)}",
        };

    private static string[] Lines(CollectObj tool, int damageDecimals)
    {
        var level = tool.BodyToolRecord!;
        // The subtype picks both texts and the decimals of the ward's first percentage; its second
        // is always whole.
        var (skill, ward, wardDecimals) = tool.Record.subType switch
        {
            BodyToolKind.Saw => ("电锯伤害{0}%，持续{1}秒", "总部+{0}%抗暴，-{1}%暴伤", 0),
            BodyToolKind.FloorFire => ("火焰伤害{0}%，持续{1}秒", "对总部敌人+{0}%命中率", 1),
            BodyToolKind.Turret => ("炮塔伤害{0}%，持续{1}秒", "总部+{0}%腐烂伤害抗性", 0),
            _ => ("陷阱伤害{0}%，持续{1}秒", "总部+{0}%混乱抗性", 1),
        };
        return
        [
            LangUtil.getStr(
                skill,
                Percent(level.value1, damageDecimals),
                ClacUtil.Rounded(level.value1_ps, decimals: 2)
            ),
            LangUtil.getStr(ward, Percent(level.value2, wardDecimals), Percent(level.value2_ps, decimals: 0)),
            level.type switch
            {
                BodyToolKind.Saw => $"攻击+{tool.Attack}",
                BodyToolKind.FloorFire => $"防御+{tool.Defence}",
                _ => $"生命+{tool.Health}",
            },
        ];
    }

    /// <summary>
    /// Shares are stored as fractions: 0.125 becomes 12.5 before rounding.
    /// </summary>
    private static string Percent(float share, int decimals) => ClacUtil.Rounded(share * 100, decimals);
}
