/*
 * Lists the routes to the windows of timed events. What such a window shows depends on the server
 * day, so each route sets its day beside its account. AtHunt and AtStages hold what the routes of
 * one event share, and single routes then change a copy through "with".
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const int DayOfStages = 9,
        DayOfBlessing = 20;
    private const string BlessingKey = "V_Activity_Blessing_UI/btnOpen";

    private static Way[] Events =>
        [
            new("relief", "btn_whole_supplies_open") { Account = Account.Mid, Day = 3 },
            new("blessing", BlessingKey) { Account = Account.Mid, Day = DayOfBlessing },
            new("blessing", BlessingKey, "blessing_ten_btn", new Step(session => session.Run(seconds: 2)))
            {
                // The last step lets the session run for two seconds after the key for ten, so the
                // route doesn't end at the moment of the tap.
                Page = "ten",
                Account = Account.Mid,
                Day = DayOfBlessing,
            },
            new("blessing_ranks", BlessingKey, "rank_score_btn")
            {
                Account = Account.Mid,
                Day = DayOfBlessing,
            },
            AtStages("first"),
            AtStages("later") with
            {
                Needs = Having(_ => ClearStages(count: 7)),
            },
            AtHunt("hunters", serverDay: 3),
            AtHunt("guilds", serverDay: 3, "tab_normal_list[0]"),
            AtHunt("group", serverDay: 6, "tab_normal_list[1]"),
            AtHunt("glade", serverDay: 3, "tab_normal_list[2]"),
            AtHunt("cloister", serverDay: 7, "tab_normal_list[2]"),
            AtHunt("range", serverDay: 9, "tab_normal_list[2]"),
            AtHunt(page: "", serverDay: 3, "tab_normal_list[0]", "UI_HuntingGuildRankItem[0]/viewBtn") with
            {
                Layout = "hunting_members",
            },
        ];

    /// <summary>
    /// The day matters as much as the steps: "glade", "cloister" and "range" all press
    /// tab_normal_list[2] and differ only in their days, 3, 7 and 9.
    /// </summary>
    private static Way AtHunt(string page, int serverDay, params Step[] steps) =>
        new("hunting", ["V_Activity_Hunting_UI/btn_ranking_open", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Day = serverDay,
        };

    private static Way AtStages(string page) =>
        new("stages", "V_Activity_Update_UI/btn_open")
        {
            Page = page,
            Account = Account.Mid,
            Day = DayOfStages,
        };

    /// <summary>
    /// Writes one "stage,flag" pair for each stage, not only for the cleared ones. With a count of
    /// 7 the record starts "1,1|2,1", stage 7 is the last with a 1, and later stages up to Stages
    /// get a 0. A count of 0 clears none.
    /// </summary>
    public static void ClearStages(int count) =>
        SaveUtil.WriteRecord(
            "activity_update_data",
            string.Join(
                '|',
                Enumerable.Range(1, HolidayUpdateListObj.Stages).Select(n => $"{n},{(n <= count ? 1 : 0)}")
            )
        );
}
