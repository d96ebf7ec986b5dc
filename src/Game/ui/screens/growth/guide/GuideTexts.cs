/*
 * Turns a PowerUpObj into the goal, rating and reward texts of its row, together with the matching
 * colours. The record's sub_type decides how a goal is worded, and its step_type decides which of
 * two rating scales applies. Text and colour are chosen by separate methods that test the same
 * field, so a new case has to be added to both.
 */
namespace EmberWilds;

/// <summary>The texts in a row of the guide to growing stronger.</summary>
public static class GuideTexts
{
    /// <summary>With this <c>step_type</c>, the word for the rating changes only at every second tier.</summary>
    private const int InHalfSteps = 1;

    private static readonly string[] RarityRatings =
    [
        "急需提升",
        "良好",
        "优秀",
        "精良",
        "史诗",
        "传奇",
        "梦幻",
        "终极大神",
    ];

    /// <summary>
    /// A level goal with tar_val 3 and step_one 10 reads "30级". The "[-]" ends the colour that the
    /// goal opened, and the bracket with the next bonus is left out when NextEffect is 0.
    /// </summary>
    public static string Target(PowerUpObj way)
    {
        var (row, target) = (way.Record, way.tar_val);
        string colour = Util.getColorByEqBreakStepForStr(target),
            goal = row.sub_type switch
            {
                GuideWay.Rarity => Util.getColorByRarity(target) + Util.QualityName(target),
                GuideWay.Level => $"{colour}{target * row.step_one}级",
                GuideWay.Break => $"{colour}+{target}",
                GuideWay.Times => $"{colour}{target * row.step_one}次",
                _ => colour,
            };
        string text = LangUtil.getStr(row.desc, goal + "[-]");
        return way.NextEffect == 0 ? text : $"{text}{colour}（可激活{Stat(way)}{way.NextEffect}）[-]";
    }

    public static Colour TargetColour(PowerUpObj way) =>
        way.Record.sub_type == GuideWay.Rarity
            ? Util.getColor32ByRarity(way.tar_val)
            : Util.getColorByEqBreakStep(way.tar_val);

    public static string Rating(PowerUpObj way) =>
        way.Record.step_type == InHalfSteps ? getRTxtType2(way.pro_rarity) : getRTxt(way.pro_rarity);

    public static Colour RatingColour(PowerUpObj way) =>
        way.Record.step_type == InHalfSteps
            ? Util.getColorByEqBreakStep(way.pro_rarity)
            : Util.getColor32ByRarity(way.pro_rarity);

    public static string Reward(PowerUpObj way) =>
        way.Effect == 0 ? "奖励属性:无" : $"奖励属性:{Stat(way)}{way.Effect}";

    /// <summary>
    /// Ratings start at 1 here: 1 gives the first word and 8 the last, and anything outside gets
    /// the fixed text.
    /// </summary>
    public static string getRTxt(int rating) =>
        rating >= 1 && rating <= RarityRatings.Length
            ? "当前评价:" + RarityRatings[rating - 1]
            : "当前急需提升";

    /// <summary>Returns the word for a rating that changes its word only at every second tier.</summary>
    public static string getRTxtType2(int rating)
    {
        // Rating 0 gives the first word, 1 gives "良好", 2 gives "良好+" and 3 gives "优秀". Rating 14
        // is the last with a word; 15 gives an empty text.
        int word = (rating + 1) / 2;
        if (rating < 0 || word >= RarityRatings.Length)
            return "";
        return "当前评价:" + RarityRatings[word] + (rating > 0 && rating % 2 == 0 ? "+" : "");
    }

    /// <summary>
    /// Any type other than attack or defence counts as health.
    /// </summary>
    private static string Stat(PowerUpObj way) =>
        way.curEfftetType switch
        {
            StatKind.Attack => "攻击+",
            StatKind.Defence => "防御+",
            _ => "生命+",
        };
}
