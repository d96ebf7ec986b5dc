/*
 * Checks that monsters which shoot don't attack from where the player can't see them. Each test
 * releases one shooter above the hero, near or beyond the upper edge of the screen, and lets the
 * session run while it watches isAttacking together with the monster's visibility.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ShooterTests
{
    [Theory]
    [InlineData("police")]
    [InlineData("robot1")]
    public void No_monster_takes_aim_from_off_the_screen(string kind)
    {
        using var session = new Session(Account.Camp);
        var shooter = new Arena(session).Release(kind, new(0, 2.4f)); // the monster is above the screen's upper edge
        // Without this the test would prove nothing, as the shooter could aim from its starting
        // place.
        Assert.False(shooter.IsOnScreen);
        session.RunUntil(() => shooter.isAttacking);
        Assert.True(shooter.IsOnScreen);
    }

    [Theory]
    [InlineData("robot1")]
    [InlineData("ruan_ni_guai_1")]
    [InlineData("zhang_yu_guai")]
    public void A_monster_whose_shots_hold_the_hero_attacks_only_where_he_sees_it(string kind)
    {
        const float longerThanAnyWait = 5;
        using var session = new Session(Account.Camp);
        var shooter = new Arena(session).Release(kind, new(0, 1.9f));
        Assert.False(shooter.IsPlainlySeen);
        bool shootsUnseen = false;
        // Looks before each frame and keeps a single offence to the end, even if the monster comes
        // into view later.
        session.BeforeFrame += () => shootsUnseen |= shooter is { isAttacking: true, IsPlainlySeen: false };
        session.Run(longerThanAnyWait);
        Assert.False(shootsUnseen);
    }
}
