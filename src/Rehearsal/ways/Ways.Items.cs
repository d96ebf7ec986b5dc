/*
 * Leads to the bag, its tabs and the windows that describe an item. For each pair in Samples, a
 * step puts that item at the front of the bag and the next steps open it there, so the item's key
 * decides what the window shows. The previews go without the bag and hand a new item straight to
 * ItemSlot.Preview.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// The kit, tool, mech and survival ways open the bag by this key too.
    /// </summary>
    private const string BagKey = "UI_B";

    /// <summary>
    /// Belongings turns each pair into an item_info way, so a new pair adds a page without further
    /// code.
    /// </summary>
    private static (string Page, string Key)[] Samples =>
        [
            ("potion", ItemKey.FirstAidKit),
            ("food", "food6"),
            ("weapon", "ak1_80_7"),
            ("equipment", "armor_90_7"),
            ("material", ItemKey.Wood),
            ("box", ItemKey.BlueStoneBox),
            ("stone", "stone12_0_8"),
            ("gem", ItemKey.GoldAttackGem),
            ("tool", "bodyTool1_0_7"),
            ("kit", "kit3_0_6"),
            ("core", "core3_0_8"),
            ("mech", "jijia1_2_7"),
            ("wing", "wing_2_6"),
        ];

    private static Way[] Belongings =>
        [
            new("bag", BagKey),
            new("bag", BagKey, "TAB_ARR[0]") { Page = "medicine" },
            new("bag", BagKey, "TAB_ARR[1]") { Page = "food" },
            new("bag", BagKey, "TAB_ARR[2]") { Page = "gear", Account = Account.Mid },
            new("bag", BagKey, "TAB_ARR[3]") { Page = "other", Account = Account.Mid },
            new("dismantle_all", BagKey, "uiBagDelAllBtn") { CloseKey = "uiBagDelAllOffBtn" },
            new("store_room", Step.Talk(System_Name_All.store_room)) { Account = Account.Mid },
            new("item_info", BagKey, "PLAYER_EQ_ARR[0]") { Page = "worn", Account = Account.Mid },
            .. Samples.Select(sample => new Way("item_info", Give(sample.Key), BagKey, "UI_BagItem[0]")
            {
                Page = sample.Page,
                Account = Account.Late,
            }),
            Preview("weapon", PreviewKind.Reward, "ak1_40_7"),
            Preview("set", PreviewKind.Pack, "hat_40_7"),
            Preview("pet", PreviewKind.Reward, "pet1_0_6"),
            Preview("follower", PreviewKind.Reward, "Cowboy"),
            Preview("skin", PreviewKind.RewardOnTop, "skin_1"),
        ];

    private static CollectObj Sample([ItemKey] string key) => new(key, 1);

    /// <summary>
    /// Overwrites index 0 instead of inserting, so the bag keeps its length. There must already be
    /// an item at that index, or the assignment throws.
    /// </summary>
    private static Step Give([ItemKey] string key) =>
        Step.Call(() => Registry.Player.Bag.Items[0] = Sample(key));

    /// <summary>
    /// The item is made when the step runs, and kind takes one of the PreviewKind values.
    /// </summary>
    private static Way Preview(string page, int kind, [ItemKey] string key) =>
        new("item_preview", Step.Call(() => ItemSlot.Preview(Sample(key), kind)))
        {
            Page = page,
            Account = Account.Mid,
            OnlyForItsAccount = true,
        };
}
