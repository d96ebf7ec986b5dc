namespace EmberWilds;

// Updates the guild's house when a new day begins
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// Asks the server for the state of the guild, when midnight has passed while the player is at home.
    /// </summary>
    public void BeginDay()
    {
        if (Membership.selfGuild != null)
            getGuildInfo();
    }

    /// <summary>
    /// Asks for the guild's place in the digging contest at the ore vein. The place may bring a reward, which the
    /// player should see before he opens the vein's window.
    /// </summary>
    private void AskForPlaceAtVein()
    {
        var day = Membership.VeinDay;
        if (
            Membership.selfGuild != null
            && PlayerLevel >= Consts.GuildVeinOpensAt
            && day.curTime.Date != Registry.LastServerTime.Date
        )
            MyHttpUtil.getGuildMineInfoQuietly(standing =>
            {
                day.ReadContest(standing);
                ForgottenPlaces.Mail(standing);
                VeinWindow.ShowDay();
                ShowDots();
            });
    }

    /// <summary>Fills the open rooms anew, since they may still show yesterday's offers.</summary>
    private void ShowDayInRooms()
    {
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
