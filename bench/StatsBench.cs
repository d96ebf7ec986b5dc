/*
 * Times PlayerObj.ComputeStats on an account that LateAccount fills by code, and checks the bytes
 * it allocates. Run makes the world and initialises the data first, then builds the player, warms
 * up and measures. LateAccount puts the player into Registry, and New relies on that, since it
 * adds each item to the registered player's bag. The time is judged by the limit in the result,
 * the bytes by HasFailed.
 */
using System.Runtime.InteropServices;
using EmberWilds;
using Engine;

namespace Bench;

/// <summary>Measures how long it takes to compute all values of an account at the top level, with every slot filled and everything learnt.</summary>
public static class StatsBench
{
    private const double MostMilliseconds = 1;
    private const long MostBytes = 1024;
    private const int MostResearch = 20;

    public static Result Run(BenchOptions options)
    {
        using var world = GameWorld.Make(new WorldSetup(Folders.Content));
        GdeRootUtil.init();
        var player = LateAccount();
        double[] times = new double[options.Get("rounds", otherwise: 2000)];
        // Unmeasured rounds, so that compiling and first-use allocations stay out of the times and
        // the bytes.
        for (int i = 0; i < 500; i++)
            player.ComputeStats();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < times.Length; i++)
            times[i] = Measure.Time(player.ComputeStats);
        // The average of all rounds in whole bytes, with the fraction dropped: 3000 bytes over
        // 2000 rounds give 1. It also takes in what the measuring itself allocates on this thread.
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / times.Length;
        Console.WriteLine(
            $"attack {player.Attack}, defence {player.Defence}, health {player.maxHp}, rating {player.PowerRating}; {bytes} bytes of at most {MostBytes}"
        );
        return new Result(
            "stats",
            Measure.Median(times),
            Result.NoReference,
            MostMilliseconds,
            HasFailed: bytes > MostBytes
        );
    }

    /// <summary>
    /// Replaces Registry.Player as a side effect. The player has to be registered before the first
    /// call of New, which reaches the bag through Registry.
    /// </summary>
    public static PlayerObj LateAccount()
    {
        var player = Registry.Player = new PlayerObj(Consts.TopLevel);
        player.init();
        foreach (string piece in new[] { "clothes", "shose", "pants", "hat", "armor" })
            player.UsualGear.changeOneEquip(New(GradedKey.OfPlayersLevel(piece, Rarity.Red)));
        foreach (string weapon in new[] { "near1", "usp1", "ak1" })
            player.UsualWeapons.changeOneWeapon(New(GradedKey.OfPlayersLevel(weapon, Rarity.Red)));
        // Keys count from 1 and slots from 0, so pet1 goes into slot 0. Kits and body tools below
        // follow the same rule.
        for (int i = 0; i < player.Pets.InSlots.Length; i++)
        {
            var pet = New(GradedKey.Of($"pet{i + 1}", Rarity.Red));
            pet.PetStars = StarSheet.Most;
            player.Pets.PutIntoSlot(pet, i);
        }
        // No slot is passed here, unlike for the wings. Each call gets a new item, so all 60 end
        // up in the bag.
        for (int i = 0; i < 60; i++)
            player.Mech.changeOneJiJia(New("jijia_6x_7"));
        for (int i = 0; i < player.Wings.WingArr.Length; i++)
            // "3x" asks for any of the three wings
            player.Wings.changeOne(i, New("wing_3x_7"));
        for (int i = 0; i < player.Cores.Fitted.Length; i++)
            player.Cores.FitIntoFreeSlot(New(GradedKey.Of($"core{i + 1}", Rarity.Pink)));
        for (int i = 0; i < player.Kits.Fitted.Length; i++)
            player.Kits.changeOneKit(New(GradedKey.Of($"kit{i + 1}", Rarity.Red)), i);
        for (int i = 0; i < player.BodyTools.Fitted.Length; i++)
            player.BodyTools.changeOneBodyTool(New(GradedKey.Of($"bodyTool{i + 1}", Rarity.Red)), i);
        LearnAll(player);
        return player;
    }

    /// <summary>
    /// Makes an item with both stones and all its gem places filled, whatever its kind, and puts it
    /// into the bag. The caller then fits the same object, so a fitted item is also in the bag.
    /// Stones and gems are made with the constructor; calling New for them would recurse without
    /// end.
    /// </summary>
    private static CollectObj New(string key)
    {
        var item = new CollectObj(key, count: 1);
        (item.FirstStone, item.SecondStone) = (
            new CollectObj(GradedKey.Of("stone12", Rarity.Pink), count: 1),
            new CollectObj(GradedKey.Of("stone14", Rarity.Pink), count: 1)
        );
        for (int i = 0; i < item.Gems.Length; i++)
            item.Gems[i] = new CollectObj(GradedKey.Of($"rock{i + 1}", Rarity.Pink), count: 1);
        Registry.Player.Bag.Items.Add(item);
        return item;
    }

    private static void LearnAll(PlayerObj player)
    {
        (player.Talents.FirstColumn, player.Talents.SecondColumn, player.Talents.ThirdColumn) = (
            Talents(col: 1),
            Talents(col: 2),
            Talents(col: 3)
        );
        // The column's key counts from 0 but the ids count from 1: column 1 is stored as "col0"
        // and begins with science1_1.
        for (int col = 1; col <= Consts.const_science_col_count; col++)
            player.Research.Columns["col" + (col - 1)] =
            [
                .. Enumerable
                    .Range(1, Consts.const_science_row_count)
                    .Select(row => new ScienceObj($"science{col}_{row}", col, row, MostResearch)),
            ];
        var book = player.CollectionBook;
        // The span writes straight into the list's own storage, so each entry is lit while the
        // list keeps its length.
        foreach (var entries in book.PetRows.Values.Concat(book.StoneRows.Values).Concat(book.CoreRows.Values))
            CollectionsMarshal.AsSpan(entries).Fill(HonorBook.Lit);
        player.OwnRank.Number = player.OwnRank.allPlayerStepList.Count;
    }

    /// <summary>
    /// Builds one column with a single talent in each row, at the highest level. Row 1 of column 2
    /// has the key "row_0" and the talent talent2_1_a.
    /// </summary>
    private static Dictionary<string, List<TalentObj>> Talents(int col) =>
        Enumerable
            .Range(1, TalentRules.Rows)
            .ToDictionary(
                row => "row_" + (row - 1),
                row => new List<TalentObj>
                {
                    new($"talent{col}_{row}_a", col, row, Consts.const_talent_level_max),
                }
            );
}
