using System.Text.Json;

namespace EmberWilds;

public static class RankPage
{
    /// <param name="whose">Whose place it is: "我的联盟排名" for a ranking of guilds.</param>
    public static string PlaceIn(JsonElement reply, string whose = "我的排名") =>
        RankRewards.PlaceIn(reply) is { } place
            ? LangUtil.getStr(whose + ": {0}", $"{place}")
            : whose + ": 未上榜";
}

/// <summary>A page that shows a ranking from the server, and beside it the rewards for its places.</summary>
public sealed class RankPage<TRow>(
    RowList<TRow> rows,
    RowList<UI_Day7_Rank_Reward_Item> bands,
    ServerListNote note
)
    where TRow : Component
{
    public void Ask(
        IEnumerable<GDESellRootData> earned,
        Action<Action<JsonElement>, Action> send,
        Action<JsonElement> hear
    )
    {
        bands.Fill(earned, (row, band) => row.init(band));
        rows.Clear();
        note.Ask(send, hear);
    }

    /// <param name="draw">Gets the row, the place's index from 0, and the player or guild that has the place.</param>
    public void Fill<T>(IReadOnlyList<T> ranked, Action<TRow, int, T> draw)
    {
        rows.Fill(ranked.Index(), (row, one) => draw(row, one.Index, one.Item));
        if (ranked.Count == 0)
            note.Say("榜上还没有人");
    }

    public void Forget() => note.Forget();
}
