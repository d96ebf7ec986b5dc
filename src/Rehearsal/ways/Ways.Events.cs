namespace EmberWilds.Rehearsal;

// The events of a zone's calendar
public static partial class Ways
{
    private static Way[] Events => [new("relief", "btn_whole_supplies_open") { Account = Account.Mid, Day = 3 }];
}
