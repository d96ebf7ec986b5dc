/*
 * Works out what a pet's levels, stars and breakthroughs cost and what they bring, as numbers or
 * ready text for display. Costs in pets go through Pets, which adds how many spare ones of that
 * rarity the player's bag holds now, so a Demand is a snapshot and has to be fetched again after
 * the bag changes. Nothing here changes a pet or spends anything.
 */
namespace EmberWilds;

/// <summary>The costs and gains of a deployed pet's levels, stars and breakthroughs.</summary>
public static class PetGrowth
{
    private const int LevelsOfOneCost = 50,
        FirstDearLevel = 500;

    /// <summary>
    /// Whole-number division makes the cost rise in steps of 50 levels: level 120 costs 10 + 2 * 2
    /// = 14 and level 499 costs 28. From 500 the base is 30 and a step adds 5, so level 560 costs
    /// 35.
    /// </summary>
    public static int FoodAt(int level) =>
        level < FirstDearLevel
            ? 10 + level / LevelsOfOneCost * 2
            : 30 + (level - FirstDearLevel) / LevelsOfOneCost * 5;

    /// <summary>
    /// Gives the total for all levels, not the gain of the next one.
    /// </summary>
    public static string LevelBonus(CollectObj pet, int level)
    {
        // Rarity counts from 1 and the tables from 0, so rarity 3 reads entry 2.
        int grade = pet.Record.rarity - 1;
        // The first match wins: a pet with both defence and health is treated as a defence pet,
        // and one with neither counts as attack.
        var (word, gain) = pet switch
        {
            { Defence: >= 1 } => ("防御: +", Consts.pet_rarity_def_lv_up_grow * Consts.DefenceByRarity[grade]),
            { Health: >= 1 } => ("生命: +", Consts.pet_rarity_hp_lv_up_grow * Consts.HealthByRarity[grade]),
            _ => ("攻击: +", Consts.pet_rarity_atk_lv_up_grow * Consts.AttackByRarity[grade]),
        };
        // Rounded after multiplying, so the rounding error doesn't grow with the level.
        return word + ClacUtil.Rounded(gain * level, decimals: 1);
    }

    public static List<CollectObj> Spare(int rarity) =>
        Registry.Player.Bag.MaterialsOf(rarity, StarMaterial.Pets);

    /// <summary>
    /// The tables are indexed by the stars already earned: a pet with 0 stars reads entry 0 for its
    /// first. At the most stars there is no next cost, and the default is returned without touching
    /// the tables.
    /// </summary>
    public static Demand ForStar(int earned) =>
        earned < StarSheet.Most
            ? Pets(
                Consts.const_pet_star_up_need_count_arr[earned],
                Consts.const_pet_star_up_need_rarity_arr[earned]
            )
            : default;

    /// <summary>Returns which pets the slot's next breakthrough uses up.</summary>
    public static Demand ForBreak(BreakRecord record) =>
        record is { NeedsBreak: true, isMaxLevel: false, curLevel: var level }
            ? Pets(
                Consts.const_pet_break_need_pet_count_arr[level],
                Consts.const_pet_break_need_pet_rarity_arr[level]
            )
            : default;

    /// <summary>
    /// Covers the pet's first base value alone, and yields nothing when it has none.
    /// </summary>
    public static IEnumerable<ValueChange> StarValues(CollectObj pet) =>
        BaseValue
            .Of(pet)
            .Take(1)
            .Select(value =>
                StarSheet.Change(
                    value.Word + "属性:",
                    pet.PetStars,
                    stars => value.Bonus(Consts.const_pet_star_up_rate_arr[stars])
                )
            );

    /// <param name="isAssisting">Whether the pet is in one of the last two slots.</param>
    public static string StarTrait(CollectObj pet, bool isAssisting)
    {
        string word = BaseValue.Of(pet) is [var first, ..] ? first.Word : "";
        // Describes the star that comes next, not the one the pet has; the stat's word fills the
        // text's placeholder, if it has one.
        string trait = LangUtil.getStr(
            Consts.const_pet_star_up_epic_arr[StarSheet.StarAfter(pet.PetStars)],
            word
        );
        // The extra line appears when the coming star is the last one and the pet sits in an
        // assisting slot.
        return isAssisting && pet.PetStars == StarSheet.Most - 1
            ? trait + "\n该助战位的宠物可上阵参战"
            : trait;
    }

    private static Demand Pets(int count, int rarity) => new(Noun: "宠物", count, rarity, Spare(rarity).Count);
}
