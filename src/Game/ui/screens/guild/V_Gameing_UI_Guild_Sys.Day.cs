namespace EmberWilds;

// A new day begins in the rooms of the guild
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Reads anew how the guild stands, after midnight has passed while the player is at home.</summary>
    public void BeginDay()
    {
        if (Membership.selfGuild != null)
            getGuildInfo();
    }

    /// <summary>Asks how the guild stands at the ore vein. Its place may have a reward, of which the vein's window would learn only when it opens.</summary>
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

    /// <summary>Fills the rooms that are open anew: they would still offer what yesterday had left.</summary>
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
