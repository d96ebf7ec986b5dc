namespace EmberWilds.Rehearsal;

// The new-year event. Its eight people stand on a map of its own
public static partial class Ways
{
    private const int DayOfNewYear = 22;

    private static Way[] NewYear =>
        [
            InFeast("special", 1),
            InFeast("login", 2),
            InFeast("coins", 3),
            InFeast("gems", 4),
            InFeast("stones", 5),
            InFeast("cores", 6),
            InFeast("rebates", 7),
            InFeast("offers", 8),
        ];

    private static Way InFeast(string page, int number) =>
        new("new_year", Travel(MapId.NewYear), Step.Talk(System_Name_All.new_year_npc + number))
        {
            Page = page,
            Account = Account.Mid,
            Day = DayOfNewYear,
        };
}
