namespace EmberWilds;

/// <summary>The row of a guild in the ranking of guilds.</summary>
public sealed class UI_GuildRankItem : GuildCard
{
    public Label fb_txt;

    /// <summary>Pictures that show how full the guild's house is.</summary>
    [Count(12)]
    public Image[] seat_arr;

    public GuildRankData data = new();

    public void Init(GuildRankData data)
    {
        this.data = data;
        UpdateUI();
    }

    public void UpdateUI()
    {
        Draw(
            data.rank,
            data.id,
            data.ShownName,
            data.LeaderName,
            data.level,
            data.memberCount,
            seats: data.Seats
        );
        for (int i = 0; i < seat_arr.Length; i++)
            seat_arr[i].Object.Active = i < data.Seats;
        Tally.Show(seat_arr, data.memberCount, Math.Max(data.Seats, seat_arr.Length));
        fb_txt.Text = LangUtil.getStr("副本章节: {0}", Markup.Quoted(data.chapter));
    }
}
