using System.Text.Json;

namespace EmberWilds;

/// <summary>A line of the log of signings: a member has signed in for the guild.</summary>
public sealed class GuildSignInData
{
    public const int WithCoins = 1,
        WithGold = 2;

    /// <summary>The id and the name of the member who has signed in.</summary>
    public string id = "",
        name = "";

    /// <summary>How the member has signed in: <see cref="WithCoins"/> or <see cref="WithGold"/>.</summary>
    public int type;

    /// <summary>Experience that the signing brings the guild.</summary>
    public int exp;

    /// <summary>The points that the signing brings the member.</summary>
    public int contribution;

    public static GuildSignInData Read(JsonElement row)
    {
        var signing = new GuildSignInData();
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
