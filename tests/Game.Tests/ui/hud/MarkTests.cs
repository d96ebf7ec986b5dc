/*
 * Checks that a dot on the screen is worked out again from saved data after a restart. Each test
 * opens a session, changes the account so that a dot is due, restarts, lets the game run for a
 * moment and looks for the dot. The change has to reach the save before the restart, or there is
 * nothing left to compute the dot from.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>The game computes the marks from the account, so they are still there after a restart.</summary>
public sealed class MarkTests
{
    /// <summary>
    /// The row below passes the difference to this level, so a player at level 30 would gain 8.
    /// </summary>
    private const int LevelWithRecipe = 38;

    /// <summary>
    /// The actions run only after the test has opened its session, which is why they can use
    /// Registry.
    /// </summary>
    public static TheoryData<Account, string, Action<PlayerObj>> Marks =>
        new()
        {
            { Account.Mid, "UI_MINI_N", player => player.Talents.EarnPoint() },
            {
                Account.Mid,
                "UI_MINI_Mail",
                _ => SaveUtil.saveOneMail(new(Util.genMailLocalKey(), "信", content: ""))
            },
            { Account.Mid, "diaryNewPoint", _ => SaveUtil.saveNewDiary("102") },
            {
                Account.Mid,
                "UI_PET_BTN_NEW_ICON",
                player => player.Bag.Gain(new CollectObj("pet1_0_4", 1), PlayerItemListObj.NotInServerLog)
            },
            { Account.Mid, "makePoint", player => player.levelUp(LevelWithRecipe - player.curLevel) },
            { Account.Mid, "makePoint", _ => Registry.Hud.playStory(StoryId.Cook) },
            {
                Account.Mid,
                "UI_MINI_Achieve",
                _ =>
                    Registry.Player.Achievements.getNewAchieve(
                        Registry.Player.Achievements.achieveTypeArr[0],
                        curLevel: 1
                    )
            },
            { Account.Mid, "newMark", _ => ForgetTalents() },
        };

    [Theory, MemberData(nameof(Marks))]
    public void Each_dot_is_still_there_after_a_restart(Account account, string mark, Action<PlayerObj> earn)
    {
        using var session = new Session(account);
        earn(session.Player);
        session.Restart();
        session.Run(2);
        Assert.True(session.Find(mark).Active);
    }

    [Fact]
    public void Gold_for_a_place_in_the_ranking_still_has_its_dot_after_a_restart()
    {
        const int dayOfContest = 3;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = dayOfContest });
        var account = Registry.Account;
        account.PowerLikesLeft = 0; // a like that is left would be marked, too
        SaveUtil.SaveIdleRewardAndLikes();
        // With both gifts taken, they cannot be the cause of the dot.
        account.OwnZonePowerGiftTaken = account.AllZonesPowerGiftTaken = 1;
        SaveUtil.savePowerQuestFreeInfo();
        session.Player.AnnouncedPower = 500_000;
        MyHttpUtil.updatePowerRank();
        session.Restart();
        session.Run(3);
        Assert.True(Registry.Hud.btnPowerRankAlertPoint.Active);
    }

    /// <summary>
    /// Clears the list in memory and saves the follower, since the restart reads the save. It needs
    /// a current follower.
    /// </summary>
    private static void ForgetTalents()
    {
        Registry.Follower!.Talents.curGetTalentList.Clear();
        SaveUtil.saveCurFollowerFightInfo(slot: 1);
    }
}
