namespace EmberWilds;

/// <summary>The row of a guild among those that dig for ore.</summary>
public sealed class UI_GuildMineFightItem : GuildCard
{
    private static readonly Colour Ore = Colour.FromBytes(0, 255, 0);

    public Label fb_txt,
        contr_txt;

    /// <summary>Carts that fill with the guild's ore.</summary>
    [Count(5)]
    public Image[] cart_arr;

    /// <param name="most">The ore of the leading guild.</param>
    public void Init(GuildRankData data, long most)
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
        Tally.Show(cart_arr, data.mineral, most);
        fb_txt.Text = LangUtil.getStr("副本章节:{0}", data.chapter);
        (contr_txt.Text, contr_txt.Tint) = (LangUtil.getStr("矿石数量:{0}", $"{data.mineral}"), Ore);
    }
}
