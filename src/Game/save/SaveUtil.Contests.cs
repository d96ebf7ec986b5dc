/*
 * Stores the player's part in the two-day hunt, the one-day contest and the zone supplies. Both
 * contest records are a row of numbers followed by a list of rewards taken, and the supplies have
 * a row for each day. Savers read Registry.Account, and loaders return the text without parsing
 * it.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>In a new game each of the hunt's two days has one free entry, and three to buy.</summary>
    public static string loadActivityHuntingData() =>
        Saved("b_hunting_data", whenEmpty: "0|1|3|1|3|0|0|0|0|0");

    public static void saveActivityHuntingData()
    {
        var hunt = Registry.Account.HuntingContest;
        // The list is joined by '#' and so fills just the ninth field between bars, whatever its
        // length. An empty list leaves that field empty.
        Save(
            "b_hunting_data",
            Row(
                hunt.ContestId,
                hunt.FreeEntriesOfFirstDay,
                hunt.BuyableEntriesOfFirstDay,
                hunt.FreeEntriesOfSecondDay,
                hunt.BuyableEntriesOfSecondDay,
                hunt.ContestKind,
                hunt.day_1_score,
                hunt.day_2_score
            )
                + "|"
                + string.Join('#', hunt.has_get_list)
        );
    }

    public static string loadFunRankData() => Saved("fun_rank_data", Zeros(10)); // only the first seven fields are used

    public static void saveFunRankData()
    {
        var contest = Registry.Account.OneDayContest;
        // Six numbers and then the '#' list make up the seven fields that are in use.
        Save(
            "fun_rank_data",
            Row(
                contest.ContestId,
                contest.todayPickItemCount,
                contest.todayHighComboCount,
                contest.todayKillCount,
                contest.todaySearchItemCount,
                contest.ContestKind
            )
                + "|"
                + string.Join('#', contest.has_get_list)
        );
    }

    public static string loadWholeSupplieData() => Load("while_supplie_data");

    /// <summary>
    /// Days beyond LastDay are left out of the record. A row has the key, the sign-up, the day and
    /// the rewards, parted by underscores, with commas between the rewards.
    /// </summary>
    public static void saveWholeSupplieData() =>
        Save(
            "while_supplie_data",
            string.Join(
                '|',
                Registry
                    .Account.ZoneSupplies.wholeSupplies.Where(day =>
                        day.serverOpenDay <= WholeSupplieListObj.LastDay
                    )
                    .Select(day =>
                        $"{day.key}_{day.isSignUp}_{day.serverOpenDay}_{string.Join(',', day.rewardHasGet)}"
                    )
            )
        );
}
