using System.Text.Json;

namespace EmberWilds;

/// <summary>The lines that name the first three players of a mode's ranking.</summary>
public static class TopPlayers
{
    public const int Count = 3;

    /// <summary>The width of a line in the narrowest window that shows the top players.</summary>
    private const float Room = 196;

    private static readonly TextStyle Style = new(Face.Bold, Size: 14.5f);
    private static readonly string[] Places = ["冠军玩家: ", "亚军玩家: ", "季军玩家: "];

    public static string Read(JsonElement reply) =>
        string.Join(
            "\n",
            reply
                .List<RankDataForOnePlayer>("rank")
                .Select((player, i) => Line(i < Count ? LangUtil.getStr(Places[i]) : "", NameOf(player)))
        );

    private static string NameOf(RankDataForOnePlayer player) =>
        PlayerName.IsMissing(player.displayName) ? LangUtil.getStr("神秘组织") : player.displayName;

    /// <summary>Returns the line for a player.</summary>
    private static string Line(string place, string name)
    {
        string line = place + Markup.Quoted(name);
        for (int kept = name.Length - 1; kept > 0 && World.Current.Fonts.Measure(line, Style).X > Room; kept--)
            line = place + Markup.Quoted(name[..kept]) + "…";
        return line;
    }
}
