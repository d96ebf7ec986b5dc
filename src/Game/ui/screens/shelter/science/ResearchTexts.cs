/*
 * Words the card of a science: the rarity for its name, the tip that says why research can't
 * begin, and the effect now and at the next level. The methods keep no state and work from the
 * science or its record. The state comes from ResearchRules.StateOf, which has already picked the
 * first reason that applies, so Tip words just that one.
 */
namespace EmberWilds;

/// <summary>The texts on the card of a science.</summary>
public static class ResearchTexts
{
    /// <summary>
    /// Levels 0 to 2 give rarity 1, levels 3 to 5 give rarity 2, and so on until Rarity.Red caps
    /// it.
    /// </summary>
    private const int LevelsOfRarity = 3;

    private static readonly Colour Red = new(1, 0.36078432f, 0.36078432f),
        Green = new(0.14509805f, 0.69803923f, 0.21568628f),
        Cyan = new(0.4627451f, 0.9764706f, 1);

    /// <summary>Returns the rarity whose colour the science's name has.</summary>
    public static int RarityAt(int level) => Math.Min(level / LevelsOfRarity + 1, Rarity.Red);

    /// <summary>
    /// The levels in the texts come from ResearchRules, so they match the rules that block the
    /// research. For a science with a must_city_level of 3 that stands at level 2, the shelter must
    /// reach 5. Ready has no tip and takes the last case.
    /// </summary>
    public static (string Text, Colour Colour) Tip(ResearchState state, ScienceObj science) =>
        state switch
        {
            ResearchState.Running => (LangUtil.getStr("该科技正在研发中"), Cyan),
            ResearchState.Locked => (
                LangUtil.getStr(
                    "请先将上一层科技升到{0}级后\n可继续研发升级",
                    $"{ResearchRules.OpeningLevel}"
                ),
                Red
            ),
            ResearchState.Complete => (LangUtil.getStr("已满级"), Green),
            ResearchState.ShelterTooLow => (
                LangUtil.getStr(
                    "请先将避难所提升到{0}级后\n可继续研发升级",
                    $"{ResearchRules.ShelterLevelFor(science)}"
                ),
                Red
            ),
            _ => ("", Colour.White),
        };

    /// <summary>
    /// Returns two empty texts for a kind without a name, and an empty Next at the highest level.
    /// </summary>
    public static (string Now, string Next) Effect(GDEScienceRootData record, int level)
    {
        if (EffectName(record.type) is not { } name)
            return ("", "");
        string now = LangUtil.getStr(name) + " " + Rate(level);
        if (level >= record.max_level)
            return (now, "");
        // The wording follows the kind: one lowers, some save, the rest raise. The middle case is
        // a range of numbers, so a new kind numbered between ResearchTime and ShelterCost would
        // get its words, too.
        return record.type switch
        {
            ScienceKind.LessDamageOverTime => (now, LangUtil.getStr("下一级降低{0}", Rate(level + 1))),
            >= ScienceKind.ResearchTime and <= ScienceKind.ShelterCost => (
                now,
                LangUtil.getStr("下一级减少{0}", Rate(level + 1))
            ),
            _ => (now, LangUtil.getStr("下一级提升{0}", " " + Rate(level + 1))),
        };

        // The effect grows evenly with the level: a value1 of 0.02 makes 0.06 at level 3 and 0.08
        // at level 4.
        string Rate(int at) => ClacUtil.PercentOf(record.value1 * at);
    }

    /// <summary>
    /// A kind missing here returns null, and Effect then shows nothing for its sciences, so a new
    /// kind needs an entry.
    /// </summary>
    private static string? EffectName(int scienceKind) =>
        scienceKind switch
        {
            ScienceKind.Attack => "攻击提升",
            ScienceKind.Health => "生命提升",
            ScienceKind.Defence => "防御提升",
            ScienceKind.CriticalDamage => "暴击伤害提升",
            ScienceKind.Hit => "命中率提升",
            ScienceKind.Critical => "暴击率提升",
            ScienceKind.Dodge => "闪避率提升",
            ScienceKind.MoveSpeed => "移动速度提升",
            ScienceKind.LessDamageOverTime => "降低持续性伤害",
            ScienceKind.Healing => "提升治疗效果",
            ScienceKind.AgainstLittleBosses => "对精英怪伤害提升",
            ScienceKind.AgainstBigBosses => "对首领伤害提升",
            ScienceKind.ResearchTime => "减少科研花费时间",
            ScienceKind.ResearchCost => "减少科研资源消耗",
            ScienceKind.ShelterTime => "减少避难所升级时间",
            ScienceKind.ShelterCost => "减少避难所升级消耗",
            ScienceKind.FoodAndWaterDrops => "提升食物、水掉落几率",
            ScienceKind.MedicineDrops => "提升药品掉落几率",
            ScienceKind.MaterialDrops => "提升材料掉落几率",
            ScienceKind.GearDrops => "提升装备掉落几率",
            ScienceKind.WeaponDrops => "提升武器掉落几率",
            ScienceKind.RareDrops => "提升紫色及以上品质掉落几率",
            ScienceKind.AgainstAnimals => "对动物型敌人伤害提升",
            ScienceKind.AgainstHumans => "对人型敌人伤害提升",
            _ => null,
        };
}
