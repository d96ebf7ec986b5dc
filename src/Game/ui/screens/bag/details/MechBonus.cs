using System.Globalization;

namespace EmberWilds;

/// <summary>What the mech gains when its parts match, or have all reached a level.</summary>
/// <param name="Mark">What it takes, in short.</param>
/// <param name="MarkRarity">The colour of the mark.</param>
public readonly record struct MechBonus(string Mark, int MarkRarity, string Text, bool IsActive)
{
    private static string Active => LangUtil.getStr("（已激活）");

    public static IEnumerable<MechBonus> OfSets(JiJiaListObj mech)
    {
        for (int n = 1; n <= JiJiaListObj.Sets; n++)
        {
            var set = GdeRootUtil.Needed<GDEJiJiaRootData>($"jijia_group_{n}");
            int rarity = (int)set.value1_ps,
                worn = rarity == 0 ? mech.curEquipCount : mech.getCurEqJiJiaCountForRarity(rarity);
            string need = LangUtil.getStr(set.desc2, $"{set.level}"),
                gain = LangUtil.getStr(set.desc, SheetRules.Rate(set.value1_float));
            bool isActive = worn >= set.level;
            string mark = $"{Math.Min(worn, set.level)}/{set.level}";
            yield return new(
                mark,
                Math.Max(rarity, Rarity.White),
                $"{need}: {gain}{(isActive ? Active : "")}",
                isActive
            );
        }
    }

    /// <param name="lowestLevel">Of the six parts.</param>
    public static IEnumerable<MechBonus> OfLevels(int lowestLevel)
    {
        for (int n = 1; n <= JiJiaListObj.LevelBonuses; n++)
        {
            var bonus = GdeRootUtil.Needed<GDEJiJiaRootData>($"ji_jia_enhance_epic_{n}");
            int level = n * JiJiaListObj.LevelsPerBonus;
            bool isShare = bonus.type is MechLevelKind.NormalDamage or MechLevelKind.BarrageDamage;
            string value = isShare
                ? SheetRules.Rate(bonus.value1_float)
                : bonus.value1_float.ToString(CultureInfo.InvariantCulture);
            bool isActive = lowestLevel >= level;
            string state = isActive ? Active : LangUtil.getStr("（每件机甲都达到{0}级激活）", $"{level}");
            yield return new(
                ItemSlot.Level(level),
                Rarity.Gold,
                $"{LangUtil.getStr(bonus.desc, value)} {state}",
                isActive
            );
        }
    }
}
