using System.Text.Json;

namespace EmberWilds;

// The ways into the house, and what they lead to
public partial class V_Gameing_UI_Guild_Sys
{
    private const int NoJump = -1;

    /// <summary>The guild's level from which on its chapters are open.</summary>
    private const int LevelOfChapters = 2;

    public Button btn_open_guild;

    /// <summary>The number by which quests name the page that the player wants to see.</summary>
    public int jumpToGuildType = NoJump;

    private static int PlayerLevel => Registry.Player.curLevel;

    private void WireEntry()
    {
        btn_open_guild.OnClick(openGuildWindow);
        EntryKey.TellLevel(btn_open_guild.Object, Consts.GuildOpensAt);
    }

    /// <summary>Opens the hall of the player's guild, or the list of guilds if he has none.</summary>
    public void openGuildWindow(SceneObject? btn = null)
    {
        if (Registry.IsInGuildBossFight)
            return;
        if (IsOpenFrom(Consts.GuildOpensAt, "{0}级开启"))
            MyHttpUtil.getUserGuildInfo(
                OnSameMap.Call<JsonElement>(getUserGuildInfoSucc),
                getUserGuildInfoFail
            );
    }

    /// <summary>What the player did has changed the guild. Nothing when he has left the hall since.</summary>
    public void ReadHallAnew()
    {
        if (guildHallPanel.Active)
            openGuildWindow();
    }

    public void getUserGuildInfoSucc(JsonElement reply)
    {
        if (TakeGuild(reply))
            OpenGuildHallPanel();
        else
            OpenGuildListPanel();
    }

    /// <summary>The request has told the player already.</summary>
    public void getUserGuildInfoFail(string info) { }

    /// <param name="openType">The number by which quests name the page.</param>
    public void jumpToGuild(int openType)
    {
        if (!IsOpenFrom(Consts.GuildOpensAt, "联盟{0}级开启"))
            return;
        jumpToGuildType = openType;
        MyHttpUtil.getUserGuildInfo(
            OnSameMap.Call<JsonElement>(onJumpToGuildGetInfoSucc),
            getUserGuildInfoFail
        );
    }

    public void onJumpToGuildGetInfoSucc(JsonElement reply)
    {
        int page = jumpToGuildType;
        jumpToGuildType = NoJump;
        if (!TakeGuild(reply))
        {
            Announce.Toast("尚未加入联盟", seconds: 1);
            return;
        }
        OpenGuildHallPanel();
        if (guildHallPanel.Active)
            OpenPage(page);
    }

    private void OpenPage(int page)
    {
        switch (page)
        {
            case FeatureKind.GuildChapters when Membership.selfGuild!.level < LevelOfChapters:
                Announce.Toast(LangUtil.getStr("联盟达到{0}级开启", $"{LevelOfChapters}"));
                break;
            case FeatureKind.GuildChapters:
                openGuildChapter();
                break;
            case FeatureKind.GuildBosses when IsOpenFrom(Consts.GuildBossesOpenAt, "{0}级开启"):
                openGuildOperate();
                break;
            case FeatureKind.GuildSignIn:
                openGuildSignInPanel();
                break;
            case FeatureKind.GuildDonation:
                openGuildDonatePanel();
                break;
            case FeatureKind.GuildRecycling:
                openGuildRecycling();
                break;
        }
    }

    // ---- what several rooms do

    /// <summary>The money that is asked for stands over the question.</summary>
    private static void AskToPay(Price price, string question, Action pay) =>
        V_Gameing_Message.Show(
            LangUtil.getStr(question, $"{price.Amount}"),
            pay,
            thing: new(price.Kind == Currency.Gold ? ItemKey.Gold : ItemKey.Coins, price.Amount)
        );

    private static bool IsOpenFrom(int level, string refusal)
    {
        if (PlayerLevel >= level)
            return true;
        Announce.Toast(LangUtil.getStr(refusal, $"{level}"), seconds: 1);
        return false;
    }

    // ---- the windows that have a class of their own

    /// <summary>Opens the scrapyard, where scrap is pressed into coins.</summary>
    public void openGuildRecycling(SceneObject? btn = null) => RecyclingWindow.openWindows(btn);

    public void openGuildChapter(SceneObject? btn = null) => ChapterWindow.openGuildChapter(btn);

    public void openGuildShop(SceneObject? btn) => ShopWindow.openGuildShop(btn);

    public void openGuildSkill(SceneObject? btn) => SkillWindow.openSkillPanel(btn);

    /// <summary>Opens the ore vein, where the guilds dig against each other.</summary>
    public void openGuildMineFight(SceneObject? btn) => VeinWindow.openGuildmineFight(btn);

    /// <summary>Opens the list of the guild's bosses.</summary>
    public void openGuildOperate(SceneObject? btn = null) => GuildBossWindow.OpenBossList(looksForBoss: false);
}
