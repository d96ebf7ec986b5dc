/*
 * Holds fixed tables for supplies, drops, survivors, hit colours and number widths. Several tables
 * work in pairs joined only by position, so an entry added, removed or moved in one must be
 * changed the same way in its partner. The readonly fields fix the reference, not the contents:
 * the arrays are shared, and a write to an element is seen by all later readers.
 */
namespace EmberWilds;

static partial class Consts
{
    /// <summary>
    /// Lines up by index with base_drop_count_list, 15 entries each: hp1 goes with 18, bullet1 with
    /// 200 and bullet4 with 30. A gift of hp1 thus holds 9 to 15.
    /// </summary>
    public static readonly string[] base_drop_key_list =
    [
        "hp1", "food1", "water1", "bullet1", "bullet2", "material2", "material3", "material15", "material17", "material7", "material11",
        "material12", "water3", "bullet3", "bullet4",
    ];

    /// <summary>Base counts of the supplies that friends send by mail. A gift has ceil(count × a random factor between 0.5 and 0.8).</summary>
    public static readonly int[] base_drop_count_list = [18, 10, 10, 200, 200, 8, 2, 5, 5, 3, 2, 2, 12, 5, 30];

    /// <summary>
    /// Year, month and day are padded with zeros, so such texts sort in date order; keep that form
    /// when changing it.
    /// </summary>
    public const string wang_hong_npc_start_time = "2021-01-21";

    public static string GuestsComeOn => wang_hong_npc_start_time;

    /// <summary>The day on which the <see cref="GuestSeason"/> is over: it ends as this day begins.</summary>
    public const string wang_hong_npc_end_time = "2021-02-20";

    /// <inheritdoc cref="wang_hong_npc_end_time"/>
    public static string GuestsLeaveOn => wang_hong_npc_end_time;

    /// <summary>
    /// Same people in the same order as npc_name_list_2, with only the last number differing, so
    /// one index fits both lists.
    /// </summary>
    public static readonly string[] npc_name_list_1 = ["p_black_1", "p_chang_dao_1", "p_hu_zi_1", "p_pang_zi_1", "p_xiao_hai_1"];

    /// <summary>
    /// Returns the array itself, not a copy, so changing an element here changes npc_name_list_1.
    /// </summary>
    public static string[] RescueSurvivors => npc_name_list_1;

    public static readonly string[] npc_name_list_2 = ["p_black_2", "p_chang_dao_2", "p_hu_zi_2", "p_pang_zi_2", "p_xiao_hai_2"];

    /// <summary>Colours in which a thing can flash when it is hit.</summary>
    public static readonly string[][] Hurt_Rnd_Arr =
    [
        ["red_1", "red_2", "light_2"],
        ["white", "red_1", "red_1"],
        ["white", "red_2", "red_2"],
        ["red_1", "white", "red_2"],
        ["red_2", "white", "red_1"],
    ];

    /// <summary>
    /// Has the shape of Hurt_Rnd_Arr, five rows of three, so either can be indexed the same way;
    /// these rows use only the two reds. The first and third rows are equal, which doubles the
    /// weight of that pattern in an even draw.
    /// </summary>
    public static readonly string[][] Hurt_Rnd_Arr_no_white =
    [
        ["red_1", "red_2", "red_1"],
        ["red_2", "red_1", "red_2"],
        ["red_1", "red_2", "red_1"],
        ["red_1", "red_1", "red_2"],
        ["red_2", "red_2", "red_1"],
    ];

    public static readonly string[] supplyFoodDict = ["food1", "food2", "food3", "food4", "food6", "food12", "food13", "food16"];

    public static readonly string[] supplyWaterDict = ["water1", "water2", "water4"];

    /// <summary>
    /// Not in numeric order: hp10 stands before hp3, so sorting the list would change what an index
    /// means.
    /// </summary>
    public static readonly string[] supplyHpDict = ["hp1", "hp2", "hp6", "hp10", "hp3", "hp4"];

    /// <summary>Base drop pool of the secret-realm and limit-challenge rewards: item key * count.</summary>
    public static readonly string[] const_Base_drop_pool =
    [
        "hp1*33", "food1*15", "water1*15", "bullet1*200", "bullet2*200", "material2*8", "material3*2", "material15*5", "material17*5", "material7*3",
        "material11*2.45", "material12*2.45", "material1*40", "water3*12.5", "bullet3*50", "bullet4*30",
    ];

    /// <summary>
    /// Pairs by index with game_jewel_drop_count_list: bullet1 has 20, material1 has 4. The order
    /// differs from base_drop_key_list, so the two count lists can't be exchanged.
    /// </summary>
    public static readonly string[] game_jewel_drop_key_list =
    [
        "hp1", "food1", "water1", "bullet1", "bullet2", "bullet3", "bullet4", "material1", "water3",
    ];

    public static readonly int[] game_jewel_drop_count_list = [2, 1, 1, 20, 20, 5, 3, 4, 1];

    /// <summary>The imgIds of the speed-ups, in the order of their window.</summary>
    public static readonly int[] bagSortTimerBaseArr = [9005, 9006, 9007, 9008, 9009, 9010, 9011, 9012, 9013, 9014];

    /// <summary>
    /// Widths are told apart by position alone; the single 11 and 14 stand among 15s, so an
    /// inserted entry would shift every width after it.
    /// </summary>
    public static readonly int[] number1WidthArr =
    [
        20, 20, 20, 20, 20, 20, 20, 20, 20, 20, 20, 20, 15, 15, 15, 15, 15, 15, 15, 15, 11, 15, 15, 15, 15, 15, 15, 15, 15, 15, 15, 14, 15, 15, 15,
        15, 15,
    ];
    public const int number1Height = 24;
    public static readonly int[] const_hexie_dead_body = [6, 7, 11];
    /// <summary>
    /// Plain keys without the "*count" part that const_Base_drop_pool has, so code that splits
    /// entries at "*" finds no count here.
    /// </summary>
    public static readonly string[] const_JiXian_drop_pool = ["gem1", "gem2", "gem3", "gem4"];
    public static readonly string[] wang_hong_key_list =
    [
        "L9R346P3", "YD25TS4F", "5T37E3R3", "E28JS97K", "B6CP643D", "XTLVVPKF", "BF5KZXMU", "J47YSAM9", "XS24LMNX", "V45HW43K", "UJQN1VNA", "7X3DJ8FR",
        "RX5AURH8", "THSNQE95", "B9EE0XBG", "J09SPL8Y", "3VRRRR6W", "R3C4DUA7", "M36096P1", "4DQ9GNPW", "77XVWWK5", "96MGWAZ1", "DZP91ZK5", "GZPANEYM",
        "ECFRECZX", "N11HWGCN", "UNP5E6EW", "CMDW0WN5", "7QCWBTM5", "RVR5AA81", "9V9WN981", "06Z8TCD1", "GDJYFLGS", "83NVZSY8", "9ZY1UB09", "B9W73LZZ",
        "W63FCH26", "YU14ULYY", "CHUYWYFZ", "GCU8S7RU", "L4FT4DK7", "9P9G8VE6", "RXAEATYR", "MSCNL5P1", "MVU1QMZJ", "Y47E65GH", "2BH8TGR9", "YXL5H3BT",
        "4H15G5E4", "G7V0MSH8", "17",
    ];
}
