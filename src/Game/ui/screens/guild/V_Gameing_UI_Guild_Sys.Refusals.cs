using EmberWilds.Wire;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// Acts on what a refusal tells: the player has lost his place in the guild, or has signed in today already.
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

    public void HearFightRefused(string code)
    {
        Tell(GuildConst.ReasonOf(code));
        HearRefusal(code);
    }

    /// <summary>Tells the player when his fight doesn't count.</summary>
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
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0); // the journey clears all messages, so the reason is told afterwards
        HearFightRefused(code);
    }
}
