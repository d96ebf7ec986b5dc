namespace EmberWilds;

// The server takes a signing, and the player pays for it
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>Signs in for the guild. The money goes only when the server has taken the signing, since it refuses a second one of the day.</summary>
    private void Sign(GuildSignInData signing)
    {
        btn_signin_silver.Usable = btn_signin_gold.Usable = false;
        MyHttpUtil.guildSignIn(
            $"{signing.type}",
            $"{signing.exp}",
            $"{signing.contribution}",
            reply =>
            {
                if (reply.IsDone() && Settle(signing))
                {
                    (signing.id, signing.name) = (Registry.UserId, Registry.Player.playerName);
                    addSignInItem(signing);
                    addGuildExpLocal(signing.exp);
                }
                OfferSignings();
            },
            OfferSignings
        );
    }

    /// <summary>Pays for a signing of today that the server has noted, but whose answer was lost. The guild has its share already.</summary>
    private void PayUnansweredSigning(GuildSignInData signing)
    {
        bool isSettled =
            signing.type == GuildSignInData.WithGold ? Membership.isSignGold : Membership.isSignSilver;
        if (!isSettled && Settle(signing))
            AskForSignings();
        OfferSignings();
    }

    /// <summary>Takes the price from the player and gives him his share. False when he can't pay any more.</summary>
    private bool Settle(GuildSignInData signing)
    {
        bool withGold = signing.type == GuildSignInData.WithGold;
        if (!(withGold ? GoldPrice.Pay(purpose: "金币签到") : CoinPrice.Pay(purpose: "硬币签到")))
            return false;
        Announce.Toast("签到成功");
        GuildData.addContribution(signing.contribution);
        Membership.NoteSigning(withGold);
        ShowDots();
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.PaidGuildSignIn);
        return true;
    }
}
