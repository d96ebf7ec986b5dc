using System.Text.Json;

namespace EmberWilds;

/// <summary>The first three of a mode's board, as lines.</summary>
public static class TopPlayers
{
    public const int Count = 3;

    private static readonly string[] Places = ["冠军玩家: ", "亚军玩家: ", "季军玩家: "];

    public static string Read(JsonElement reply) =>
        string.Join(
            "\n",
            reply
                .List<RankDataForOnePlayer>("rank")
                .Select(
                    (player, i) => (i < Count ? LangUtil.getStr(Places[i]) : "") + Markup.Quoted(player.displayName)
                )
        );
}
