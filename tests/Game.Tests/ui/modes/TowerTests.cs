/*
 * Checks the texts, gifts, daily limit and estimate of the towers, and the letter that makes up
 * for small gifts. TowerTier and SweepEstimate are asked directly, while the window tests walk
 * there by a named way and tap. Several tests guard against side effects, so they read stamina,
 * the ledger or the mail before they act.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Tests the windows of the abyss and the mine, in which each fifth floor has a gift.</summary>
public class TowerTests
{
    /// <summary>
    /// The next floor is one beyond the last that was passed. At floor 6 five are done, so gift 5
    /// is waiting; at floor 7 with gift 5 claimed, the next is gift 10. When every gift is claimed,
    /// there is no next one.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0, TowerTier.SweepLocked, 5, false)]
    [InlineData(6, 0, 0, "探索次数剩余: 0", 5, true)]
    [InlineData(7, 1, 5, "探索1至6层", 10, false)]
    [InlineData(Consts.EndOfAbyss, 1, 500, "探索1至500层", null, false)]
    public void The_window_of_a_tower_says_what_can_be_swept_and_which_gift_comes_next(
        int nextFloor,
        int sweeps,
        int claimed,
        string tip,
        int? next,
        bool hasGift
    )
    {
        var tier = new TowerTier(nextFloor, sweeps, claimed);
        Assert.Equal((tip, next, hasGift), (tier.SweepTip, tier.NextGift, tier.HasGift));
    }

    [Fact]
    public void The_abyss_opens_three_floors_a_day()
    {
        using var session = new Session(Account.Mid);
        // This uses up the three floors of the day, so the enter key must leave the window open
        // and cost no stamina.
        Registry.Player.PassAbyssFloors(moreFloors: 3);
        Ways.Find("abyss")!.Walk(session);
        int stamina = Registry.Stamina;
        session.Tap("enter");
        Assert.True(session.IsShown("deepHoleSheet"));
        Assert.Equal(stamina, Registry.Stamina);
    }

    [Fact]
    public void A_player_who_lacks_the_stamina_for_a_sweep_gets_his_controls_back()
    {
        var way = Ways.Find("estimate")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // Stamina is emptied only after the walk, so that the window is already open when the
        // sweep is refused.
        Registry.Stamina = 0;
        session.Tap("rushViewOverGetBtn");
        session.Tap("choose_close_btn");
        ClosingInspection.CloseAll(session);
        Assert.True(session.IsShown("UI_FIRE"));
    }

    [Fact]
    public void The_estimate_of_a_sweep_gives_nothing_and_lists_each_item_once()
    {
        using var session = new Session(Account.Mid);
        var owned = Ledger.Of(session.Player);
        var things = SweepEstimate.OfAbyss(floor: 140);
        Assert.True(Ledger.Of(session.Player).Since(owned).IsEmpty);
        Assert.Equal(things.Count, things.DistinctBy(thing => thing.Key).Count());
        Assert.DoesNotContain(things, thing => thing.Record.type is ItemKind.Weapon or ItemKind.Equipment);
    }

    [Fact]
    public void A_single_letter_makes_up_for_gifts_that_were_too_small_in_earlier_versions()
    {
        using var session = new Session(Account.Late);
        var difference = new NightmareBackPay("a mark", Tower: "矿洞");
        // No saved mail may come back as null, which counts as zero letters.
        int letters = SaveUtil.loadAllMail()?.Count ?? 0;
        difference.Send(claimed: 37); // for each of seven gifts, the letter brings 20 of one thing and one of another
        // Sending the same back pay again must add no letter. Gifts come every five floors, so 37
        // claimed floors hold 37 / 5 = 7 of them.
        difference.Send(claimed: 37);
        var mail = SaveUtil.loadAllMail()!;
        Assert.Equal(letters + 1, mail.Count);
        Assert.Contains(
            mail,
            letter => letter.rewardList.Select(gift => gift.count).SequenceEqual([7 * 20, 7])
        );
    }
}
