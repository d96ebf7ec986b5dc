namespace EmberWilds;

static partial class Consts
{
    // Each stage of a fund pays gold and another item, which FundPlan names. The player gets these amounts in two equal
    // halves, so all of them are even
    private static readonly int[] GoldOfLongFund =
        [600, 700, 800, 900, 1000, 1100, 1200, 1300, 1400, 1500, 1500, 1500, 1700, 1700, 1700, 1800, 1800, 1800, 2000, 2000, 2000];
    private static readonly int[] TwoAStep = Times(count: 21, value: 2);

    /// <summary>Power rating, in thousands, that each level of the shelter's parts machine needs.</summary>
    public static readonly int[] m12_build_grow_power_arr =
    [
        0, 200, 400, 600, 800, 1000, 1500, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 6000, 7000, 8000, 9000, 10000, 12000, 14000, 16000, 18000,
        20000, 25000, 30000, 35000, 40000, 45000, 50000,
    ];

    /// <summary>Power quests of the player's own zone: the place in the ranking that each quest asks for.</summary>
    public static readonly int[] power_quest_tar_arr_1 =
        [1, 5, 10, 15, 20, .. Steps(first: 30, last: 300, step: 10), .. Steps(first: 320, last: 1000, step: 20), .. Steps(first: 1040, last: 2000, step: 40), .. Steps(first: 2050, last: 3000, step: 50), .. Steps(first: 3100, last: 5000, step: 100)];

    public static readonly int[] power_quest_reward_arr_1 =
    [
        600, 500, 400, 300, 200, .. Times(count: 3, 100), .. Times(count: 5, 80), .. Times(count: 5, 70), .. Times(count: 5, 60),
        .. Times(count: 5, 50), .. Times(count: 5, 40), .. Times(count: 5, 30), .. Times(count: 30, 20), .. Times(count: 65, 10),
    ];

    /// <summary>Power quests of all zones: the place in the ranking that each quest asks for.</summary>
    public static readonly int[] power_quest_tar_arr_2 =
        [1, 5, 10, 15, 20, .. Steps(first: 30, last: 300, step: 10), .. Steps(first: 320, last: 1000, step: 20), .. Steps(first: 1040, last: 2000, step: 40), .. Steps(first: 2050, last: 3000, step: 50), .. Steps(first: 3100, last: 8000, step: 100)];

    public static readonly int[] power_quest_reward_arr_2 =
    [
        1200, 1000, 800, 700, 600, 500, 400, 300, 200, 100, 90, 80, 70, .. Times(count: 10, 60), .. Times(count: 25, 50),
        .. Times(count: 10, 40), .. Times(count: 10, 30), .. Times(count: 55, 20), .. Times(count: 40, 10),
    ];

    /// <summary>The price of a new draw of the mutant or of the buffs, by how often the player has paid for one today.</summary>
    public static readonly int[] coreBattleRefreshPriceArr = [100, 200, 300, 400, 500, 800, 1000];

    /// <summary>Per cent by which the core battle's first buff weakens the mutant, by the buff's level.</summary>
    public static readonly int[] coreBattleBuff1Arr = [10, 20, 30, 40, 50];

    /// <summary>
    /// The factor by which the core battle's second buff multiplies the reward, for each level of the buff.
    /// </summary>
    public static readonly int[] coreBattleBuff2Arr = [1, 2, 3, 4, 5];

    /// <summary>Fund 1: the player level that each stage needs.</summary>
    public static readonly int[] ji_jin_lv_arr = [5, 15, 25, 35, 45, 55, 65, 75, 85, 95, 110, 130];

    public static readonly int[] ji_jin_gold_reward_arr = [800, 800, 800, 800, 800, 800, 800, 800, 800, 900, 900, 1000];

    public static readonly int[] ji_jin_coin_reward_arr = [8000, 10000, 12000, 14000, 16000, 18000, 20000, 22000, 24000, 26000, 28000, 30000];

    /// <summary>Fund 2: the chapter that each stage needs.</summary>
    public static readonly int[] ji_jin_lv_arr_2 = [5, 10, 16, 5, 10, 16, 5, 10, 16, 5, 10, 16, 5, 10, 16, 5, 10, 16];

    public static readonly int[] ji_jin_gold_reward_arr_2 = [800, 800, 800, 800, 800, 800, 800, 800, 800, 800, 800, 800, 900, 900, 900, 900, 900, 900];

    /// <summary>Fund 2: how many pieces of the second reward each stage brings.</summary>
    public static readonly int[] ji_jin_coin_reward_arr_2 = [10, 10, 12, 12, 14, 14, 16, 16, 18, 18, 20, 20, 22, 22, 24, 24, 26, 26];

