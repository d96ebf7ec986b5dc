using System.Text.Json;

namespace EmberWilds;

/// <summary>Somebody who wants to join the player's guild.</summary>
public sealed class GuildApplyData
{
    public const int Waiting = 0;
    public const int Accepted = 1,
        Rejected = -1;
    public string id = "",
        name = "";
    public int level;

    /// <summary>The colour and titles of the name: see <see cref="ShownName"/>.</summary>
    public string flag = "";
    public GuildLook look = GuildLook.None;

    /// <summary>The leader's answer: <see cref="Waiting"/>, <see cref="Accepted"/> or <see cref="Rejected"/>.</summary>
    public int isApply;

    /// <inheritdoc cref="isApply"/>
    public ref int Verdict => ref isApply;

    public static GuildApplyData Read(JsonElement row)
    {
        var applicant = new GuildApplyData { look = GuildLook.Read(row) };
        GuildRows.ReadUntilBadField(() =>
        {
            applicant.id = row.RequiredText("userid");
            applicant.name = row.RequiredText("displayname");
            applicant.flag = row.RequiredText("flag");
            applicant.level = row.RequiredInteger("level");
        });
        return applicant;
    }
}
