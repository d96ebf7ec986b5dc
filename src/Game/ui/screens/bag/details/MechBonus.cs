using System.Globalization;

namespace EmberWilds;

/// <summary>The bonus that the mech gets when all its parts have reached a level.</summary>
/// <param name="Kind">One of <see cref="MechLevelKind"/>.</param>
public readonly record struct MechBonus(int Kind, int Level, string Gain, bool IsActive)
{
    public string Condition => LangUtil.getStr("（每件机甲都达到{0}级激活）", $"{Level}");

    /// <param name="lowestLevel">The lowest level among the mech's six parts.</param>
    public static IEnumerable<MechBonus> OfLevels(int lowestLevel)
    {
        for (int n = 1; n <= JiJiaListObj.LevelBonuses; n++)
        {
            var bonus = GdeRootUtil.Needed<GDEJiJiaRootData>($"ji_jia_enhance_epic_{n}");
            int level = n * JiJiaListObj.LevelsPerBonus;
            bool isShare = bonus.type is MechLevelKind.BlowDamage or MechLevelKind.BulletDamage;
            string value = isShare
                ? SheetRules.Rate(bonus.value1_float)
                : bonus.value1_float.ToString(CultureInfo.InvariantCulture);
            yield return new(
                bonus.type,
                level,
                LangUtil.getStr(bonus.desc, value),
                IsActive: lowestLevel >= level
            );
        }
    }
}
