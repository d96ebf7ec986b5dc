/*
 * Checks how milestone rewards are shown, claimed and recorded, partly by taps in the window and
 * partly on Milestone, Ladders and RankMilestone directly. xUnit makes a new instance of the class
 * for each test case, so each has its own session, which Dispose ends. The tests set the reached
 * level and the last claimed step on the account first, because these two decide which reward
 * comes next. They must do so before the window opens or Milestone.Next is called.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MilestoneTests : IDisposable
{
    private readonly Session _session = new(Account.Late);
    /// <summary>
    /// A property and not a field, so that after a restart it reads the account which Registry
    /// holds then.
    /// </summary>
    private static SysObj PlayerAccount => Registry.Account;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void A_jewel_reward_is_paid_once()
    {
        Ways.ToGameRoom.Take(_session);
        Ways.ScoreWithJewels(points: 1250);
        _session.Talk(System_Name_All.game_clear_three);
        // 1250 points do not reach the third reward, so its claim button has to be off.
        _session.Tap("reward_items[2]");
        Assert.False(Registry.Hud.normalRewardClaimBtn.Usable);
        _session.Tap("normalRewardCloseBtn");

        _session.Tap("reward_items[1]");
        const int coinsOfReward = 900;
        // Computed before the claim, so a second payment would show as 900 coins too many.
        int withReward = Purse.Held(ItemKey.Coins) + coinsOfReward;
        _session.Tap("normalRewardClaimBtn");
        // Calls the handler directly, past the state of the button, so the handler itself has to
        // refuse the second claim.
        Registry.Hud.normalRewardClaimBtnClick();
        _session.Tap("normalRewardCloseBtn");
        Assert.True(Registry.JewelGameWindow!.canMove);
        _session.Tap("reward_items[1]");
        Registry.Hud.normalRewardClaimBtnClick();
        Assert.True(Registry.Hud.normalRewardHasGetArr[0].Active);
        Assert.Equal(withReward, Purse.Held(ItemKey.Coins));

        // After a restart the values come from the save, which must hold both the coins and the
        // mark of reward 1, while reward 0 stays unclaimed.
        _session.Restart();
        Assert.Equal(
            (withReward, true, false),
            (Purse.Held(ItemKey.Coins), IsClaimed(reward: 1), IsClaimed(reward: 0))
        );

        static bool IsClaimed(int reward) => PlayerAccount.JewelGame.getStatus(reward) == 1;
    }

    [Fact]
    public void A_claim_leads_to_the_next_milestone_and_the_last_one_ends_the_track()
    {
        (PlayerAccount.ShelterLevel, PlayerAccount.ClaimedShelterMilestone) = (80, 78);
        // With 78 claimed at level 80, two claims reach the end: the first leads on to the reward
        // titled 80, the second sets ClaimedShelterMilestone to 80.
        Registry.Hud.OpenMilestones(MilestoneKind.Shelter);
        _session.Tap("normalRewardClaimBtn");
        // Right after a claim the window is on its way to the next reward and cannot be closed
        // with its button. At the end of the track the button works again.
        Assert.False(Registry.Hud.normalRewardCloseBtn.Usable);
        _session.Run(1);
        Assert.Equal(
            ("80级奖励", true),
            (Registry.Hud.normalRewardTitleTxt.Text, Registry.Hud.normalRewardClaimBtn.Usable)
        );
        _session.Tap("normalRewardClaimBtn");
        _session.Run(1);
        Assert.Equal(80, PlayerAccount.ClaimedShelterMilestone);
        Assert.True(Registry.Hud.normalRewardCloseBtn.Usable && Registry.Hud.normalRewardHasGetArr[0].Active);
        Assert.False(Registry.Hud.ShelterWindows.baseCityInfoRewardBtn.Active);
    }

    [Fact]
    public void The_milestones_do_not_open_again_when_the_player_closes_them_after_a_claim()
    {
        (PlayerAccount.ShelterLevel, PlayerAccount.ClaimedShelterMilestone) = (80, 1);
        Registry.Hud.OpenMilestones(MilestoneKind.Shelter);
        _session.Tap("normalRewardClaimBtn");
        // Goes back before the next milestone has appeared. The second that follows is the time in
        // which it would show up, as in the test above.
        _session.Back();
        _session.Run(1);
        Assert.False(Registry.Hud.normal_reward_main.Active);
    }

    [Fact]
    public void The_limit_challenge_pays_at_its_first_level_and_then_at_every_fifth()
    {
        (PlayerAccount.LimitChallengeProficiency, PlayerAccount.NextLimitChallengeMilestone) = (7, 0);
        // At proficiency 7 the steps 1 and 5 are ready and get marked. Step 10 is not, so its
        // title is still listed, the climb stops there and 10 stays the next milestone.
        Assert.Equal(["1级奖励", "5级奖励", "10级奖励"], Climb(MilestoneKind.LimitChallengeProficiency));
        Assert.Equal(10, PlayerAccount.NextLimitChallengeMilestone);
    }

    [Fact]
    public void The_rescue_hands_out_its_things_one_by_one()
    {
        (PlayerAccount.RescueLevel, PlayerAccount.ClaimedRescueMilestone) = (90, 70);
        var milestone = Milestone.Next(MilestoneKind.RescueLevel)!;
        // Payment lists single things: rewards of 2 and 3 pieces would give 5 entries. As a step
        // of this track has three rewards, more than 3 entries prove that larger counts are split.
        Assert.Equal(milestone.Rewards.Sum(reward => reward.count), milestone.Payment.Count());
        Assert.True(milestone.Payment.Count() > 3);
    }

    /// <summary>All places of a group, such as 11 to 20, are worth the same.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 3600)]
    [InlineData(2, 2700)]
    [InlineData(11, 1800)]
    [InlineData(1000, 400)]
    [InlineData(1001, 300)]
    public void Each_place_in_a_ranking_is_worth_its_number_of_coins(int rank, int coins) =>
        Assert.Equal(coins, RankMilestone.CoinsFor(rank));

    [Theory]
    [InlineData(MilestoneKind.LimitChallengeProficiency)]
    [InlineData(MilestoneKind.Mine)]
    [InlineData(MilestoneKind.Abyss)]
    [InlineData(MilestoneKind.PetMerges)]
    [InlineData(MilestoneKind.RescueLevel)]
    [InlineData(MilestoneKind.AccessoryMerges)]
    [InlineData(MilestoneKind.AbyssNightmare)]
    [InlineData(MilestoneKind.MineNightmare)]
    public void Each_step_of_a_track_has_three_rewards(int kind)
    {
        var track = Ladders.Of(kind)!;
        // Claimed() returns a reference, so the addition changes the stored step itself. That
        // moves Next on and ends the loop once it has passed Last.
        for (; track.Next <= track.Last; track.Claimed() += track.StepsBetweenRewards)
            Assert.True(track.Rewards(track.Next).Count == 3, $"{track.Next}");
    }

    /// <summary>Claims all rewards that are ready. Returns their titles, and that of the next reward.</summary>
    private static List<string> Climb(int kind)
    {
        List<string> shown = [];
        while (Milestone.Next(kind) is { } next)
        {
            // Added before the check, so the list ends with the first reward that is not ready
            // yet, if there is one.
            shown.Add(next.Title);
            if (!next.IsReady)
                break;
            // Moves the track on. Without it Milestone.Next would give the same step again and the
            // loop would not end.
            next.Mark();
        }
        return shown;
    }
}
