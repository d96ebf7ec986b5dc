namespace EmberWilds.Rehearsal;

// The guild's house
public static partial class Ways
{
    private static Way[] Guild => [InGuild("guild_hall")];

    /// <summary>A member comes into the hall, and from there by these keys into a room.</summary>
    private static Way InGuild(string layout, params Step[] steps) =>
        new(layout, ["btnBarOpen", "ui_Guild_Btn", .. steps]) { Account = Account.Mid };
}
