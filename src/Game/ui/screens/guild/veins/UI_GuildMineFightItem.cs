namespace EmberWilds;

/// <summary>A guild among those that dig for ore.</summary>
public sealed class UI_GuildMineFightItem : GuildCard
{
    private static readonly Colour Ore = Colour.FromBytes(0, 255, 0);

    public Label fb_txt,
        contr_txt;

    public void Init(GuildRankData data)
    {
        Draw(data.rank, data.id, data.ShownName, data.owner, data.level, data.memberCount, data.total);
        fb_txt.Text = LangUtil.getStr("副本章节:{0}", data.chapter);
        (contr_txt.Text, contr_txt.Tint) = (LangUtil.getStr("矿石数量:{0}", $"{data.mineral}"), Ore);
    }
}
