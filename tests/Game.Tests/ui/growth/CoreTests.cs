/*
 * Tests what a player does with cores: fitting them for himself or his followers, merging them,
 * raising their stars, and fighting the mutant for more. A test usually gives itself an exact
 * stock with Ways.HoldExactly, taps through the window by key, and restarts the session so that
 * its checks read what was saved. Free shows the cores left in the bag, so a core that was used up
 * and one that was fitted both disappear from it.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class CoreTests : IDisposable
{
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid, Level = 48 });

    public void Dispose() => _session.Dispose();

    private static V_Core_Sys_UI Window => Registry.Hud.CoreWindows;

    private List<CollectObj> Free =>
        _session.Player.Bag.getItemsByType(ItemKind.Core).FindAll(c => !c.IsCoreFitted);

    private void Tap(params string[] keys) => Array.ForEach(keys, key => _session.Tap(key));

    private void Open(params string[] cores)
    {
        Ways.HoldExactly(1, cores);
        Tap("UI_B", "coreBtnForPlayer");
    }

    [Fact]
    public void A_core_that_is_fitted_for_the_followers_does_not_count_for_the_player()
    {
        Ways.HoldExactly(1, "core16_0_6");
        // The number of cores already fitted is also the index of the first free slot, where the
        // new core should land.
        int players = _session.Player.Cores.getCurEqCoreCount(),
            slot = Registry.Account.FollowerCores.getCurEqCoreCount();
        Tap("followerFaceMain", "coreBtnForFollower", "UI_CoreItem[0]", "itemInfoUseBtn");
        // The one free core is now fitted, so the list has nothing to offer.
        Assert.Empty(Window.uiCoreItemList);

        _session.Restart();
        Assert.Equal("core16_0_6", Registry.Account.FollowerCores.Fitted[slot]?.Key);
        Assert.Equal(players, _session.Player.Cores.getCurEqCoreCount());
        // The same button on a fitted core takes it out again, and the core returns to the list.
        Tap("followerFaceMain", "coreBtnForFollower", $"core_item_arr[{slot}]", "itemInfoUseBtn");
        Assert.Equal("core16_0_6", Assert.Single(Window.uiCoreItemList).Item.Key);
    }

    [Theory]
    [InlineData("core8_0_2", "UI_B coreBtnForPlayer", true)]
    [InlineData("core8_0_2", "followerFaceMain coreBtnForFollower", false)]
    [InlineData("core16_0_6", "followerFaceMain coreBtnForFollower", true)]
    public void A_slot_has_a_dot_only_for_cores_that_its_owner_can_use(
        string core,
        string way,
        bool isCalledFor
    )
    {
        Ways.HoldExactly(1, core);
        Tap(way.Split(' '));
        // The dot and the note on the card must agree: core8_0_2 gives the player a dot, but for
        // the followers it gives no dot and a card whose first line ends with the note.
        Assert.Equal(isCalledFor, Window.core_item_arr.Any(slot => slot.alert.Active));
        Tap("UI_CoreItem[0]");
        Assert.Equal(isCalledFor, !Registry.Hud.itemCard.lines[0].Text.EndsWith(Idle.NotForFollowers));
    }

    [Theory]
    [InlineData("core9_0_3", 5, "core9_0_4")]
    [InlineData("core9_0_7", 3, "core9_0_8")]
    [InlineData("core9_0_3", 4, "core9_0_3 core9_0_3 core9_0_3 core9_0_3")]
    public void Cores_of_one_kind_merge_into_that_kind(string key, int count, string after)
    {
        // The key is repeated once for each core wanted. The cases show that five of core9_0_3
        // make one core9_0_4, while three of core9_0_7 are enough for the next kind, and four of
        // core9_0_3 stay as they are.
        Open([.. Enumerable.Repeat(key, count)]);
        Tap("core_jump_level_up_btn", "Core_level_up_one_key_btn", "Core_level_up_btn");
        _session.Restart();
        Assert.Equal(after, string.Join(' ', Free.Select(core => core.Key)));
    }

    [Fact]
    public void Red_cores_merge_only_with_each_other()
    {
        Open("core2_0_3", "core1_0_7", "core2_0_7", "core3_0_7");
        // The number in brackets counts only the visible slots. Once a red core is chosen, the outer two are hidden
        Tap("core_jump_level_up_btn", "rarity_arr[4]", "coreChooseBtn");
        // The core was chosen for the last slot but has moved to slot 1, because the outer slots
        // are hidden for red cores.
        Assert.Equal("core3_0_7", Window.core_level_up_m_list[1]?.Key);

        // This choice is refused, as the list that stays open shows. With slot 0 hidden,
        // rarity_arr[1] means slot 2.
        Tap("rarity_arr[1]", "coreListGrid/UI_CoreItem[2]", "coreChooseBtn");
        Assert.True(Window.coreListMain.Active);
        Tap(
            "coreListGrid/UI_CoreItem[0]",
            "coreChooseBtn",
            "rarity_arr[2]",
            "coreChooseBtn",
            "Core_level_up_btn"
        );
        // The three red cores have become one pink core, and the blue one was left alone.
        Assert.Equal([Rarity.Pink, Rarity.Blue], Free.Select(core => core.Record.rarity));
    }

    [Fact]
    public void A_new_star_of_a_core_uses_up_another_core()
    {
        Open("core2_0_6", "core16_0_8");
        // The first press has no second core to use up, so it opens the list instead and both
        // cores remain.
        Tap("UI_CoreItem[0]", "itemInfoBreakCoreBtn", "Core_break_sheet/key");
        Assert.Equal((2, true), (Free.Count, Window.coreListMain.Active));
        Tap("coreChooseBtn", "Core_break_sheet/key", "Core_break_close_btn", "itemInfoUseCoreBtn");

        _session.Restart();
        // Two cores were free. One was used up for the star and the other is fitted, so none is
        // left.
        Assert.Empty(Free);
        Assert.Contains(_session.Player.Cores.Fitted, core => core is { Key: "core16_0_8", StarsOfCore: 1 });
    }

    [Fact]
    public void Each_new_draw_of_the_mutant_costs_more()
    {
        var (coins, tries) = (Purse.Held(Currency.Coins), Registry.Account.CoreBattlesLeft);
        Window.openCoreBattle();
        Tap(
            "core_battle_refresh_monster_btn",
            "core_battle_refresh_monster_btn",
            "core_battle_refresh_buff_btn"
        );
        _session.Restart();
        // The price rises by 100 with each paid draw, and monsters and buffs are counted apart:
        // the buff costs 100 again after two monster draws. The sum is 400.
        const int monsters = 100 + 200,
            buff = 100;
        Assert.Equal(coins - monsters - buff, Purse.Held(Currency.Coins));
        Assert.Equal((2, 1), (Registry.Account.MutantDrawsPaid, Registry.Account.MutantBuffDrawsPaid));
        Assert.InRange(Registry.Account.MutantRarity, Rarity.Purple, Rarity.Red);

        Window.openCoreBattle();
        Tap("core_battle_rush_btn");
        // The boxes are the battle's reward, so their arrival shows that it is over and settled.
        _session.RunUntil(() => Purse.Held(ItemKey.WhiteCoreBox) >= 3);
        _session.Restart();
        // The number was noted before the paid draws, so this also shows that they cost no battle.
        // After the fight the mutant's rarity is low again.
        Assert.Equal(tries - 1, Registry.Account.CoreBattlesLeft);
        Assert.InRange(Registry.Account.MutantRarity, Rarity.Green, Rarity.Blue);
    }

    [Fact]
    public void At_most_two_adverts_a_day_give_another_core_battle()
    {
        int tries = Registry.Account.CoreBattlesLeft;
        Window.TvAdViewOver(isEarned: false);
        Assert.Equal(tries, Registry.Account.CoreBattlesLeft);
        // Three adverts are watched to the end, one more than the day allows, and the third adds
        // nothing.
        for (int i = 0; i < 3; i++)
            Window.TvAdViewOver(isEarned: true);
        Assert.Equal(tries + 2, Registry.Account.CoreBattlesLeft);
    }
}
