/*
 * Holds one signing, either read from a row of the server's log or built by the panel when the
 * player signs in. Both kinds end up in the same list.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>A line of the log of signings: a member has signed in for the guild.</summary>
public sealed class GuildSignInData
{
    public const int WithCoins = 1,
        WithGold = 2;

    public string id = "",
        name = "";

    /// <summary>
    /// WithCoins or WithGold; 0 if it was never read.
    /// </summary>
    public int type;

    public int exp;
    public int contribution;

    public static GuildSignInData Read(JsonElement row)
    {
        var signing = new GuildSignInData();
        // The object exists before the reading starts, so if a field breaks it off, the earlier
        // fields stay set and the later ones keep their defaults.
        GuildRows.ReadUntilBadField(() =>
        {
            signing.id = row.RequiredText("userid");
            signing.name = row.RequiredText("name");
            signing.type = row.RequiredInteger("type");
            signing.exp = row.RequiredInteger("exp");
            signing.contribution = row.RequiredInteger("contribution");
        });
        return signing;
    }
}
