namespace EmberWilds;

// An entry into the current chapter, and what it brings the guild and the player
public partial class V_Guild_Chapter_UI
{
    /// <summary>The experience that the guild gains each time that a member fights or sweeps a chapter.</summary>
    public const int ExpOfEntry = 100;

    /// <summary>The points that a member earns each time that he fights or sweeps a chapter.</summary>
    public const int ContributionOfEntry = 50;

    /// <summary>Sets out for the guild's current chapter.</summary>
    public void goGuildChapterBattle()
    {
        if (!GuildRoad.MaySetOut())
            return;
        guild_chapter_close_btn_click();
        TakeEntry();
        Registry.IsInGuildChapter = true;
        MyHttpUtil.guildChapterOnce(ExpOfEntry, ContributionOfEntry, TellWhatEntryBrings);
        GuildData.addContribution(ContributionOfEntry);
        GuildRoad.SetOut(MapId.GuildChapter);
    }

    /// <summary>
    /// Tells the player what his entry brings, once the server has accepted it. Only then it is sure that he
    /// is still a member.
    /// </summary>
    private static void TellWhatEntryBrings() =>
        Registry.Hud.TellNews(
            LangUtil.getStr("已参战: 贡献点+{0}，联盟经验+{1}", $"{ContributionOfEntry}", $"{ExpOfEntry}")
        );

    /// <summary>Uses up an entry of today. A fight and a sweep cost the same, and count alike.</summary>
    public static void TakeEntry()
    {
        if (Registry.Account.GuildChaptersLeft > 0)
        {
            Registry.Account.GuildChaptersLeft--;
            SaveUtil.saveGuildChapterInfo();
        }
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.GuildChapter);
    }
}
