namespace EmberWilds;

/// <summary>The player's place in a guild as he knows it.</summary>
/// <param name="GuildId">Empty for no guild.</param>
public sealed record GuildPlace(string GuildId, bool IsLeader, string GuildName)
{
    public static readonly GuildPlace None = new(GuildId: "", IsLeader: false, GuildName: "");

    /// <summary>Null until the server was asked for the first time.</summary>
    public static GuildPlace? Known
    {
        get =>
            SaveUtil.loadGuildPlace().Split('|', count: 3) is [var id, var leads, var name]
                ? new(id, leads == Noted.Yes, name)
                : null;
        set =>
            SaveUtil.saveGuildPlace(
                $"{value!.GuildId}|{(value.IsLeader ? Noted.Yes : Noted.No)}|{value.GuildName}"
            );
    }

    /// <summary>
    /// Returns a text that says how others have changed the player's place, compared with <paramref name="before"/>;
    /// null when nothing has changed.
    /// </summary>
    public string? NewsSince(GuildPlace before) =>
        GuildId == ""
            ? before.GuildId == ""
                ? null
                : Say("你已不在联盟【{0}】中", before.GuildName)
            : GuildId != before.GuildId
                ? Say("你已加入联盟【{0}】", GuildName)
                : IsLeader == before.IsLeader
                    ? null
                    : Say(IsLeader ? "你成为了联盟【{0}】的领袖" : "你不再是联盟【{0}】的领袖", GuildName);

    private static string Say(string news, string guild) => LangUtil.getStr(news, Markup.Quoted(guild));
}
