namespace EmberWilds.Rehearsal;

// The new-year event. Its eight people stand in a street of their own, to which a herald leads
public static partial class Ways
{
    private const int DayOfNewYear = 20;

    private static Way[] NewYear =>
        [
            InFeast("street", 1) with
            {
                Steps = [new(GoToStreet), Step.Talk(System_Name_All.new_year_npc_1)],
            },
            InFeast("special", 1),
            InFeast("login", 2),
            InFeast("coins", 3),
            InFeast("gems", 4),
            InFeast("stones", 5),
            InFeast("cores", 6),
            InFeast("rebates", 7),
            InFeast("offers", 8),
        ];

    private static void GoToStreet(Session session)
    {
        if (IsInStreet)
            return;
        session.Talk(System_Name_All.new_year_npc);
        session.Tap("twiceOkBtn");
        session.RunUntil(() => IsInStreet);
        session.Run(3);
    }

    private static bool IsInStreet => Registry.playerObj!.getCurMapId() == MapId.NewYear;

    private static Way InFeast(string page, int number) =>
        new("new_year", Travel(MapId.NewYear), Step.Talk(System_Name_All.new_year_npc + number))
        {
            Page = page,
            Account = Account.Mid,
            Day = DayOfNewYear,
        };
}
