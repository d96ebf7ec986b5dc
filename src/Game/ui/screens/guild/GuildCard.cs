/*
 * Draws what the rows of guild lists have in common: rank medal, crest, name, level, member count
 * and leader. A derived row calls Draw with plain values, and every call overwrites all of them,
 * so a row can be used again for another guild.
 */
namespace EmberWilds;

/// <summary>The row of a listed guild.</summary>
public abstract class GuildCard : Component
{
    private static readonly Colour Gold = Colour.FromBytes(255, 215, 0);

    public Image rank_bg;
    public Label rank_txt,
        name_txt,
        lv_txt,
        memberCount_txt,
        owner_txt;
    public GuildCrest crest;

    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    /// <param name="place">The guild's place, from 1.</param>
    protected void Draw(
        int place,
        string id,
        string name,
        string leaderName,
        int level,
        int members,
        int seats
    )
    {
        new RankMedal(rank_bg, rank_txt, podium).Show(place);
        crest.Show(id);
        (name_txt.Text, name_txt.Tint) = (name, Gold);
        lv_txt.Text = LangUtil.getStr("联盟等级: {0}", $"{level}");
        // Members and seats go in as one value, such as "12/30" for {0}.
        memberCount_txt.Text = LangUtil.getStr("人数: {0}", $"{members}/{seats}");
        owner_txt.Text = LangUtil.getStr("领袖: {0}", ShownName.Of(leaderName, otherwise: "神秘组织"));
    }
}
