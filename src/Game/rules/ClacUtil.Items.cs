using System.Globalization;

namespace EmberWilds;

/// <summary>Calculations that models, fights and screens share.</summary>
public static partial class ClacUtil
{
    /// <summary>Returns a copy of an item's record, into which the caller may write.</summary>
    /// <remarks>The key may name only a family and a rarity. Chance or the player's level then choose the rest.</remarks>
    public static GDEItemRootData ClacTrueItemBaseData([ItemKey] string key)
    {
        if (FindItemBaseData(key) is { } found)
            return found;
        Log.Error(" 怪物罐头key = " + key);
        // A copy, too, since the caller may write into it
        return GdeRootUtil.getRootData<GDEItemRootData>(ItemKey.MonsterTin)!.DeepClone();
    }

    /// <inheritdoc cref="ClacTrueItemBaseData"/>
    public static GDEItemRootData CopyOfItemRecord([ItemKey] string key) => ClacTrueItemBaseData(key);

    /// <summary>The record of an item, for callers that only read it.</summary>
    public static GDEItemRootData ItemRecordToRead([ItemKey] string key) =>
        GdeRootUtil.getRootData<GDEItemRootData>(key) ?? CopyOfItemRecord(key);

    /// <summary>A copy of an item's record; null when this game knows no such item.</summary>
    public static GDEItemRootData? FindItemBaseData(string key)
    {
        if (GdeRootUtil.getRootData<GDEItemRootData>(key) is { } known)
            return known.DeepClone();
        if (
            key.Split('_') is [var name, var tag, var rarityText, ..] parts
            && parts.Length < 5
            && int.TryParse(rarityText, CultureInfo.InvariantCulture, out int rarity)
            && Derive(key, name, tag, rarity) is { } derived
        )
        {
            derived.rarity = rarity;
            return derived;
        }
        return null;
    }

    /// <summary>
    /// Finds the record for a key with a tag. The tags "3x" and "6x" ask for one of 3 or 6 kinds, "x" asks for a level
    /// near the player's.
    /// </summary>
    private static GDEItemRootData? Derive(string key, string name, string tag, int rarity)
    {
        switch (tag, name)
        {
            case ("3x", "kit"):
                string kit = GradedKey.Of($"kit{Util.rndInt(1, 4)}", rarity);
                var record = GdeRootUtil.getRootData<GDEItemRootData>(kit)?.DeepClone();
                if (record != null)
                    record.true_key = kit;
                return record;
            case ("3x", "wing"):
                return OfFamily("wing_" + Util.rndInt(1, 4), rarity);
            case ("6x", "jijia"):
                return OfFamily("jijia1_" + Util.rndInt(1, 7), rarity);
            case ("x", _):
                int level = LevelNearPlayer(name);
                return Graded($"{name}_{level}", $"{name}_{level}_{rarity}");
            default:
                return Graded($"{name}_{tag}", key);
        }
    }

    private static GDEItemRootData? OfFamily(string stem, int rarity) => Graded(stem, $"{stem}_{rarity}");

    /// <summary>Makes the record of a thing that the table has only in the lowest rarity.</summary>
    private static GDEItemRootData? Graded(string stem, string trueKey)
    {
        var record = GdeRootUtil.getRootData<GDEItemRootData>(stem + "_1")?.DeepClone();
        if (record != null)
            (record.true_key, record.link_key) = (trueKey, "eq_" + trueKey);
        return record;
    }

    /// <summary>The level nearest to the player's at which the family exists.</summary>
    private static int LevelNearPlayer(string name)
    {
        int level = Registry.Player?.curLevel ?? 0;
        int ten = level / 10 * 10;
        bool hasOwn =
            Consts.equip_level_set.TryGetValue(name, out int offset)
            || Consts.weapon_level_set.TryGetValue(name, out offset);
        int own = hasOwn ? ten + offset : ten;
        int fromTen = Math.Abs(level - ten),
            fromOwn = Math.Abs(level - own),
            fromNext = Math.Abs(level - (ten + 10));
        int nearest =
            fromNext < Math.Min(fromTen, fromOwn) ? ten + 10
            : fromOwn < fromTen ? own
            : ten;
        return Math.Clamp(nearest, 10, Consts.TopLevel);
    }

    /// <param name="keepsRatesOfTable">Whether the rates of hits, critical hits and dodging stay as in the table. Otherwise they depend on the rarity.</param>
    public static GDEEquipRootData ClacTrueEquipBaseData(string key, bool keepsRatesOfTable)
    {
        if (
            key.Split('_') is not [_, var name, var level, var rarityText, ..]
            || !int.TryParse(rarityText, CultureInfo.InvariantCulture, out int rarity)
            || rarity < Rarity.White
            || rarity > Consts.AttackByRarity.Length
            || GdeRootUtil.getRootData<GDEEquipRootData>($"eq_{name}_{level}_1")?.DeepClone() is not { } row
        )
            throw new KeyNotFoundException("no gear stats for " + key);
        int i = rarity - 1;
        row.atk = RoundUp.Share(Consts.AttackByRarity[i], row.atk);
        if (row.type >= EquipType.Clothes)
            ScaleEquipment(row, i, rates: keepsRatesOfTable ? 1 : Consts.EquipmentRatesByRarity[i]);
        else
            ScaleWeapon(row, rarity, keepsRatesOfTable);
        row.item_key = $"{name}_{level}_{rarityText}";
        return row;
    }

    private static void ScaleEquipment(GDEEquipRootData row, int i, float rates)
    {
        row.hp = RoundUp.Share(Consts.HealthByRarity[i], row.hp);
        row.def = RoundUp.Share(Consts.DefenceByRarity[i], row.def);
        row.mingzhongRate_float *= rates;
        row.crticalRate_float *= rates;
        row.crticalDamageRate_float *= rates;
        row.shanbiRate_float *= rates;
    }

    private static void ScaleWeapon(GDEEquipRootData row, int rarity, bool keepsRatesOfTable)
    {
        if (keepsRatesOfTable)
            return;
        float rates = Consts.WeaponRatesByRarity[rarity - 1];
        row.mingzhongRate_float *= rates;
        row.crticalRate_float *= rates;
        row.crticalDamageRate_float *= rates;
        if (rarity == Rarity.White)
            row.mingzhongRate_float = 0;
        if (rarity <= Rarity.Green)
            row.crticalDamageRate_float = 0;
    }
}
