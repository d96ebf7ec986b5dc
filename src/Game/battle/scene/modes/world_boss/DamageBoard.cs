using System.Globalization;
using System.Text;

namespace EmberWilds;

/// <summary>
/// The ranking of the day's best players against the world boss, with the player's own line below it. Damage is counted
/// in ten thousands.
/// </summary>
public static class DamageBoard
{
    /// <summary>The place that is shown for a player who isn't in the ranking.</summary>
    public const string Unranked = "0";

    public static string Text(RankDataForOnePlayer[] best, string ownPlace, string ownName, float ownDamage)
    {
        var text = new StringBuilder();
        foreach (var (i, row) in best.Index())
        {
            string name = ShownName.Of(row.displayName, otherwise: "神秘组织");
            text.Append($"[FDF25F]{i + 1}. {name}   {Amount(row.rankValue)}\n[-]");
        }
        string place = ownPlace == Unranked ? "" : $"{ownPlace}. ";
        string own = ShownName.Of(ownName, otherwise: "我");
        return text.Append($"\n[44FF45]{place}{own}   {Amount(ownDamage)}[-]").ToString();
    }

    /// <summary>The bars behind the text: each place's damage, then an empty line and the player's own.</summary>
    public static IReadOnlyList<BoardLine> Lines(RankDataForOnePlayer[] best, float ownDamage) =>
        [.. best.Select(row => new BoardLine(row.rankValue)), default, new(ownDamage, IsOwn: true)];

    private static string Amount(float damage) =>
        $"[i]{damage.ToString("0.#", CultureInfo.InvariantCulture)}{LangUtil.getStr("万")}[i]";
}
