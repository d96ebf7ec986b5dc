using System.Text.Json;

namespace EmberWilds;

// Signing in for the guild, once a day with coins and once with gold
public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildSignInPanel,
        btn_signin_close,
        signedSilver,
        signedGold;

    /// <summary>Signs in with coins.</summary>
    public Button btn_signin_silver;
    public Button btn_signin_gold;
    public ScrollView signInScrollView;
    public Label silver_sign_txt,
        gold_sign_txt,
        signInLogTxt,
        signInSilverPrice,
        signInGoldPrice;

    public ServerListNote signInNote;

    /// <summary>The log, newest first.</summary>
    public List<GuildSignInData> curSignInList = [];

    private WindowDoor SignInDoor =>
        new(guildSignInPanel, closeGuildSignInPanelBtnClick, Door.ClosesOnBackKey);

    private static Price CoinPrice => new(GuildConst.dailyGuildSignSilver, Currency.Coins);

    private static Price GoldPrice => new(GuildConst.dailyGuildSignGold, Currency.Gold);

    private void WireSignIn()
    {
        btn_signin_close.OnClick(closeGuildSignInPanelBtnClick);
        btn_signin_silver.OnClick(signInSilverBtnOnClick);
        btn_signin_silver.RefusesWhile(
            () => !CoinPrice.IsAffordable,
            redraw: () => CoinPrice.Show(signInSilverPrice)
        );
        btn_signin_gold.RefusesWhile(
            () => !GoldPrice.IsAffordable,
            redraw: () => GoldPrice.Show(signInGoldPrice)
        );
        btn_signin_gold.OnClick(signInGoldBtnOnClick);
        silver_sign_txt.Text = Gains(GuildConst.addExpSignSilver, GuildConst.addContributionSignSilver);
        gold_sign_txt.Text = Gains(GuildConst.addExpSignGold, GuildConst.addContributionSignGold);
    }

    private static string Gains(int exp, int contribution) =>
        LangUtil.getStr("联盟经验:+{0}", $"{exp}") + "\n" + LangUtil.getStr("贡献点:+{0}", $"{contribution}");

    public void openGuildSignInPanel(SceneObject? btn = null)
    {
        if (!SignInDoor.Open())
            return;
        OfferSignings();
        AskForSignings();
    }

    public void closeGuildSignInPanelBtnClick(SceneObject? btn)
    {
        signInNote.Forget();
        SignInDoor.Close(btn);
    }

    /// <summary>Shows which of the two signings are still open today, and their prices.</summary>
    private void OfferSignings()
    {
        signedSilver.Active = Membership.isSignSilver;
        signedGold.Active = Membership.isSignGold;
        btn_signin_silver.Usable = !Membership.isSignSilver;
        btn_signin_gold.Usable = !Membership.isSignGold;
        CoinPrice.Show(signInSilverPrice);
        GoldPrice.Show(signInGoldPrice);
    }

    // ---- the log

    private void AskForSignings()
    {
        curSignInList = [];
        ShowGuildSignInPanelData();
        signInNote.Ask((hear, fail) => MyHttpUtil.getGuildSignLog(hear, fail), getGuildSignLogData);
    }

    public void getGuildSignLogData(JsonElement reply)
    {
        curSignInList.AddRange(GuildRows.Of(reply, "logs", GuildSignInData.Read));
        ShowGuildSignInPanelData();
        if (curSignInList.Count == 0)
            signInNote.Say("还没有人签到");
    }

    public void addSignInItem(GuildSignInData signing)
    {
        curSignInList.Insert(0, signing);
        signInNote.Object.Active = false;
        ShowGuildSignInPanelData();
    }

    public void ShowGuildSignInPanelData()
    {
        signInLogTxt.Text = string.Join('\n', curSignInList.Select(getSiginInfoByData));
        signInScrollView.ScrollToStart();
    }

    public string getSiginInfoByData(GuildSignInData signing)
    {
        string kind =
            signing.type == GuildSignInData.WithGold
                ? $"[FFFA3A][{LangUtil.getStr("金币签到")}][-]"
                : $"[{LangUtil.getStr("硬币签到")}]";
        return LangUtil.getStr(
            "{0}{1}，经验+{2}",
            ShownName.Of(signing.name, otherwise: "神秘组织"),
            kind,
            $"{signing.exp}"
        );
    }

    // ---- signing in

    public void signInSilverBtnOnClick(SceneObject? btn) =>
        AskToSign(CoinPrice, "是否花费{0}硬币签到", "硬币不足", useMoneyGuildSignSilver);

    public void signInGoldBtnOnClick(SceneObject? btn) =>
        AskToSign(GoldPrice, "是否花费{0}金币签到", "金币不足", useMoneyGuildSignGold);

    private static void AskToSign(Price price, string question, string shortage, Action sign)
    {
        Audio_Util.Play("ui_click");
        if (price.IsAffordable)
            AskToPay(price, question, sign);
        else
            Announce.Toast(shortage);
    }

    public void useMoneyGuildSignSilver() => Sign(CoinSigning);

    public void useMoneyGuildSignGold() => Sign(GoldSigning);

    /// <summary>A signing with coins, and what it brings.</summary>
    private static GuildSignInData CoinSigning =>
        new()
        {
            type = GuildSignInData.WithCoins,
            exp = GuildConst.addExpSignSilver,
            contribution = GuildConst.addContributionSignSilver,
        };

    /// <summary>A signing with gold, and what it brings.</summary>
    private static GuildSignInData GoldSigning =>
        new()
        {
            type = GuildSignInData.WithGold,
            exp = GuildConst.addExpSignGold,
            contribution = GuildConst.addContributionSignGold,
        };

    /// <summary>The money goes only when the server has taken the signing: it refuses a second one of the day.</summary>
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

    /// <summary>The server has noted a signing of today whose answer was lost. The guild has its share already.</summary>
    private void PayUnansweredSigning(GuildSignInData signing)
    {
        bool isSettled =
            signing.type == GuildSignInData.WithGold ? Membership.isSignGold : Membership.isSignSilver;
        if (!isSettled && Settle(signing))
            AskForSignings();
        OfferSignings();
    }

    /// <summary>The player pays, and gets his share. False: he can't pay any more.</summary>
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
