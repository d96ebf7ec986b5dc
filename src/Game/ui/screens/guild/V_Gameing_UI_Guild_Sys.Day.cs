namespace EmberWilds;

// A new day begins in the rooms of the guild
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Midnight has passed while the player is at home.</summary>
    public void BeginDay()
    {
        if (Membership.selfGuild != null)
            getGuildInfo();
    }

    /// <summary>A guild's place has a reward, which the vein's window would learn of only when it opens; one that is open shows the new day.</summary>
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

    /// <summary>A room that was open at midnight still offers what yesterday had left.</summary>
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
