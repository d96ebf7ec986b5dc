/*
 * Takes the player straight to one page of the guild's house. jumpToGuild remembers the page and
 * asks the server for the guild; the reply opens the hall first and then the page over it. Without
 * a guild the jump ends in a short notice.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    private const int NoJump = -1;

    /// <summary>
    /// The page that opens once the server has told of the player's guild: a <see cref="FeatureKind"/>, or
    /// <see cref="NoJump"/>.
    /// </summary>
    public int jumpToGuildType = NoJump;

    /// <param name="openType">The page: a <see cref="FeatureKind"/>.</param>
    public void jumpToGuild(int openType)
    {
        if (!DemandLevel(Consts.GuildOpensAt, "联盟{0}级开启"))
            return;
        jumpToGuildType = openType;
        MyHttpUtil.getUserGuildInfo(
            OnSameMap.Call<JsonElement>(onJumpToGuildGetInfoSucc),
            getUserGuildInfoFail
        );
    }

    public void onJumpToGuildGetInfoSucc(JsonElement reply)
    {
        // The page is taken and cleared before anything can return, so a finished jump leaves no
        // page behind.
        int page = jumpToGuildType;
        jumpToGuildType = NoJump;
        // Unlike getUserGuildInfoSucc, this opens no guild list when the player has no guild.
        if (!TakeGuild(reply))
        {
            Announce.Toast("尚未加入联盟", seconds: 1);
            return;
        }
        OpenGuildHallPanel();
        // The page opens only over a hall that is really showing.
        if (guildHallPanel.Active)
            OpenPage(page);
    }

    private void OpenPage(int page)
    {
        switch (page)
        {
            // Must stand before the plain case, which would otherwise take every level: a guild at
            // level 1 gets the notice, and at level 2 the chapters open.
            case FeatureKind.GuildChapters when Membership.selfGuild!.level < LevelOfChapters:
                Announce.Toast(LangUtil.getStr("联盟达到{0}级开启", $"{LevelOfChapters}"));
                break;
            case FeatureKind.GuildChapters:
                openGuildChapter();
                break;
            // If the level is too low, no later case matches and the player stays in the hall, as
            // with an unknown page.
            case FeatureKind.GuildBosses when DemandLevel(Consts.GuildBossesOpenAt, "{0}级开启"):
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
}
