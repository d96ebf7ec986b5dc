/*
 * Shows one chapter as a card and handles the clicks on it. init wires the buttons and draws the
 * card; updateInfo compares its number with the guild's current chapter to tell whether it is
 * passed or current. OnClick serves both the card and its fight button and starts a battle only
 * for the current chapter, while rewardBtnClick leads to the milestones. DemandEntry is the check
 * on daily entries that battle and sweep share.
 */
namespace EmberWilds;

/// <summary>The card of a chapter of the guild.</summary>
public sealed partial class UI_GuildChapterItem : Component
{
    private const string NoEntryLeft = "次数不足，请等待明日恢复";

    public Image chapterIcon;
    public Label chapterNameTxt,
        chapterProTxt;
    public SceneObject rewardBtn,
        rewardNewTip,
        fightIcon,
        camp;
    public Button fightBtn,
        rushBtn;

    /// <summary>The chapter's number says which tent is shown.</summary>
    [Count(Colours)]
    public SceneObject[] tents;
    public int curChapterIdx;

    public void init(int chapter)
    {
        Object.OnClick(_ => OnClick());
        rewardBtn.OnClick(rewardBtnClick);
        rushBtn.OnClick(rushBtnClick);
        fightBtn.OnClick(_ => OnClick());
        // The test returns the caption of a refusal, or null when the sweep may go ahead.
        rushBtn.RefusesByCaption(() => IsDayUsedUp() ? "今天用完了" : null, caption: "快速探索");
        // Used-up entries are tested first, so a player with both reasons against him is told to
        // come back tomorrow.
        fightBtn.RefusesByCaption(
            () =>
                IsDayUsedUp() ? "明天再来"
                : GuildRoad.Refusal != null ? "先回营地"
                : null,
            caption: "进入战斗"
        );
        // updateInfo reads this number, so it is set first.
        curChapterIdx = chapter;
        updateInfo();
    }

    public void updateInfo()
    {
        int current = Registry.GuildWindows.Membership.chapter;
        bool isPassed = curChapterIdx < current,
            isCurrent = curChapterIdx == current,
            isRewardWaiting = GuildChapterMilestone.IsWaiting(curChapterIdx);
        chapterIcon.Art = Banner(curChapterIdx);
        chapterNameTxt.Text = LangUtil.getStr("章节{0}", $"{curChapterIdx}");
        chapterProTxt.Text =
            isPassed ? LangUtil.getStr("已通关")
            : isCurrent ? $"{LangUtil.getStr("进度:")}{Registry.GuildWindows.Membership.chapterProgress}%"
            : "";
        fightIcon.Active = isCurrent;
        camp.Active = isPassed;
        // Tents repeat every three chapters: chapter 4 gives 4 % 3 = 1 and shows tents[1], as
        // chapter 1 does.
        for (int i = 0; i < Colours; i++)
            tents[i].Active = i == curChapterIdx % Colours;
        // A passed chapter keeps the button only while its reward is waiting.
        rewardBtn.Active = isCurrent || isRewardWaiting;
        rewardNewTip.Active = isRewardWaiting;
        // In chapter 1, the player must fight once a day before he may sweep
        bool isFirstEntry =
            curChapterIdx == 1 && Registry.Account.GuildChaptersLeft >= DailyTries.GuildChapters;
        rushBtn.Object.Active = isCurrent && !isFirstEntry;
    }

    [PictureName]
    private static string Banner([CheckedWith("1..40")] int chapter) =>
        $"Res_Texture/ui/guild_chapter_{chapter}";

    /// <summary>
    /// goGuildChapterBattle doesn't check the entries left, so DemandEntry has to pass here first.
    /// </summary>
    public void OnClick()
    {
        int current = Registry.GuildWindows.Membership.chapter;
        if (curChapterIdx != current)
            Announce.Toast(curChapterIdx < current ? "已完成" : "暂未开启", seconds: 1);
        else if (GuildRoad.DemandHome() && DemandEntry())
            Registry.GuildWindows.ChapterWindow.goGuildChapterBattle();
    }

    public void rewardBtnClick(SceneObject? btn)
    {
        Registry.ChosenGuildChapter = this;
        // Rewards go in order of chapter: when the next one is 5, chapters 1 to 4 count as
        // claimed.
        if (curChapterIdx < Registry.Account.NextGuildChapterReward)
        {
            Announce.Toast("已领取", seconds: 1);
            return;
        }
        Registry.ShownGuildReward = curChapterIdx;
        Registry.Hud.OpenMilestones(MilestoneKind.GuildChapter);
    }

    private static bool IsDayUsedUp() => Registry.Account.GuildChaptersLeft < 1;

    private static bool DemandEntry()
    {
        if (!IsDayUsedUp())
            return true;
        Announce.Toast(NoEntryLeft);
        return false;
    }
}