    /// <summary>Fund 3: the abyss floor that the player must clear for each stage.</summary>
    public static readonly int[] ji_jin_lv_arr_3 = [3, 7, 13, 19, 25, 31, 37, 43, 50, 60, 70, 80, 90, 100, 110, 120, 130];

    public static readonly int[] ji_jin_gold_reward_arr_3 =
    [
        800, 800, 800, 800, 800, 900, 900, 900, 1000, 1000, 1000, 1100, 1100, 1100, 1200, 1200, 1200,
    ];

    public static readonly int[] ji_jin_coin_reward_arr_3 = [2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2];

    /// <summary>Fund 4: the chapter that each stage needs.</summary>
    public static readonly int[] ji_jin_lv_arr_4 = [7, 14, 20, 7, 14, 20, 7, 14, 20, 7, 14, 20, 7, 14, 20, 7, 14, 20, 7, 14, 20];

    public static readonly int[] ji_jin_gold_reward_arr_4 = GoldOfLongFund;

    public static readonly int[] ji_jin_coin_reward_arr_4 = TwoAStep;

    /// <summary>Fund 5: the abyss floor that the player must clear for each stage.</summary>
    public static readonly int[] ji_jin_lv_arr_5 = [55, 65, 75, 85, 95, 105, 115, 125, 135, 145, 155, 165, 175, 185, 195, 205, 215, 225, 235, 245, 250];

    public static readonly int[] ji_jin_gold_reward_arr_5 = GoldOfLongFund;

    public static readonly int[] ji_jin_coin_reward_arr_5 = TwoAStep;

    /// <summary>Fund 6: the mine floor that the player must clear for each stage.</summary>
    public static readonly int[] ji_jin_lv_arr_6 = [40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150, 160, 170, 180, 190, 200, 210, 220, 230, 240];

    public static readonly int[] ji_jin_gold_reward_arr_6 = GoldOfLongFund;

    public static readonly int[] ji_jin_coin_reward_arr_6 = TwoAStep;

    /// <summary>Fund 7: the player level that each stage needs.</summary>
    public static readonly int[] ji_jin_player_lv_2_arr =
    [
        130, 135, 140, 145, 150, 155, 160, 165, 170, 175, 180, 185, 190, 195, 200, 205, 210, 215, 220, 230, 240,
    ];

    public static readonly int[] ji_jin_player_lv_2_gold_reward_arr = GoldOfLongFund;

    public static readonly int[] ji_jin_player_lv_2_coin_reward_arr = TwoAStep;

    /// <summary>Fund 8: the abyss floor that the player must clear for each stage.</summary>
    public static readonly int[] ji_jin_deep_hole_3_arr =
    [
        255, 265, 275, 285, 295, 305, 315, 325, 335, 345, 355, 365, 375, 385, 395, 405, 415, 425, 435, 445, 450,
    ];

    public static readonly int[] ji_jin_gold_deep_hole_3_reward_arr = GoldOfLongFund;

    public static readonly int[] ji_jin_coin_deep_hole_3_reward_arr = TwoAStep;

    /// <summary>Fund 9: the mine floor that the player must clear for each stage.</summary>
    public static readonly int[] ji_jin_kuang_dong_2_arr =
    [
        250, 260, 270, 280, 290, 300, 310, 320, 330, 340, 350, 360, 370, 380, 390, 400, 420, 440, 460, 480, 500,
    ];

    public static readonly int[] ji_jin_kuang_dong_2_gold_reward_arr = GoldOfLongFund;

    public static readonly int[] ji_jin_kuang_dong_2_coin_reward_arr = TwoAStep;

    /// <summary>
    /// Funds 10 and 12: the floor that the player must clear for each stage, in the nightmare of the mine (fund 10) or of the abyss (fund 12).
    /// </summary>
    public static readonly int[] ji_jin_diff_1_arr = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 145, 160, 175, 190, 205, 220, 235, 250];

    /// <summary>
    /// Funds 11 and 13: the floor that the player must clear for each stage, in the nightmare of the mine (fund 11) or of the abyss (fund 13).
    /// </summary>
    public static readonly int[] ji_jin_diff_2_arr =
    [
        260, 270, 280, 290, 300, 310, 320, 330, 340, 350, 360, 370, 380, 395, 410, 425, 440, 455, 470, 485, 500,
    ];

    public static readonly int[] ji_jin_diff_gold_reward_arr = GoldOfLongFund;

    public static readonly int[] ji_jin_diff_coin_reward_arr = TwoAStep;
}
