namespace EmberWilds.Rehearsal;

// The events of a zone's calendar
public static partial class Ways
{
    private const int DayOfBlessing = 20;
    private const string BlessingKey = "V_Activity_Blessing_UI/btnOpen";

    private static Way[] Events =>
        [
            new("relief", "btn_whole_supplies_open") { Account = Account.Mid, Day = 3 },
            new("blessing", BlessingKey) { Account = Account.Mid, Day = DayOfBlessing },
            new("blessing", BlessingKey, "blessing_ten_btn", new Step(session => session.Run(2)))
            {
                Page = "ten",
                Account = Account.Mid,
                Day = DayOfBlessing,
            },
            new("blessing_ranks", BlessingKey, "rank_score_btn") { Account = Account.Mid, Day = DayOfBlessing },
        ];
}
