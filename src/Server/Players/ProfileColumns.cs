using System.Text.RegularExpressions;

namespace EmberWilds.Server.Players;

/// <summary>
/// The columns of a profile, and the values that each may hold. Other players' games read these values, so a wrong one
/// could harm those games.
/// </summary>
internal static partial class ProfileColumns
{
    /// <summary>The greatest lengths of values, in characters.</summary>
    public const int LongestRecord = 1000,
        LongestWornGear = 8000;
    private const int LongestItems = 40_000,
        HighestRank = 28,
        Titles = 22;

    private static readonly Dictionary<string, Func<string, bool>> All = new()
    {
        ["base_info"] = IsRecord,
        ["equip_list"] = IsRecord,
        ["weapon_list"] = IsRecord,
        ["item_about_list_1"] = text => IsPlain(text, LongestItems),
        ["item_about_list_2"] = text => IsPlain(text, LongestWornGear),
        ["item_about_list_3"] = text => IsPlain(text, LongestItems),
        ["prop_info"] = IsRecord,
        ["pet_info"] = IsRecord,
        ["follower_info"] = IsRecord,
        ["follower_info_2"] = IsRecord,
        ["bodyTool_info"] = IsRecord,
        ["skin_info"] = IsRecord,
        ["s_s_info"] = IsRecord,
        ["kit_info"] = IsRecord,
        ["ji_jia_list"] = IsRecord,
        ["wing_info"] = IsRecord,
        ["eq_break_info"] = IsRecord,
        ["show_pet_info"] = IsRecord,
        ["core_info"] = IsRecord,
        ["pass"] = IsRecord,
        ["nameFlag"] = IsNameFlag,
        ["player_skin"] = SmallNumber().IsMatch,
        ["playerStep"] = IsRank,
        ["BaseCityLevel"] = SmallNumber().IsMatch,
        ["BFloorLevel"] = SmallNumber().IsMatch,
        ["SeasonLevel"] = SmallNumber().IsMatch,
    };

    public static bool Has(string column) => All.ContainsKey(column);

    public static bool Fits(string column, string value) => All[column](value);

    /// <summary>A game can't show a player with an unknown rank in a list.</summary>
    private static bool IsRank(string text) =>
        SmallNumber().IsMatch(text) && int.Parse(text) is >= 1 and <= HighestRank;

    private static bool IsNameFlag(string text)
    {
        if (!NameFlag().IsMatch(text))
            return false;
        int[] titles = [.. text.Split(',').Skip(1).Select(int.Parse)];
        return titles.All(title => title is >= 1 and <= Titles) && titles.Distinct().Count() == titles.Length;
    }

    private static bool IsRecord(string text) => IsPlain(text, LongestRecord);

    private static bool IsPlain(string text, int longest) => text.Length <= longest && Markup.IsFreeOf(text);

    [GeneratedRegex(@"^-?[0-9]{1,6}\z")]
    private static partial Regex SmallNumber();

    /// <summary>The look of the name (0 plain, 1 red, 2 red and glowing), then the titles that are shown.</summary>
    [GeneratedRegex(@"^[0-2](,[0-9]{1,3}){0,100}\z")]
    private static partial Regex NameFlag();
}
