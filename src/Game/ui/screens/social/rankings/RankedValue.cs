/*
 * Turns the bare number by which a ranking sorts into a labelled text and a colour, both chosen by
 * the type of the ranking. A type without an arm of its own gets an empty text and white, so a new
 * ranking shows no value until it is added to Text. In the chapter rankings the number is a
 * difficulty, which decides both the wording and the colour.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The words for the value by which each ranking sorts.</summary>
public static class RankedValue
{
    private static readonly Colour Yellow = Colour.FromBytes(255, 231, 41);

    /// <param name="chapter">The chapter. Only the rankings of chapters use it; their <paramref name="value"/> is the difficulty.</param>
    public static string Text(int rankType, int value, int chapter) =>
        rankType switch
        {
            RankType.ShelterLevel => LangUtil.getStr("避难所等级:") + " " + value,
            RankType.SeasonLevel => LangUtil.getStr("赛季等级") + ": " + value,
            RankType.ClosestInLevel => LangUtil.getStr("角色等级") + ": " + value,
            RankType.LimitChallenge or RankType.ChapterTime or RankType.MechBattle => Time("挑战用时", value),
            RankType.Rescue => Time("营救用时", value),
            RankType.SurvivalBoss => Time("击败用时", value),
            RankType.Mine => LangUtil.getStr("矿洞层级") + ": " + value,
            RankType.WorldBoss => "伤害: " + value.ToString("#.#", CultureInfo.InvariantCulture) + "万",
            RankType.Jewels or RankType.Game2048 or RankType.SpaceShooter => Filled("得分: {0}", value),
            RankType.Archery or RankType.Abyss => Filled("层级: {0}", value),
            RankType.NightmareAbyss or RankType.NightmareMine => Filled("噩梦层级: {0}", value),
            RankType.Adventure => Filled("星数: {0}", value),
            RankType.PowerInAllZones => LangUtil.getStr("战力: {0}", Util.powerToStr(value)),
            RankType.Chapters or RankType.ChaptersInAllZones =>
                $"难度{value}（{DifficultyName(value)}）-{chapter}章",
            RankType.Attack or RankType.AttackInAllZones => Filled("攻击值: {0}", value),
            RankType.Defence or RankType.DefenceInAllZones => Filled("防御值: {0}", value),
            RankType.Health or RankType.HealthInAllZones => Filled("生命值: {0}", value),
            _ => "",
        };

    /// <summary>
    /// The value matters only for the chapter rankings, where it is the difficulty.
    /// </summary>
    public static Colour Tint(int rankType, int value) =>
        rankType switch
        {
            RankType.PowerInAllZones => Yellow,
            RankType.Chapters or RankType.ChaptersInAllZones => Util.getColorByDifficult(value),
            _ => Colour.White,
        };

    /// <summary>
    /// Difficulties count from 1, so 1 reads the first name. Zero, negative numbers and those past
    /// the list give "" instead of an exception, since ElementAtOrDefault accepts an index out of
    /// range. ModeBoard uses this for its titles too.
    /// </summary>
    public static string DifficultyName(int difficulty) =>
        Consts.DifficultyNames.ElementAtOrDefault(difficulty - 1) ?? "";

    /// <summary>
    /// The whole pattern, placeholder included, is the text handed to LangUtil, so a change to its
    /// wording or spacing also changes what is looked up.
    /// </summary>
    private static string Filled(string text, int value) => LangUtil.getStr(text, $"{value}");

    /// <summary>
    /// Only the label is translated here; the colon and the duration are appended afterwards.
    /// </summary>
    private static string Time(string label, int seconds) =>
        LangUtil.getStr(label) + ": " + ClacUtil.DurationText(seconds);
}
