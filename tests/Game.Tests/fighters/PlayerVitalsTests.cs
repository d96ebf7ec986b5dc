/*
 * Checks how health, rage, food and water change, where they stop and when they are written to the
 * save. The tests call the Player of FighterGame and read back his fields or the saved record,
 * whose parts are health, food and water in this order. Many steps build on the state left by the
 * step before, so their order matters.
 */
namespace EmberWilds.Tests;

public sealed class PlayerVitalsTests : FighterGame
{
    private static string Saved => SaveUtil.ReadRecord("Player_Hp_Food_Water");

    [Fact]
    public void Health_is_saved_after_it_has_changed_by_more_than_15_per_cent()
    {
        Player.changeHp(0);
        Assert.StartsWith("1000|", Saved);
        Player.changeHp(-140);
        Assert.StartsWith("1000|", Saved);
        // The loss is measured from the last saved value and not per call: 140 is 14% of 1000, and
        // with these 11 it is 151, or 15.1%.
        Player.changeHp(-11);
        Assert.StartsWith("849|", Saved);
        Player.changeHp(-100000);
        Assert.StartsWith("0|", Saved);
        Player.changeHp(long.MaxValue / 2);
        Assert.Equal(1000, Player.Health);
    }

    /// <summary>
    /// Only a loss greater than the present health is softened to leave 1. An item that takes
    /// exactly 500 of 500 still brings it to 0.
    /// </summary>
    [Theory]
    [InlineData(-600, true, 1)]
    [InlineData(-600, false, 0)]
    [InlineData(-500, true, 0)]
    public void An_item_that_takes_more_health_than_the_player_has_leaves_one_point(
        int change,
        bool isByItem,
        int left
    )
    {
        Player.Health = 500;
        Player.changeHp(change, isByItem);
        Assert.Equal(left, Player.Health);
    }

    [Fact]
    public void Full_rage_lasts_until_it_is_spent()
    {
        Player.Talents.DodgeBonusInRage = 0.1f;
        Player.ChangeRage(95);
        Assert.Equal(PoewrType.hundred, Player.ChangeRage(10));
        Assert.Equal((100, 0.1f), (Player.Rage, Player.DodgeRate));
        Assert.Equal(PoewrType.other, Player.ChangeRage(-70));
        Registry.IsDriving = true;
        // Driving protects the remaining 30 points: taking 40 from them would have returned zero,
        // as the same call does below.
        Assert.Equal(PoewrType.other, Player.ChangeRage(-40));
        Registry.IsDriving = false;
        Assert.Equal(PoewrType.zero, Player.ChangeRage(-40));
        Assert.Equal((false, 0f), (Player.IsRaging, Player.DodgeRate));
    }

    [Fact]
    public void Food_is_saved_in_steps_and_when_it_runs_out()
    {
        (Player.curFood, Player.last_food_tmp) = (55, 50);
        Player.changeFood(change: -1, showsLoss: false);
        Assert.Equal((54, 50), (Player.curFood, Player.last_food_tmp));
        // last_food_tmp stays at 50 after a loss of one point but follows at once when the food
        // reaches 0.
        Player.changeFood(change: -500, showsLoss: false);
        Assert.Equal((0, 0), (Player.curFood, Player.last_food_tmp));
        Player.changeWater(change: 500, showsLoss: true);
        Assert.Equal((100, "1000|0|100"), (Player.curWater, Saved));
    }

    [Theory]
    [InlineData(30, 0.1f, false, 332)]
    [InlineData(30, 0.1f, true, 301)]
    [InlineData(-30, 0.1f, false, -300)]
    public void Healing_by_a_percentage_adds_the_players_bonus_and_rounds_up(
        float percent,
        float bonus,
        bool withoutHealBonus,
        int healed
    )
    {
        (Player.maxHp, Player.Health, Player.curHealUpRate) = (1001, 500, bonus);
        Player.ApplyEffect(effectType: ItemEffect.Heal, percent, withoutHealBonus);
        // 30% of 1001 is 300.3, rounded up to 301. The bonus makes it 331.1, which is rounded up
        // again to 332. A loss gets no bonus, and rounding up turns -300.3 into -300.
        Assert.Equal(500 + healed, Player.Health);
    }

    [Fact]
    public void After_a_death_the_player_has_full_health_and_no_buffs()
    {
        Player.addBuff(Buff(BuffKind.AttackUp, value: 0.5f), alwaysLands: true);
        Player.ChangeRage(100);
        Player.changeHp(-5000);
        Player.GetBackOnFeet();
        Assert.Equivalent(
            new
            {
                Health = 1000L,
                curPower = 0f,
                isPowering = false,
            },
            Player
        );
        Assert.Empty(Player.Buffs.buffList);
    }

    [Fact]
    public void Spending_a_stack_takes_it_out_of_the_bag()
    {
        Player.Bag.addItem(new CollectObj(ItemKey.Wood, 3), isSaveNow: false);
        var stack = Player.Bag.getItem(ItemKey.Wood)!;
        // Adding the wood did not save the bag, so the record read below comes from SpendFrom.
        Player.SpendFrom(stack, count: 2);
        Assert.Contains($"{ItemKey.Wood}*1", SaveUtil.ReadRecord("p_c_itemList"));
        // Asking for more than the one piece left empties the stack and removes its entry, with no
        // negative count.
        Player.SpendFrom(stack, count: 5);
        Assert.DoesNotContain($"{ItemKey.Wood}*", SaveUtil.ReadRecord("p_c_itemList"));
    }
}
