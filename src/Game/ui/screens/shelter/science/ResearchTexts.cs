using static EmberWilds.LangUtil;

namespace EmberWilds;

/// <summary>What the card of a science says.</summary>
public static class ResearchTexts
{
    private const int LevelsOfRarity = 3;

    private static readonly Colour Red = new(1, 0.36078432f, 0.36078432f, 1),
        Green = new(0.14509805f, 0.69803923f, 0.21568628f, 1),
        Cyan = new(0.4627451f, 0.9764706f, 1, 1);

    /// <summary>The name climbs through the colours of the rarities.</summary>
    public static int RarityAt(int level) => Math.Min(level / LevelsOfRarity + 1, Rarity.Red);

    public static (string Text, Colour Colour) Tip(ResearchState state, ScienceObj science) =>
        state switch
        {
            ResearchState.Running => (getStr("该科技正在研发中"), Cyan),
            ResearchState.Locked => (
                getStr("请先将上一层科技升到{0}级后\n可继续研发升级", $"{ResearchRules.OpeningLevel}"),
                Red
            ),
            ResearchState.Complete => (getStr("已满级"), Green),
            ResearchState.ShelterTooLow => (
                getStr("请先将避难所提升到{0}级后\n可继续研发升级", $"{ResearchRules.ShelterLevelFor(science)}"),
                Red
            ),
            _ => ("", Colour.White),
        };

    /// <summary>What the science does now, and at its next level.</summary>
    public static (string Now, string Next) Effect(GDEScienceRootData record, int level)
    {
        if (EffectName(record.type) is not { } name)
            return ("", "");
        string now = getStr(name) + " " + Rate(level);
        if (level >= record.max_level)
            return (now, "");
        return record.type switch
        {
            9 => (now, getStr("下一级降低{0}", Rate(level + 1))),
            >= 13 and <= 16 => (now, getStr("下一级减少{0}", Rate(level + 1))),
            _ => (now, getStr("下一级提升{0}", " " + Rate(level + 1))),
        };

        string Rate(int at) => ClacUtil.valToRateTxt(record.value1 * at, 1);
    }

    private static string? EffectName(int type) =>
        type switch
        {
            1 => "攻击提升",
            2 => "生命提升",
            3 => "防御提升",
            4 => "暴击伤害提升",
            5 => "命中率提升",
            6 => "暴击率提升",
            7 => "闪避率提升",
            8 => "移动速度提升",
            9 => "降低持续性伤害",
            10 => "提升治疗效果",
            11 => "对精英怪伤害提升",
            12 => "对BOSS伤害提升",
            13 => "减少科研花费时间",
            14 => "减少科研资源消耗",
            15 => "减少避难所升级时间",
            16 => "减少避难所升级消耗",
            19 => "提升食物、水掉落几率",
            20 => "提升药品掉落几率",
            21 => "提升材料掉落几率",
            22 => "提升装备掉落几率",
            23 => "提升武器掉落几率",
            24 => "提升紫色及以上品质掉落几率",
            31 => "对动物型敌人伤害提升",
            32 => "对人型敌人伤害提升",
            _ => null,
        };
}
