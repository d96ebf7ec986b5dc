using System.Text.Json;

namespace EmberWilds;

public static class RankPage
{
    /// <summary>"我的排名: 3", as the server's reply tells it.</summary>
    /// <param name="whose">"我的联盟排名" for a ranking of guilds.</param>
    public static string PlaceIn(JsonElement reply, string whose = "我的排名") =>
        RankRewards.PlaceIn(reply) is { } place
            ? LangUtil.getStr(whose + ": {0}", $"{place}")
            : whose + ": 未上榜";
}

/// <summary>A ranking from the server beside what its places earn.</summary>
/// <param name="note">Stands in the place of the rows while there are none.</param>
public sealed class RankPage<TRow>(
    RowList<TRow> rows,
    RowList<UI_Day7_Rank_Reward_Item> bands,
    ServerListNote note
)
    where TRow : Component
{
    /// <param name="earned">A row for each band of places.</param>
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

    /// <param name="draw">Gets the row, its index, and who stands there.</param>
    public void Fill<T>(IReadOnlyList<T> ranked, Action<TRow, int, T> draw)
    {
        rows.Fill(ranked.Index(), (row, one) => draw(row, one.Index, one.Item));
        if (ranked.Count == 0)
            note.Say("榜上还没有人");
    }

    /// <summary>Nobody looks at it any more.</summary>
    public void Forget() => note.Forget();
}
