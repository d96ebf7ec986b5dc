using System.Text.Json;

namespace EmberWilds;

/// <summary>The text that names the first three of a ranking in one line, from the reply to <see cref="MyHttpUtil.getRank"/>.</summary>
public static class Podium
{
    private static readonly string[] Titles = ["冠军: ", "亚军: ", "季军: "];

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
