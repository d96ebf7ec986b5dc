/*
 * Starts the battle of the guild's chapter and sets what an entry brings. goGuildChapterBattle
 * closes the window, takes an entry, tells the server, credits the contribution and sets out for
 * the map. TakeEntry is shared with the sweep, which skips the battle.
 */
namespace EmberWilds;

public partial class V_Guild_Chapter_UI
{
    public const int ExpOfEntry = 100;
    public const int ContributionOfEntry = 50;

    public void goGuildChapterBattle()
    {
        if (!GuildRoad.DemandHome())
            return;
        guild_chapter_close_btn_click();
        TakeEntry();
        Registry.IsInGuildChapter = true;
        MyHttpUtil.guildChapterOnce(ExpOfEntry, ContributionOfEntry, TellWhatEntryBrings);
        GuildData.addContribution(ContributionOfEntry);
        GuildRoad.SetOut(MapId.GuildChapter);
    }

    /// <summary>Tells the player what his entry brings.</summary>
    private static void TellWhatEntryBrings() =>
        Registry.Hud.TellNews(
            LangUtil.getStr("已参战: 贡献点+{0}，联盟经验+{1}", $"{ContributionOfEntry}", $"{ExpOfEntry}")
        );

    public static void TakeEntry()
    {
        // The count stops at 0, but the deed below is counted even then.
        if (Registry.Account.GuildChaptersLeft > 0)
        {
            Registry.Account.GuildChaptersLeft--;
            SaveUtil.saveGuildChapterInfo();
        }
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.GuildChapter);
    }
}
