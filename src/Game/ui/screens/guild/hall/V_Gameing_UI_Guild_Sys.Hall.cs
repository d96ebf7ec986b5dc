/*
 * Opens, closes and refreshes the guild's hall, whose buttons lead to the other guild windows.
 * OpenGuildHallPanel opens the hall, or only redraws it when it is already shown.
 * ShowGuildHallInfo draws the guild, scrolls the announcement to its start, counts the visit and
 * may ask for notices.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildHallPanel,
        btn_hall_close,
        btn_hall_signin,
        btn_hall_salary,
        btn_hall_donate,
        btn_hall_other,
        btn_hall_shop,
        btn_hall_skill,
        btn_hall_chapter,
        btn_hall_operate,
        btn_hall_mineFight;

    private WindowDoor HallDoor =>
        new(
            guildHallPanel,
            closeGuildHallPanelBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    public void OpenGuildHallPanel()
    {
        // A hall already shown skips HallDoor.Open and is still refreshed; otherwise nothing is
        // drawn unless the door opens.
        if (guildHallPanel.Active || HallDoor.Open())
            ShowGuildHallInfo();
    }

    public void closeGuildHallPanelBtnClick(SceneObject? btn = null) => HallDoor.Close(btn);

    public void ShowGuildHallInfo()
    {
        ShowGuild();
        hallAnnouncementScroll.ScrollToStart();
        Registry.Player.OwnRank.CountDeed(RankRule.GuildHall);
        bool hasNoPoints = GuildData.PointsToSpend() <= 0;
        if (hasNoPoints && Hub.Here is { } hub)
            MyHttpUtil.getNotice(hub.HearNotice); // the reply may also bring notices that the server sends only once, so the camp or the shelter handles all of them
    }
}
