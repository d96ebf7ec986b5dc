namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// Signs in for the guild. The player pays only after the server's answer, since the server refuses a second
    /// sign-in of the same kind on one day.
    /// </summary>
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

    /// <summary>
    /// Makes the player pay for a sign-in of today that the server has recorded, but whose answer was lost.
    /// </summary>
    private void PayUnansweredSigning(GuildSignInData signing)
    {
        bool isSettled =
            signing.type == GuildSignInData.WithGold ? Membership.isSignGold : Membership.isSignSilver;
        if (!isSettled && Settle(signing))
            AskForSignings();
        OfferSignings();
    }

    /// <summary>Returns false when the player can't pay any more.</summary>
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
