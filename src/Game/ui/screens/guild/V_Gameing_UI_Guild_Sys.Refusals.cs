using EmberWilds.Wire;

namespace EmberWilds;

// The server refuses something: some refusals tell the player what he doesn't know yet
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Some refusals tell the player what he doesn't know yet.</summary>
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

    /// <summary>What he did in a fight doesn't count. He reads why, also when he is on his way home.</summary>
    public void HearFightRefused(string code)
    {
        Tell(GuildConst.ReasonOf(code));
        HearRefusal(code);
    }

    /// <summary>What was done for the guild stays done, unless he is no member any more, or digs on after midnight.</summary>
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
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0); // which clears what was told before
        HearFightRefused(code);
    }
}
