/*
 * Checks that achievements are paid once and that their progress is counted rightly. The window
 * tests start with AtReached, which reports kills, opens the achievement list and leaves a session
 * for the caller to dispose of. They then compare gold and the number of waiting rewards before
 * and after the tap. The progress tests need no window: they change the gear or the saved progress
 * and ask AchieveProgress again.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class AchievementWindowTests
{
    private static int Gold => Registry.Player.Bag.getItemCount(ItemKey.Gold);

    private static Session AtReached(int level, int kills = 10)
    {
        var session = new Session(new SessionSetup { Account = Account.Camp, Level = level });
        // Kills are reported one by one and before the window opens, so that the list already
        // shows the finished achievements.
        for (int i = 0; i < kills; i++)
            Registry.Player.Achievements.check_Achieve_kill_monster_count();
        session.Tap("btnBarOpen");
        session.Tap("UI_ACHIEVE_BTN_J");
        session.Tap("ACHIEVE_TAB_ARR");
        return session;
    }

    [Theory]
    [InlineData(7, 0)]
    [InlineData(8, 10)]
    public void Achievements_are_rewarded_only_from_level_eight_on(int level, int paid)
    {
        using var session = AtReached(level);
        var (waiting, before) = (Registry.RewardWindows.achieve_cur_can_get_count, Gold);
        // This makes sure that the chosen achievement is the one for ten kills, on which the
        // expected ten gold rest.
        Assert.Equal("击败10个怪物。", Registry.ChosenAchievement!.Record.desc[..8]);
        session.Tap("achieve_info_get_reward_btn");
        // The direct call comes on top of the tap, and gold may still rise only once.
        Registry.RewardWindows.getAchieveRewardBtnClick();
        Assert.Equal(
            (before + paid, waiting - (paid > 0 ? 1 : 0)),
            (Gold, Registry.RewardWindows.achieve_cur_can_get_count)
        );
        session.Run(1);
        session.Restart();
        Assert.Equal(before + paid, Gold);
        // After the restart the mark must show only if the level allows rewards and more than the
        // one just taken was waiting.
        Assert.Equal(level >= 8 && waiting > 1, Registry.RewardWindows.achieve_main_btn_tip_icon.Active);
    }

    [Fact]
    public void A_player_who_comes_back_finds_the_next_reward_chosen()
    {
        using var session = AtReached(level: 8, kills: 50);
        ComeBack(); // when the window is first opened, new achievements come before the others; the test needs the usual order
        session.Tap("achieve_info_get_reward_btn");
        // The window is opened afresh after a reward was taken, and it must then choose an
        // achievement that still has one waiting.
        ComeBack();
        Assert.True(Registry.ChosenAchievement!.IsWaiting);

        void ComeBack()
        {
            session.Tap("achieve_close_btn");
            session.Tap("UI_ACHIEVE_BTN_J");
            session.Tap("ACHIEVE_TAB_ARR");
        }
    }
}

public sealed class AchievementProgressTests : AccountGame
{
    /// <summary>
    /// Progress is worked out anew at each call, so a test can change the save between two calls.
    /// </summary>
    private static AchieveProgress Of(string key) =>
        AchieveProgress.Of(GdeRootUtil.Needed<GDEAchieveRootData>(key));

    [Fact]
    public void The_achievement_for_a_full_wardrobe_counts_the_filled_slots()
    {
        const string fullWardrobe = "achieve206_1";
        // All slots are emptied, so none of the 3 + 5 = 8 count as filled.
        Player.UsualGear.Slots.AsSpan().Clear();
        Player.UsualWeapons.Slots.AsSpan().Clear();
        Assert.Equal((0, 3 + 5), (Of(fullWardrobe).Now, Of(fullWardrobe).Goal));
    }

    [Fact]
    public void Some_achievements_say_what_is_still_missing()
    {
        const string setOfGear = "achieve304_1",
            petsOfRarity = "achieve506_1",
            singleDeed = "achieve503_1";
        Assert.Equal((0, 5, "已制作完成部位：暂无完成部位"), Parts(setOfGear));
        // After the name of each group come five flags, one for each piece. Group 2 has its first
        // and third set, which gives 2 of 5; the full group 3 must not add to this achievement.
        Save("Player_Achieve_For_Group_Equip_Progress", "group2_1_0_1_0_0|group3_1_1_1_1_1");
        Assert.Equal((2, 5, "已制作完成部位：衣服完成 裤子完成 "), Parts(setOfGear));
        SaveUtil.saveAchievePetRarityAbout(kind: 0, Rarity.Pink);
        var (pets, goal, lacking) = Of(petsOfRarity);
        Assert.Equal((1, 10), (pets, goal));
        Assert.StartsWith("未达成的宠物:" + GdeRootUtil.Needed<GDEItemRootData>("pet2_0_1").name, lacking);
        Assert.Equal((0, 1, ""), Parts(singleDeed));

        (int, int, string) Parts(string key) => (Of(key).Now, Of(key).Goal, Of(key).Details);
    }
}
