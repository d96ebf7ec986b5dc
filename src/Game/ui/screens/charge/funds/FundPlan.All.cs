/*
 * Holds the table of the thirteen growth funds, each with its number, title, the kind of progress
 * it measures, its goals, the rewards of its coin and gold tracks and an item key. The goals and
 * rewards come from arrays in Consts, and the entries only tie them together. Nine funds name
 * their own arrays, while the four nightmare funds go through Nightmare, which fills in the
 * rewards they share. FundOffers looks plans up by number and compares their goals with the
 * player's progress.
 */
using static EmberWilds.Consts;

namespace EmberWilds;

// The funds, in the order of their numbers
public sealed partial record FundPlan
{
    /// <summary>
    /// The order is that of the numbers and not of the kinds: LaterLevels, for instance, stands
    /// seventh, after Mine. A new fund also needs its place in FundOffers. Without a line in
    /// Offered it is never listed there, and without a case in MayHaveDot and PaysBackSoon it falls
    /// to their defaults, which let it have a dot from the start.
    /// </summary>
    public static readonly FundPlan[] All =
    [
        new(
            FundKind.Levels,
            "等级基金",
            FundMeasure.Level,
            ji_jin_lv_arr,
            ji_jin_coin_reward_arr,
            ji_jin_gold_reward_arr,
            ItemKey.Coins
        ),
        new(
            FundKind.Chapters,
            "主线基金",
            FundMeasure.Chapter,
            ji_jin_lv_arr_2,
            ji_jin_coin_reward_arr_2,
            ji_jin_gold_reward_arr_2,
            ItemKey.PetFood
        ),
        new(
            FundKind.Abyss,
            "深渊基金",
            FundMeasure.Abyss,
            ji_jin_lv_arr_3,
            ji_jin_coin_reward_arr_3,
            ji_jin_gold_reward_arr_3,
            ItemKey.BlueStoneBox
        ),
        new(
            FundKind.LaterChapters,
            "主线基金2",
            FundMeasure.Chapter,
            ji_jin_lv_arr_4,
            ji_jin_coin_reward_arr_4,
            ji_jin_gold_reward_arr_4,
            ItemKey.PurpleCoreBox
        ),
        new(
            FundKind.LaterAbyss,
            "深渊基金2",
            FundMeasure.Abyss,
            ji_jin_lv_arr_5,
            ji_jin_coin_reward_arr_5,
            ji_jin_gold_reward_arr_5,
            ItemKey.PurpleStoneBox
        ),
        new(
            FundKind.Mine,
            "矿洞基金",
            FundMeasure.Mine,
            ji_jin_lv_arr_6,
            ji_jin_coin_reward_arr_6,
            ji_jin_gold_reward_arr_6,
            ItemKey.PurpleAttackGem
        ),
        new(
            FundKind.LaterLevels,
            "等级基金2",
            FundMeasure.Level,
            ji_jin_player_lv_2_arr,
            ji_jin_player_lv_2_coin_reward_arr,
            ji_jin_player_lv_2_gold_reward_arr,
            ItemKey.PurpleAttackGem
        ),
        new(
            FundKind.LastAbyss,
            "深渊基金3",
            FundMeasure.Abyss,
            ji_jin_deep_hole_3_arr,
            ji_jin_coin_deep_hole_3_reward_arr,
            ji_jin_gold_deep_hole_3_reward_arr,
            ItemKey.PurpleDefenceGem
        ),
        new(
            FundKind.LaterMine,
            "矿洞基金2",
            FundMeasure.Mine,
            ji_jin_kuang_dong_2_arr,
            ji_jin_kuang_dong_2_coin_reward_arr,
            ji_jin_kuang_dong_2_gold_reward_arr,
            ItemKey.PurpleHealthGem
        ),
        Nightmare(
            FundKind.NightmareMine,
            "噩梦矿洞1",
            FundMeasure.NightmareMine,
            ji_jin_diff_1_arr,
            ItemKey.PurpleAttackGem
        ),
        Nightmare(
            FundKind.LaterNightmareMine,
            "噩梦矿洞2",
            FundMeasure.NightmareMine,
            ji_jin_diff_2_arr,
            ItemKey.PurpleHealthGem
        ),
        Nightmare(
            FundKind.NightmareAbyss,
            "噩梦深渊1",
            FundMeasure.NightmareAbyss,
            ji_jin_diff_1_arr,
            ItemKey.PurpleHealthGem
        ),
        Nightmare(
            FundKind.LaterNightmareAbyss,
            "噩梦深渊2",
            FundMeasure.NightmareAbyss,
            ji_jin_diff_2_arr,
            ItemKey.PurpleAttackGem
        ),
    ];

    /// <summary>
    /// All four nightmare funds pay from the same two reward arrays, so a change to either array
    /// alters all of them. The goals are shared in pairs as well: the first mine and abyss funds
    /// use ji_jin_diff_1_arr and the later ones ji_jin_diff_2_arr, so only the measure, title,
    /// number and item tell the two of a pair apart.
    /// </summary>
    private static FundPlan Nightmare(
        int number,
        string title,
        FundMeasure measure,
        int[] goals,
        string item
    ) => new(number, title, measure, goals, ji_jin_diff_coin_reward_arr, ji_jin_diff_gold_reward_arr, item);
}
