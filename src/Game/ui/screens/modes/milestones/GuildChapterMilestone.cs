/*
 * Offers the guild reward for the chapter in Registry.ShownGuildReward, which must be set before
 * the object is created. Rewards are claimed in the order of the chapters, and
 * NextGuildChapterReward counts them.
 */
namespace EmberWilds;

/// <summary>The reward for a chapter that the guild has passed.</summary>
public sealed class GuildChapterMilestone : Milestone
{
    private const int LastChapter = V_Guild_Chapter_UI.LastChapter,
        Whole = 100;

    private readonly int _chapter = Registry.ShownGuildReward;

    private static GuildData Guild => Registry.GuildWindows.Membership;

    public override string Title => LangUtil.getStr("联盟副本奖励");
    public override string Tip => LangUtil.getStr("通关章节{0}可领取", $"{_chapter}");
    public override List<CollectObj> Rewards =>
        RewardsOf(GdeRootUtil.getRootData<GDENormalRewardRootData>($"guild_chapter_{_chapter}"));

    /// <summary>
    /// With the guild in chapter 5, chapters up to 4 wait unless claimed. No chapter follows the
    /// last one, so that one needs a progress of 100 instead.
    /// </summary>
    public override bool IsReady => IsWaiting(_chapter);

    public override string? Refusal =>
        _chapter == Registry.Account.NextGuildChapterReward ? null : "请先领取前面章节的奖励";

    /// <summary>Whether the reward for a chapter waits.</summary>
    public static bool IsWaiting(int chapter) =>
        chapter >= Registry.Account.NextGuildChapterReward
        && (chapter < Guild.chapter || (Guild.chapter == LastChapter && Guild.chapterProgress == Whole));

    public override void Mark()
    {
        // This moves on by one and ignores _chapter, so it fits only the chapter for which Refusal
        // is null.
        Registry.Account.NextGuildChapterReward++;
        SaveUtil.saveGuildChapterInfo();
    }

    public override void TellOwner() => Announce.To(() => Registry.ChosenGuildChapter?.init(_chapter));
}
