using System.Text.Json;

namespace EmberWilds;

/// <summary>The first three of a ranking in one line, as the reply to <see cref="MyHttpUtil.getRank"/> names them.</summary>
public static class Podium
{
    private static readonly string[] Titles = ["冠军: ", "亚军: ", "季军: "];

    /// <summary>How many to ask for.</summary>
    public const int Places = 3;

    public static string WinnersText(JsonElement reply) =>
        string.Join(
            "  ",
            Titles.Zip(
                reply.List<RankDataForOnePlayer>("rank"),
                (title, player) =>
                    LangUtil.getStr(title) + ShownName.Of(player.displayName, otherwise: "神秘组织")
            )
        );
}
