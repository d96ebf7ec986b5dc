/*
 * Shows a guild's place, name, total score, size and leader. Init stores the guild, binds the
 * button and draws through UpdateUI, which can also redraw the same guild later. The row opens
 * nothing itself: a click hands the guild to the callback from SetCallBack.
 */
namespace EmberWilds;

/// <summary>The row of a guild in the ranking of the hunt.</summary>
public sealed class UI_HuntingGuildRankItem : Component
{
    private static readonly Colour Gold = new(1, 215 / 255f, 0),
        Green = new(0, 1, 0);

    public Image rank_bg;
    public Label rank_txt,
        name_txt,
        lv_txt,
        memberCount_txt,
        owner_txt;
    public Button viewBtn;

    [Count(RankMedal.Medals)]
    public SceneObject[] podium;
    public HuntingGuildData data = null!;
    public Action<HuntingGuildData>? callBack;

    public void Init(HuntingGuildData data)
    {
        this.data = data;
        viewBtn.OnClick(viewGuildBtn);
        UpdateUI();
    }

    /// <summary>
    /// Replaces the callback set before, so a row has one listener at a time.
    /// </summary>
    public void SetCallBack(Action<HuntingGuildData> action) => callBack = action;

    /// <summary>
    /// Needs Init first, as data is null until then. The place comes from the guild's own record,
    /// not from the row's position.
    /// </summary>
    public void UpdateUI()
    {
        new RankMedal(rank_bg, rank_txt, podium).Show(data.rankNum);
        (name_txt.Text, name_txt.Tint) = (ShownName.Of(data.guildname, otherwise: ""), Gold);
        (lv_txt.Text, lv_txt.Tint) = (LangUtil.getStr("总得分: {0}", $"{data.rankValue}"), Green);
        memberCount_txt.Text = LangUtil.getStr("人数: {0}", $"{data.membercount}");
        owner_txt.Text = LangUtil.getStr("领袖: {0}", ShownName.Of(data.commandername, otherwise: ""));
    }

    /// <summary>
    /// Does nothing while no callback is set.
    /// </summary>
    public void viewGuildBtn(SceneObject? btn) => callBack?.Invoke(data);
}
