using EmberWilds.Wire;

namespace EmberWilds;

// What the game learns when the server refuses something
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// Updates the house after a refusal, since some refusals show that something has changed in the guild.
    /// </summary>
    public void HearRefusal(string code)
    {
        switch (code)
        {
            case GuildRefusal.NotInGuild or GuildRefusal.NoRight when IsHouseOpen:
            case GuildRefusal.LeaderMustHandOver when !Membership.LeadsGuild && IsHouseOpen:
                ReopenHouse();
                break;
            case GuildRefusal.NotInGuild when Membership.selfGuild != null:
                LeaveHouse();
                break;
            case GuildRefusal.SignedWithCoins:
                PayUnansweredSigning(CoinSigning);
                break;
            case GuildRefusal.SignedWithGold:
                PayUnansweredSigning(GoldSigning);
                break;
        }
    }

    /// <summary>Tells the player why his fight doesn't count.</summary>
    public void HearFightRefused(string code)
    {
        Tell(GuildConst.ReasonOf(code));
        HearRefusal(code);
    }

    /// <summary>
    /// Tells the player when his fight can't count any more, since he is no longer in the guild or digs on after
    /// midnight. Digging at the ore vein then ends. After any other refusal the fight goes on.
    /// </summary>
    public void HearReportRefused(string code)
    {
        bool counts = code switch
        {
            GuildRefusal.NotInGuild => Membership.selfGuild == null && !Registry.IsInGuildMine,
            GuildRefusal.VeinClosed => !Registry.IsInGuildMine,
            _ => true,
        };
        if (counts)
            return;
        if (Registry.IsInGuildMine && !Registry.IsMapChanging)
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0); // this clears the messages shown before, so the reason is told after it
        HearFightRefused(code);
    }
}
