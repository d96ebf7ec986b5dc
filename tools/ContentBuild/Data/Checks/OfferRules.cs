using System.Globalization;
using EmberWilds;

namespace ContentBuild.Data.Checks;

/// <summary>Checks offers and shops.</summary>
public static class OfferRules
{
    /// <summary>The keys of the prices in yuan, in the order in which the game numbers them.</summary>
    private static readonly string[] ChargeOrder =
    [
        "charge_6",
        "charge_30",
        "charge_60",
        "charge_98",
        "charge_198",
        "charge_328",
        "charge_648",
        "charge_1",
        "charge_3",
        "charge_9",
    ];

    public static void Check(DataSet data)
    {
        if (data.Has("Charge") && !data["Charge"].Records.Select(c => c.Key).SequenceEqual(ChargeOrder))
            data.Fault(
                data["Charge"].Records[0],
                $"the tiers must stand in the order {string.Join(", ", ChargeOrder)}"
            );
        foreach (string family in (string[])["day7_charge_", "two_day_charge_", "new_year_charge_"])
        foreach (var gift in data.Family("Sell", family))
            CheckPrice(data, gift);
        foreach (var gift in data.Family("Sell", "gift_for_charge_"))
            CheckOwnNumber(data, gift);
        foreach (var pack in data.Family("PackSell", "week_day_bonus_"))
            CheckAllRewards(data, pack, count: 6);
        foreach (
            var floor in data.All("NormalReward")
                .Where(r => r.Key.StartsWith("kuang_dong_floor_") || r.Key.StartsWith("deep_hole_"))
        )
            CheckAllRewards(data, floor, count: 3);
        foreach (string shop in (string[])["shop_set_", "trip_shop_set_", "bodo_shop_"])
            CheckOpenRow(data, shop, firstLevel: 1);
        CheckOpenRow(data, "guild_shop_", Consts.GuildOpensAt);
    }

    private static void CheckPrice(DataSet data, Record gift)
    {
        string[] parts = gift.Key.Split('_');
        // New year's gifts with an odd first number, such as new_year_charge_1_3, rise faster in price
        bool isDearNewYear = parts[0] == "new" && int.Parse(parts[^2], CultureInfo.InvariantCulture) % 2 == 1;
        string? price = (parts[^1], isDearNewYear) switch
        {
            ("2", _) => "c6",
            ("3", true) => "c60",
            ("4", true) => "c198",
            ("5", true) => "c648",
            ("3", _) => "c30",
            ("4", _) => "c98",
            ("5", _) => "c328",
            ("6", _) => "c648",
            _ => null,
        };
        string given = gift["sell_info"].Split('*')[^1];
        if (price != null && given != price)
            data.Fault(gift, $"the game sells a gift with this key for {price} only, not {given}");
    }

    /// <summary>The game finds the gift for a payment by the number and the price in sell_info.</summary>
    private static void CheckOwnNumber(DataSet data, Record gift)
    {
        string[] key = gift.Key.Split('_'),
            terms = gift["sell_info"].Split('*');
        if (terms[0] != key[^1] || terms[^1] != "c" + key[^2])
            data.Fault(gift, $"sell_info must begin with {key[^1]} and end with c{key[^2]}, as the key does");
    }

    /// <summary>The game always shows the first <paramref name="count"/> rewards, so none of them may be empty.</summary>
    private static void CheckAllRewards(DataSet data, Record record, int count)
    {
        for (int i = 1; i <= count; i++)
            if (record[$"reward{i}"] is "0*0" or "0" or "")
                data.Fault(record, $"reward{i} may not be empty here");
    }

    /// <summary>At <paramref name="firstLevel"/>, one row must be open even without a content pack.</summary>
    private static void CheckOpenRow(DataSet data, string shop, int firstLevel)
    {
        var rows = data.Family("Shop", shop).ToList();
        if (rows.Count > 0 && !rows.Any(r => r["open_dlc"] == "0" && r.Number("level") <= firstLevel))
            data.Fault(
                rows[0],
                $"one row of this shop must be open at level {firstLevel} without a content pack"
            );
        foreach (var row in rows.Where(r => r["item_key_1"] == "0"))
            data.Fault(row, "the first candidate may not be empty");
    }
}
