/*
 * Checks what the shelter's screen shows without a tap: buttons that depend on level and account,
 * and a follower's message that goes away with time. Both tests make their own session, then read
 * the active state of objects through Registry.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class RootTests
{
    [Theory]
    [InlineData(7, false, false)]
    [InlineData(8, true, false)]
    [InlineData(10, true, true)]
    public void Buttons_appear_with_the_players_level_and_in_the_camp(
        int level,
        bool canCraft,
        bool hasCampKeys
    )
    {
        var account = hasCampKeys ? Account.Camp : Account.New;
        using var session = new Session(new SessionSetup { Account = account, Level = level });
        var third = Registry.ShelterWindows;
        // The button and the rule in SaveUtil have to agree, and both change between level 7 and
        // level 8.
        Assert.Equal(
            (canCraft, canCraft),
            (third.WorkbenchKey.Parent!.Active, SaveUtil.IsFacilityOpen(System_Name_All.make))
        );
        Assert.Equal(hasCampKeys, third.btnFriend.Parent!.Active);
        Assert.Equal(hasCampKeys, Registry.RewardWindows.PetKey.Object.Parent!.Active);
    }

    [Fact]
    public void A_followers_message_disappears_after_a_while_but_not_during_a_story()
    {
        using var session = new Session(Account.Mid);
        var third = Registry.ShelterWindows;
        third.ShowFirstFollowersHealth(healthChange: 5);
        // Three seconds under a scene don't use up the message's time, since it is still active
        // afterwards. Once the player is in control again, one second is enough to remove it.
        Registry.InControl = Guide.Scene;
        session.Run(3);
        Assert.True(third.FirstFollowerFace.healed.Object.Active);
        Registry.InControl = Guide.Player;
        session.Run(1);
        Assert.False(third.FirstFollowerFace.healed.Object.Active);
    }
}
