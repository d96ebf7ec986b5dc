/*
 * Leads to the people of the new-year event and their pages. InFeast travels straight to their map
 * and talks to one of them by number. The "street" way replaces those steps and goes through the
 * herald instead, as a player would.
 */
namespace EmberWilds.Rehearsal;

// The eight people of the new-year event stand on another map, a square, to which a herald leads
public static partial class Ways
{
    private const int DayOfNewYear = 20;

    private static Way[] NewYear =>
        [
            InFeast("street", person: 1) with
            {
                Steps = [new(GoToStreet), Step.Talk(System_Name_All.new_year_npc_1)],
            },
            InFeast("special", person: 1),
            InFeast("login", person: 2),
            InFeast("coins", person: 3),
            InFeast("gems", person: 4),
            InFeast("stones", person: 5),
            InFeast("cores", person: 6),
            InFeast("rebates", person: 7),
            InFeast("offers", person: 8),
        ];

    private static void GoToStreet(Session session)
    {
        // Someone who is already on the square has no herald to talk to there, so the walk is
        // skipped.
        if (IsInStreet)
            return;
        session.Talk(System_Name_All.new_year_npc);
        // The herald's question has to be accepted before the map changes.
        session.Tap("twiceOkBtn");
        session.RunUntil(() => IsInStreet);
        session.Run(seconds: 3);
    }

    private static bool IsInStreet => Registry.Player.getCurMapId() == MapId.NewYear;

    /// <summary>
    /// The person's name is made from the herald's and the number, so the names have to keep to
    /// that pattern.
    /// </summary>
    private static Way InFeast(string page, int person) =>
        new("new_year", Travel(MapId.NewYear), Step.Talk(System_Name_All.new_year_npc + person))
        {
            Page = page,
            Account = Account.Mid,
            Day = DayOfNewYear,
        };
}
