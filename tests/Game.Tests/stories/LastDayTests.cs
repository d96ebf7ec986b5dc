/*
 * Puts a top-level player at the end of the content and checks what the game still announces, pays
 * and shows. Each test opens its own session from the shared setup and moves the player's state to
 * the limit directly, without playing up to it. The last test checks the ready-made account
 * itself: the stored level of each fitted item must agree with the level that its experience
 * yields.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Checks that the game promises nothing impossible to a player who has reached everything.</summary>
public sealed class LastDayTests
{
    private static readonly SessionSetup Grown = new() { Account = Account.Mid, Level = Consts.TopLevel };

    [Fact]
    public void The_last_victory_is_announced_only_once()
    {
        using var session = new Session(Grown);
        var (player, hud) = (session.Player, Registry.Hud);
        player.curDifficult = player.HighestOpenDifficulty = Difficulty.Ruin;
        // The next chapter is set to the last one, and opening up to one past it counts as the
        // final victory: with 20 chapters, 20 would be set and 21 passed.
        int last = player.NextChapter = Util.ChaptersOn(Difficulty.Ruin);
        player.OpenNextChapter(upTo: last + 1);
        Assert.True(hud.difficultClearBg.IsShownOrWaits);
        Assert.Equal("全部难度通关", hud.difficultClearTitle.Text);
        // The first announcement must be gone before the second call, or the check below would see
        // the old one.
        session.Run(15);
        player.OpenNextChapter(upTo: last + 1);
        Assert.False(hud.difficultClearBg.IsShownOrWaits);
    }

    [Fact]
    public void A_player_at_the_end_gets_no_experience_on_patrol_and_finds_the_abyss_finished()
    {
        using var session = new Session(Grown);
        // Moves the start of the patrol nine hours back, so that a reward is due without waiting.
        Registry.Account.IdleSince = Registry.ServerNow.AddHours(-9);
        session.Tap("btnGuaJi");
        session.Run(1);
        session.Tap("gua_ji_reward_btn");
        session.Run(1);
        // Compares the whole list, so an entry for experience beside the coins would fail the
        // test.
        Assert.Equal([ItemKey.Coins], Registry.Hud.IdleAndPowerWindows.rewardList.Select(thing => thing.Key));
        session.Back();
        session.Back();

        session.Player.PassAbyssFloors(moreFloors: Consts.EndOfAbyss);
        Ways.Find("abyss")!.Walk(session);
        Assert.Equal("已到底层", Registry.RewardWindows.deepHoleSheet.floor.Text);
    }

    [Fact]
    public void Raised_items_of_a_ready_made_account_have_the_experience_of_their_level()
    {
        using var session = new Session(Grown);
        var player = session.Player;
        // Climb with no experience offered works out the level from what the item already holds.
        // If an item recorded level 10 but held the experience of level 9, the row would say 9 and
        // the check would fail.
        Assert.All(
            player.BodyTools.Fitted,
            tool =>
                Assert.Equal(tool!.BodyToolRecord!.level, BodyTools.Rules.Climb(tool, offeredExp: 0).Row.level)
        );
        Assert.All(
            player.Kits.Fitted,
            kit => Assert.Equal(kit!.KitRecord!.level, Kits.Rules.Climb(kit, offeredExp: 0).Row.level)
        );
        Assert.All(
            player.Wings.WingArr,
            wing => Assert.Equal(wing!.wing_level, WingRules.Rules.Climb(wing, offeredExp: 0).Row.level)
        );
        Assert.All(
            player.Mech.Parts,
            part =>
                Assert.Equal(
                    part!.Item.MechPartLevel,
                    MechPartRules.Rules.Climb(part.Item, offeredExp: 0).Row.level
                )
        );
    }
}
