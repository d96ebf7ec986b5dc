/*
 * Brings the guild screens up to date with the day. BeginDay asks for the guild's news only if the
 * player has a guild; the reply handling in HearNews then calls AskForPlaceAtVein and
 * ShowDayInRooms.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public void BeginDay()
    {
        if (Membership.selfGuild != null)
            getGuildInfo();
    }

    /// <summary>Asks for the guild's place in the contest at the ore vein.</summary>
    private void AskForPlaceAtVein()
    {
        var day = Membership.VeinDay;
        // Skips the request if day.curTime already falls on the date of the last server time, or
        // if the vein isn't open to the player yet.
        if (
            Membership.selfGuild != null
            && PlayerLevel >= Consts.GuildVeinOpensAt
            && day.curTime.Date != Registry.LastServerTime.Date
        )
            MyHttpUtil.getGuildMineInfoQuietly(standing =>
            {
                // The standing is read first, because the vein window and the dots are drawn from
                // the day it fills.
                day.ReadContest(standing);
                ForgottenPlaces.Mail(standing);
                VeinWindow.ShowDay();
                ShowDots();
            });
    }

    private void ShowDayInRooms()
    {
        // These three panels are redrawn only while open; the windows below are called in any
        // case.
        if (guildSignInPanel.Active)
            OfferSignings();
        if (guildDonatePanel.Active)
            ShowGuildDonatenPanelData();
        if (guildSalaryPanel.Active)
            ShowGuildSalaryPanelData();
        RecyclingWindow.ShowDay();
        ShopWindow.ShowDay();
        ChapterWindow.ShowEntries();
        VeinWindow.ShowDay();
    }
}
