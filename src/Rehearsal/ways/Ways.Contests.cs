/*
 * Lists the ways to the idle rewards, the power ranking and the fun contest, all with the mid
 * account. The day is part of each way, because pages of one layout are told apart by it or by the
 * tab tapped. Ways into the power ranking first make sure that the player's standing has been
 * sent.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string PowerKey = "btnPowerRank";

    private static Way[] Contests =>
        [
            new("idle", "btnGuaJi") { Account = Account.Mid },
            new("idle_reward", "btnGuaJi", "gua_ji_reward_btn")
            {
                Account = Account.Mid,
                Day = 5,
                Needs = Having(_ => ComeBackAfter(hours: 9)),
            },
            InPowerContest("zone"),
            InPowerContest("zones", "uiRankTab_Arr"),
            InPowerContest("champions", "uiRankTab_Arr[1]"),
            InPowerContest("quests", "uiRankTab_Arr[2]"),
            InPowerContest("quests_waiting", "uiRankTab_Arr[3]") with
            {
                Day = 2,
            },
            FunContest("picking", day: 1),
            FunContest("combos", day: 2),
            FunContest("searching", day: 5),
            FunContest("defeating", day: 8),
        ];

    private static Way FunContest(string page, int day) =>
        new("fun_contest", "V_Fun_Rank_UI/btn_ranking_open")
        {
            Page = page,
            Account = Account.Mid,
            Day = day,
        };

    /// <summary>
    /// Day 3 is only the default: the waiting quests replace it with day 2.
    /// </summary>
    private static Way InPowerContest(string page, params Step[] steps) =>
        new("power_rank", [StandInRankings, PowerKey, .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Day = 3,
        };

    /// <summary>Sends the player's profile, so that he gets places in the rankings.</summary>
    private static Step StandInRankings =>
        new(session =>
        {
            // Ways that share a game come here repeatedly, and one upload is enough.
            if (MyHttpUtil.HasUploadedPower)
                return;
            MyHttpUtil.SendWholeProfile();
            MyHttpUtil.ReportStanding();
            MyHttpUtil.updatePowerRank();
            session.RunUntil(() => MyHttpUtil.HasUploadedPower, mostSeconds: 1, "the rankings know him");
        });

    private static void ComeBackAfter(int hours)
    {
        // Counted back from server time: at 20:00, 9 hours put the start at 11:00 and the next
        // gear at 19:00, already an hour past.
        Registry.Account.IdleSince = Registry.LastServerTime.AddHours(-hours);
        Registry.Account.NextIdleGear = Registry.LastServerTime.AddHours(-1);
        SaveUtil.SaveIdleRewardAndLikes();
    }
}
