/*
 * Checks number rules of pet and gear growth by passing plain values to the rule classes, without
 * starting a game session. Several rows sit on both sides of a point where a rule changes, such as
 * levels 49 and 50, so a threshold that shifts by one breaks a row.
 */
namespace EmberWilds.Tests;

public sealed class GrowthRuleTests
{
    [Theory]
    [InlineData(49, 10)]
    [InlineData(50, 12)]
    [InlineData(499, 28)]
    [InlineData(500, 30)]
    [InlineData(998, 75)]
    public void After_every_fifty_levels_a_pet_needs_more_food_for_the_next_one(int level, int food) =>
        Assert.Equal(food, PetGrowth.FoodAt(level));

    /// <summary>
    /// Gains are amount times rate: 45 gives 0.18 and 0.36, which one decimal tells apart, while 10
    /// gives 0.16 and 0.2 and needs two. For an amount of 1 the gains are 0.002 and 0.004, too
    /// small to tell apart, so the second text is null.
    /// </summary>
    [Theory]
    [InlineData(1000, 0.004f, 0.008f, "+4", "+8")]
    [InlineData(45, 0.004f, 0.008f, "+0.2", "+0.4")]
    [InlineData(10, 0.016f, 0.02f, "+0.16", "+0.2")] // with one decimal both would read 0.2
    [InlineData(1, 0.002f, 0.004f, "+0", null)]
    public void A_small_gain_is_shown_with_as_many_decimals_as_it_needs(
        int amount,
        float now,
        float then,
        string before,
        string? after
    ) => Assert.Equal(new("攻击", before, after), new BaseValue("攻击", amount).Growth(now, then));

    [Fact]
    public void Better_pets_come_at_fixed_numbers_of_draws()
    {
        var lottery = new PetLottery();
        const int Food = PetLottery.Food,
            Green = BoxKind.GreenPet,
            Blue = BoxKind.BluePet,
            Purple = BoxKind.PurplePet,
            Rare = BoxKind.RareLotteryPet,
            Best = BoxKind.BestLotteryPet;
        Assert.Equal(
            [Blue, Green, Blue, Food, Green, Blue, Food, Green, Food, Purple],
            Enumerable.Range(1, 10).Select(lottery.SingleBox)
        );
        // The second argument of Range is a count, so this looks at single draws 20, 30 and so on
        // up to 80.
        Assert.Equal(
            [Rare, Purple, Best, Purple, Rare, Purple, Best],
            Enumerable.Range(2, 7).Select(tens => lottery.SingleBox(tens * 10))
        );
        // Max finds the best box of a set because better kinds have higher numbers. The first set
        // already peaks at Rare, although the tenth single draw gives just Purple.
        Assert.Equal(
            [Rare, Purple, Best, Purple, Rare],
            Enumerable.Range(1, 5).Select(number => lottery.TenBoxes(number).Max())
        );
    }

    /// <summary>
    /// Of these levels, 0, 6 and 12 bring a halo and the others expect null. Level 12 also doubles
    /// the 20 pieces asked at 7 and 11.
    /// </summary>
    [Theory]
    [InlineData(0, 20, ItemKey.GearBreak, 2, Rarity.Green)]
    [InlineData(6, 190, ItemKey.GearAdvance, 10, Rarity.Gold)]
    [InlineData(7, 0, ItemKey.GearAdvance, 20, null)]
    [InlineData(11, 0, ItemKey.GearAdvance, 20, null)]
    [InlineData(12, 0, ItemKey.GearAdvance, 40, Rarity.Pink)]
    [InlineData(14, 560, ItemKey.GearBreak, 56, null)]
    public void The_price_of_a_slots_next_step_depends_on_its_level(
        int level,
        int experience,
        string material,
        int amount,
        int? halo
    )
    {
        Assert.Equal(new Need(material, amount), BreakLadder.Gear.Cost(new EqBreakObj(level, experience)));
        Assert.Equal(halo, BreakLadder.HaloAfter(level));
    }

    /// <summary>
    /// The count of earlier uses sets the price, but a first use is not free for every form:
    /// Snowman starts at 1000.
    /// </summary>
    [Theory]
    [InlineData(PetForm.Tavro, 0, 0)]
    [InlineData(PetForm.Daskir, 1, 500)]
    [InlineData(PetForm.Tavro, 9, 2500)]
    [InlineData(PetForm.Snowman, 0, 1000)]
    public void A_temporary_look_of_a_pet_costs_more_each_time(int form, int uses, int coins) =>
        Assert.Equal(coins, PetLook.Of(form).Coins(uses));

    [Theory]
    // Orange and red gear have a table each, with a price for every ten levels
    [InlineData(75, Rarity.Orange, 58000)]
    [InlineData(35, Rarity.Red, 24000)]
    [InlineData(150, Rarity.Red, 316000)]
    public void The_price_of_a_rebuild_depends_on_level_and_rarity(int level, int rarity, int coins) =>
        Assert.Equal(coins, new GearRebuild("ak1", level, rarity).Price.Amount);
}
