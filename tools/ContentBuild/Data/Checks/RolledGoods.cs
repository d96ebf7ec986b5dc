namespace ContentBuild.Data.Checks;

/// <summary>Words that stand for an item in some offers and rewards.</summary>
public static class RolledGoods
{
    // The words with a 2 stand for red pieces, the others for orange ones.
    private static readonly string[] Gear = ["equip", "weapon", "equip2", "weapon2"];
    private static readonly string[] Shop =
    [
        .. Gear,
        "weapon_guang_jian_oragne",
        "weapon_guang_jian_red",
        "weapon_RRR_weapon_oragne", // any of the special weapons
        "weapon_RRR_weapon_red",
        .. Enumerable.Range(1, 8).Select(rarity => $"rock_{rarity}"),
    ];

    // The kind of these items changes every day: x is today's kind, xx tomorrow's. The number is the rarity
    private static readonly string[] Kits = ["kit_x_6", "kit_xx_6", "kit_x_7", "kit_xx_7"];
    private static readonly string[] BodyTools = ["bodyTool_x_7", "bodyTool_xx_7"];
    private static readonly string[] MechAndWings = ["jijia_x_7", "jijia_xx_7", "wing_x_7", "wing_xx_7"];

    public static bool Fit(Record record, Field field, string word) =>
        WordsOf(record, field.Name).Contains(word.Split('*')[0]);

    private static string[] WordsOf(Record record, string field) =>
        (record.Schema.Name, Family(record.Key), field) switch
        {
            ("Quest", "survior_quest", "reward_1_str" or "reward_2_str") => Gear,
            ("Shop", _, not "key") => Shop,
            ("Sell", "day7_rank_reward", "item_key") => ["title_1", "title_2", "title_3"],
            ("Sell", "day14_rank_reward", "item_key") => ["title_4", "title_5", "title_6"],
            ("Sell", "two_day_sell", "item_key") => [.. BodyTools, .. Kits],
            ("Sell", "two_day_charge", "item_key_2") => [.. BodyTools, .. Kits, .. MechAndWings],
            ("Sell", "two_day_charge", "item_key_3") => [.. BodyTools, .. MechAndWings],
            _ => [],
        };

    private static string Family(string key) =>
        key.TrimEnd('_', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
}
