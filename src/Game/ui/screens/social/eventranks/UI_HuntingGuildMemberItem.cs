/*
 * Shows a guild member's place, name, level and score, and opens the member's card on a click.
 * Init stores the member, drops the profile kept for the one before and draws the labels through
 * updateInfo. The first click asks for the profile; Show keeps it in playerData, and later clicks
 * open the card from there.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The row of a guild's member in the hunt.</summary>
public sealed class UI_HuntingGuildMemberItem : Component
{
    private static readonly Colour Green = new(0, 1, 0);

    public Image rank_bg;
    public Label rank_txt,
        title_txt,
        name_txt,
        lv_txt,
        contribution_txt;
    public Button viewBtn;

    /// <summary>The paw prints that show the member's share of the best score.</summary>
    [Count(7)]
    public Image[] paw_arr;

    public AttachedTween tweenColor;

    /// <summary>
    /// Belongs to the member in data and is null until a profile has come. The two must change
    /// together, or a click would open the card of the member shown before.
    /// </summary>
    public JsonElement? playerData;
    public HuntingGuildMemberData data = null!;

    /// <param name="most">The best member's score.</param>
    public void Init(HuntingGuildMemberData data, long most)
    {
        Tally.Show(paw_arr, data.rankValue, most);
        (this.data, playerData) = (data, null);
        viewBtn.OnClick(clickViewBtn);
        // A request for the member shown before may have left the button disabled.
        viewBtn.Usable = true;
        updateInfo(this.data.nameFlag);
    }

    public void updateInfo(string nameFlag)
    {
        new RankMedal(rank_bg, rank_txt, Podium: []).Show(data.rankNum);
        name_txt.Text = Markup.Quoted(Util.NameOrMadeUpOne(data.displayName));
        ShownName.Read(nameFlag).Show(name_txt, tweenColor, title_txt);
        lv_txt.Text = LangUtil.getStr("等级:{0}", Markup.Quoted(data.level ?? ""));
        (contribution_txt.Text, contribution_txt.Tint) = (
            LangUtil.getStr("得分:{0}", $"{data.rankValue}"),
            Green
        );
        viewBtn.Object.Active = true;
    }

    public void clickViewBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (playerData is { } known)
            Show(known);
        else if (string.IsNullOrEmpty(data.userid))
            Announce.Toast("暂时无法获得该玩家信息");
        else
        {
            // Held apart from the field so that isAwaited can compare the two. If Init gives the
            // row another member before the answer comes, data is no longer asked and the answer
            // isn't awaited; the same goes for a row that is hidden or gone.
            var asked = data;
            // Prevents a second request while this one runs; the ended callback enables the button
            // again.
            viewBtn.Usable = false;
            Registry.ShelterWindows.AskForPlayer(
                asked.userid,
                isAwaited: () => Exists && Object.ActiveInHierarchy && data == asked,
                Show,
                ended: () => viewBtn.Usable = true
            );
        }
    }

    private void Show(JsonElement profile)
    {
        playerData = profile;
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            profile,
            data.rankValue, // the card shows this value only for the ranking of shelters, where it is the shelter's level
            name_txt.Text,
            isAboveOtherWindows: true
        );
    }
}
