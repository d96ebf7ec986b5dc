/*
 * Turns a record of the drop table into items. DropOfTable loads the record, dropAnyTimes draws
 * the number of rolls, and dropOnceNow leads each one from RollCategory through getRateInside to
 * rollItem, which adds to Things. The special drops must come last, because they may clear what
 * was rolled. Record has to be set before a category is rolled.
 */
using System.Globalization;

namespace EmberWilds;

// The drop table is rolled a few times, each time for one category and one item of it
public partial class DropSerObj
{
    private const int LevelOfFirstWeapons = 6;
    private static readonly int[] GearRarities =
    [
        Rarity.Green,
        Rarity.Blue,
        Rarity.Purple,
        Rarity.Orange,
        Rarity.Red,
    ];

    private void DropOfTable(string keyAskedFor)
    {
        // These keys end here, so not even the extra drops are given.
        if (data_key is "drop_null" or Noted.None)
            return;
        Record = GdeRootUtil.getRootData<GDEDropRootData>(data_key);
        // A missing record or a malformed drop_times costs only the rolls: the special drops still
        // follow.
        try
        {
            dropAnyTimes();
        }
        catch (Exception ex)
        {
            Log.Error($" key =  {keyAskedFor} error:{ex}");
        }
        dropSpeical(); // items besides the rolls, or in their place
    }

    public void dropAnyTimes()
    {
        Things.Clear();
        if (Record == null)
            throw new KeyNotFoundException("no drop record " + data_key);
        string[] bounds = Record.drop_times.Split(',');
        // The upper bound is exclusive, hence the + 1: "1,3" gives one, two or three rolls.
        int times = Util.rndInt(int.Parse(bounds[0]), int.Parse(bounds[1]) + 1);
        for (int i = 0; i < times; i++)
            dropOnceNow();
    }

    public void dropOnceNow()
    {
        // Caught for each roll, so that a bad entry doesn't cost the remaining ones.
        try
        {
            if (getRateInside(RollCategory()) is { Length: > 0 } entries)
                rollItem(entries);
        }
        catch (Exception ex)
        {
            Log.Error($"err: this.data_key =  {data_key} ex:{ex}");
        }
    }

    /// <summary>Rolls a category; 1 = nothing drops.</summary>
    private int RollCategory()
    {
        Span<float> upTo = stackalloc float[10];
        // Running totals: weights of 50, 30, 0 and 20 give the bounds 50, 80, 80 and 100. A roll
        // of 80 is below neither the second nor the third and picks category 4, so a weight of 0
        // is never picked.
        for (int i = 1; i < upTo.Length; i++)
            upTo[i] = upTo[i - 1] + getOneRate(i);
        float roll = Util.rndFloat(0, upTo[^1]);
        for (int i = 1; i < upTo.Length; i++)
        {
            if (roll < upTo[i])
                return i;
        }
        // Reached if all weights are 0, as the roll is then below no bound.
        return 1;
    }

    /// <summary>
    /// Returns the entries of a category, each a weight and the key of an item; null if nothing drops.
    /// </summary>
    public string[]? getRateInside(int dropBand)
    {
        var row = Record!;
        if (dropBand == DropBand.Gear)
        {
            // Counts the roll even if GearInside then gives nothing.
            GearRolls++;
            return GearInside();
        }
        string? list = dropBand switch
        {
            DropBand.Healing => row.rate2_in,
            DropBand.Food => row.rate3_in,
            DropBand.Water => row.rate4_in,
            DropBand.Ammunition => row.rate6_in,
            DropBand.Materials => row.rate7_in,
            DropBand.Parts => row.rate8_in,
            DropBand.RareFinds => row.rate99_in,
            _ => null,
        };
        return list?.Split(',', StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>Beginners find no weapons, and only big bosses give them equipment better than green.</summary>
    private string[]? GearInside()
    {
        var player = Registry.Player;
        bool isBeginner = player.curLevel < LevelOfFirstWeapons;
        bool isWeapon = Util.rndFloat(0, 1) < 0.5f;
        if (isWeapon && isBeginner)
            return null;
        string group = isWeapon ? "wpGroup_" : "eqGroup_";
        float rareFinds = player.RareFindRate;
        // Weights from green to red. What rare finds add to the last three is taken from the first
        // weight above 0: at a rate of 1, an ordinary drop has 3368, 50, 30, 15 and 3 instead of
        // 3400, 50, 10, 5 and 1, and the sum stays 3466.
        float[] weights = isBigBoss
            ?
            [
                0,
                (13 - rareFinds / 3.3f - rareFinds / 10 - rareFinds / 70) * 100,
                rareFinds / 3.3f * 100 + 63,
                rareFinds / 10 * 100 + 21,
                rareFinds / 70 * 100 + 3,
            ]
            :
            [
                (34 - rareFinds / 5 - rareFinds / 10 - rareFinds / 50) * 100,
                50,
                rareFinds / 5 * 100 + 10,
                rareFinds / 10 * 100 + 5,
                rareFinds / 50 * 100 + 1,
            ];
        if (isBeginner && !isBigBoss)
            weights = [weights[0], 0, 0, 0, 0];
        // PickEntry parses the weights with the same culture, so a decimal comma must not get in.
        return
        [
            .. GearRarities.Select(
                (rarity, i) => string.Create(CultureInfo.InvariantCulture, $"{weights[i]}|{group}{rarity}")
            ),
        ];
    }

    public void rollItem(string[] itemArr)
    {
        if (PickEntry(itemArr) is not { } key)
            return;
        int count = key switch
        {
            ItemKey.HandgunBullets or ItemKey.RifleBullets => 10,
            ItemKey.Arrows => 5,
            ItemKey.Fuel => 3,
            _ => 1,
        };
        // For gear the key names only a group and a rarity, and DropUtil supplies the piece.
        if (key.Contains("eqGroup"))
            AddLast(DropUtil.dropOneEquip(RarityOf(key), suitsDifficulty: true), 1);
        else if (key.Contains("wpGroup"))
            AddLast(DropUtil.dropOneWeapon(RarityOf(key), suitsDifficulty: true), 1);
        else
            AddLast(key, count);

        static int RarityOf(string group) => int.Parse(group.Split('_')[1]);
    }

    private static string? PickEntry(string[] entries)
    {
        // A lone entry is taken whatever its weight, which isn't even parsed.
        if (entries.Length == 1)
            return entries[0].Split('|') is [_, var only] ? only : null;
        string[][] weighted = [.. entries.Select(entry => entry.Split('|')).Where(parts => parts.Length == 2)];
        return weighted.Length == 0
            ? null
            : weighted[
                WeightedPick.Index([
                    .. weighted.Select(parts => float.Parse(parts[0], CultureInfo.InvariantCulture)),
                ])
            ][1];
    }
}
