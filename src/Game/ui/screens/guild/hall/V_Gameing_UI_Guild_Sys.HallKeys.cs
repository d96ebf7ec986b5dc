/*
 * Connects the hall's buttons to the methods that open its panels. WireHall also gives the chapter
 * and mine fight buttons a test for refusals, wires the announcement field, and shows two of the
 * buttons only when the flags of their updates are set.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public Button btn_hall_owner_view,
        btn_hall_member_view,
        btn_hall_rank_view;

    private void WireHall()
    {
        btn_hall_close.OnClick(closeGuildHallPanelBtnClick);
        btn_hall_member_view.Object.OnClick(openGuildMemberPanel);
        btn_hall_rank_view.Object.OnClick(openGuildRankPanel);
        btn_hall_signin.OnClick(openGuildSignInPanel);
        btn_hall_salary.OnClick(openGuildSalaryPanel);
        btn_hall_donate.OnClick(openGuildDonatePanel);
        btn_hall_other.OnClick(openGuildRecycling);
        btn_hall_shop.OnClick(openGuildShop);
        btn_hall_skill.OnClick(openGuildSkill);
        btn_hall_chapter.OnClick(openGuildChapter);
        // A missing guild and one below LevelOfChapters both fail the pattern and give the reason;
        // null means no refusal.
        btn_hall_chapter.RefusesFor(
            () =>
                Membership.selfGuild is { level: >= LevelOfChapters } ? null : $"联盟{LevelOfChapters}级开启",
            chapterRefusal
        );
        btn_hall_operate.OnClick(openGuildOperate);
        btn_hall_mineFight.OnClick(openGuildMineFight);
        btn_hall_mineFight.RefusesFor(V_Guild_MineFight_UI.Refusal, veinRefusal);
        WireAnnouncement();
        btn_hall_other.Active = Registry.IsWingUpdateOut;
        btn_hall_mineFight.Active = Registry.IsKitUpdateOut;
    }
}
