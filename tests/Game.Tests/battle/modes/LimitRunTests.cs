/*
 * Plays the limit challenge through its windows: setting out and then abandoning a run, being
 * refused at the start, and sweeping for loot without a fight. The constructor builds one session
 * from the way "limit.free" and walks that way, so a test begins where the window's keys can be
 * tapped. A test then notes the state of player, purse and account, acts, and compares that state
 * with what it finds afterwards. Much of it is read from the static Registry beside the session.
 * xUnit creates and disposes an instance per test case, so no case inherits another's session.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class LimitRunTests : IDisposable
{
    private readonly Session _session;

    public LimitRunTests()
    {
        var way = Ways.Find("limit.free")!;
        _session = new(way.Setup);
        way.Walk(_session);
    }

    public void Dispose() => _session.Dispose();

    [Theory]
    [InlineData("death")]
    [InlineData("pause menu")]
    [InlineData("game killed")]
    public void An_abandoned_run_costs_one_try_and_its_effects_end(string ending)
    {
        // Noted before SetOut, because the buffs of the run change these figures and the end of
        // the test expects exactly the old ones.
        var (health, speed) = (_session.Player.maxHp, _session.Player.curMoveSpeedUpRate);
        int bestTime = Registry.Account.BestLimitChallengeSeconds;
        var bag = _session.Player.Bag;
        // Deleting inside ForEach relies on getItemsByType handing out a list that delItem does
        // not change: List.ForEach throws when its own list is modified.
        bag.getItemsByType(ItemKind.Healing).ForEach(potion => bag.delItem(potion));
        SetOut();
        // Added directly, on top of the buff picked in SetOut, so that the run certainly raises
        // maxHp. Without the check below, equal figures at the end would prove nothing.
        foreach (string row in (string[])["buff_choose_3", "buff_choose_10"])
            _session.Player.RunBuffs.addBuff(new(GdeRootUtil.Needed<GDEJiXianBuffRootData>(row)));
        Assert.True(_session.Player.maxHp > health);
        Registry.Hud.updateFoodKeyBtn(_session.Player.ChosenFood); // this happens when the hero picks up food, and must not show the food button
        bag.Gain(new CollectObj(ItemKey.Bandage, 1), PlayerItemListObj.NotInServerLog);
        // Hidden during the run although the bag holds a bandage again; UI_Q and UI_FOOD_btn must
        // be back once the hero is home.
        Assert.DoesNotContain(["UI_FOOD_btn", "UI_Q", "btnBarOpen"], _session.IsShown);

        switch (ending)
        {
            case "death":
                Blow.FellsHero();
                // Both conditions are needed: revival alone would also be met by a hero who gets
                // up on the challenge map.
                new TestPlayer(_session).PlayUntil(() => !Registry.IsPlayerDead && IsHome);
                break;
            case "pause menu":
                _session.Tap("btnPause");
                _session.Tap("uiPauseGoToBaseCityBtn");
                _session.Tap("twiceOkBtn");
                break;
            default:
                _session.Restart();
                break;
        }
        _session.RunUntil(() => IsHome && Entrance.HasArrived, mostSeconds: 60);
        // Six more seconds at home give late effects the time to show before the state is
        // compared.
        new TestPlayer(_session) { WalksOn = false }.PlayFor(6);

        // The expected count presumes that the account began with the full daily number of tries.
        Assert.Equal(
            (false, DailyTries.LimitChallenges - 1),
            (Registry.IsInLimitChallenge, Registry.Account.LimitChallengeTriesLeft)
        );
        Assert.Equal((health, speed), (_session.Player.maxHp, _session.Player.curMoveSpeedUpRate));
        Assert.Empty(_session.Player.RunBuffs.Picked);
        Assert.All(
            ["btnB", "UI_Q", "UI_FOOD_btn", "weapon_2_OBJ"],
            key => Assert.True(_session.IsShown(key), key)
        );
        Assert.False(Registry.Hud.MapClock.Object.Active);
        // An abandoned run has no finishing time, so the record must stay untouched.
        Assert.Equal(bestTime, Registry.Account.BestLimitChallengeSeconds);
    }

    [Theory]
    [InlineData("tries", "ji_xian_go_btn", "次数不足，请等待明日恢复")]
    [InlineData("gift", "ji_xian_go_btn", "熟练度级别奖励已经可以领取，请先领取奖励")]
    [InlineData("gift", "ji_xian_rush_btn", "熟练度级别奖励已经可以领取，请先领取奖励")]
    [InlineData("bow", "ji_xian_go_btn", "必须佩戴弓弩类武器方可进入！")]
    [InlineData("coins", "ji_xian_rush_btn", "硬币不足")]
    public void A_player_who_cannot_set_out_is_told_why_and_pays_nothing(
        string lacks,
        string key,
        string toast
    )
    {
        // A row spoils one condition and leaves the others as the way set them up, so the toast
        // must name that one. For "coins" the whole purse is spent, and the assertion makes sure
        // that the spending worked.
        if (lacks == "tries")
            Registry.Account.LimitChallengeTriesLeft = 0;
        else if (lacks == "gift")
            Registry.Account.NextLimitChallengeMilestone = 40;
        else if (lacks == "bow")
            _session.Player.UsualWeapons.Slots[EquipType.LongGun] = null;
        else
            Assert.True(
                _session.Player.Bag.useMoney((int)Purse.Held(Currency.Coins), Currency.Coins, purpose: "")
            );
        // Taken after the condition is spoiled, so that only a charge made by the tap can alter
        // it.
        var before = (Registry.Stamina, Registry.Account.LimitChallengeTriesLeft, Purse.Held(Currency.Coins));

        _session.Tap(key);
        Assert.Equal(toast, Registry.Hud.ToastText.Text);
        // A charge or a departure that comes late would show within this second.
        _session.Run(1);

        Assert.Equal(
            before,
            (Registry.Stamina, Registry.Account.LimitChallengeTriesLeft, Purse.Held(Currency.Coins))
        );
        Assert.True(IsHome);
    }

    [Fact]
    public void A_sweep_costs_a_try_and_brings_loot_and_mastery()
    {
        var (stamina, mastery, coins) = (
            Registry.Stamina,
            Registry.Account.LimitChallengeExperience,
            Purse.Held(Currency.Coins)
        );
        int stones = Purse.Held(ItemKey.GearBreak);
        _session.Tap("ji_xian_rush_btn");
        _session.RunUntil(() => _session.IsShown("getRewardShowOkBtn"));
        Assert.Equal(stones + 1, Purse.Held(ItemKey.GearBreak));
        const int price = 2000,
            masteryOfSweep = 480;
        Assert.Equal(Stamina.ChapterCost, stamina - Registry.Stamina);
        Assert.Equal(price, coins - Purse.Held(Currency.Coins));
        Assert.Equal(masteryOfSweep, Registry.Account.LimitChallengeExperience - mastery);
        Assert.Equal(1, Registry.Account.LimitChallengeTriesLeft);

        _session.Tap("getRewardShowOkBtn");
        // The sweep left one try; a day later the reopened window must read two again.
        _session.Skip(TimeSpan.FromDays(1));
        _session.Run(2);
        Registry.RewardWindows.openJiXian();
        _session.RunUntil(() => _session.IsShown("ji_xian_main"));
        Assert.Equal("今日剩余挑战次数：2", Registry.RewardWindows.ji_last_count_txt.Text);
    }

    private bool IsHome => MapId.IsHub(_session.Player.getCurMapId());

    /// <summary>
    /// Leaves the hero inside the challenge with one buff picked. The flag alone is not enough to
    /// wait for, since the next tap needs the window of buffs on the screen; index 1 is the second
    /// buff offered.
    /// </summary>
    private void SetOut()
    {
        _session.Tap("ji_xian_go_btn");
        _session.RunUntil(() => Registry.IsInLimitChallenge && _session.IsShown("buff_choose_main"));
        _session.Tap("buff_choose_btn_arr[1]");
        _session.Tap("buff_choose_close_btn");
        _session.Run(2);
    }
}
