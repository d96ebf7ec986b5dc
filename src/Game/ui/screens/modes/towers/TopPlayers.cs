using System.Text.Json;

namespace EmberWilds;

/// <summary>The first three of a mode's board, as lines.</summary>
public static class TopPlayers
{
    /// <summary>So many are named.</summary>
    public const int Count = 3;

    /// <summary>Of a line, in the narrowest window that shows them.</summary>
    private const float Room = 196;

    private static readonly TextStyle Style = new(Face.Bold, Size: 14.5f);
    private static readonly string[] Places = ["冠军玩家: ", "亚军玩家: ", "季军玩家: "];

    /// <summary>A line for each of them; empty while there is nobody.</summary>
    public static string Read(JsonElement reply) =>
        string.Join(
            "\n",
            reply
                .List<RankDataForOnePlayer>("rank")
                .Select((player, i) => Line(i < Count ? LangUtil.getStr(Places[i]) : "", NameOf(player)))
        );

    private static string NameOf(RankDataForOnePlayer player) =>
        PlayerName.IsMissing(player.displayName) ? LangUtil.getStr("神秘组织") : player.displayName;

    /// <summary>A name that took a second line would push the next player out of the window.</summary>
    private static string Line(string place, string name)
    {
        string line = place + Markup.Quoted(name);
        for (int kept = name.Length - 1; kept > 0 && World.Current.Fonts.Measure(line, Style).X > Room; kept--)
            line = place + Markup.Quoted(name[..kept]) + "…";
        return line;
    }
}
