/*
 * Sums up the player's belongings as averages, and prints them beside the plan's figures for his
 * level. Each entry of the table joins a label, the name of a curve in the plan, and a function
 * that measures the player. The helpers below the table list the worn items with their empty
 * places, so that a gap lowers the average instead of vanishing from it. A second report lists
 * what is left in the bag, and takes its last part from Copies. The list of materials also serves
 * Gains, which keeps one tally for each.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Compares what the player owns with what the plan gives a usual player of his level.</summary>
internal static class Holdings
{
    /// <summary>
    /// Several entries share a curve: gear, kits, mech and wings are all held against own_rarity,
    /// and tools and kits against own_tool_level. A missing item adds a single empty place to the
    /// gems, so gems of rarity 4 and 2 beside one empty slot give (4 + 2 + 0) / 3 = 2.
    /// </summary>
    private static readonly (string Name, string Curve, Func<PlayerObj, double> Held)[] All =
    [
        ("gear", "own_rarity", player => Rarity(Gear(player))),
        ("stones", "own_stone_rarity", player => Rarity(Gear(player).Select(item => item?.FirstStone))),
        ("gems", "own_gem_rarity", player => Rarity(Gear(player).SelectMany(item => item?.Gems ?? [null]))),
        (
            "gear breaks",
            "own_gear_break",
            player => player.GearBreaks.eqBreakArr.Average(part => part.curLevel)
        ),
        ("pets", "own_pet_rarity", player => Rarity(player.Pets.InSlots)),
        ("pet breaks", "own_pet_break", player => player.Pets.SlotBreaks.Average(pet => pet.curLevel)),
        ("tools", "own_tool_rarity", player => Rarity(player.BodyTools.Fitted)),
        (
            "tool levels",
            "own_tool_level",
            player => Mean(player.BodyTools.Fitted, t => t.BodyToolRecord?.level)
        ),
        ("kits", "own_rarity", player => Rarity(player.Kits.Fitted)),
        ("kit levels", "own_tool_level", player => Mean(player.Kits.Fitted, kit => kit.KitRecord?.level)),
        ("mech", "own_rarity", player => Rarity(Mech(player))),
        ("mech levels", "own_mech_level", player => Mean(Mech(player), part => part.MechPartLevel)),
        ("wings", "own_rarity", player => Rarity(player.Wings.WingArr)),
        ("wing levels", "own_wing_level", player => Mean(player.Wings.WingArr, wing => wing.wing_level)),
        ("cores", "own_cores", player => player.Cores.getCurEqCoreCount()),
        ("shelter", "own_shelter", _ => Registry.Account.ShelterLevel),
        ("guild skills", "own_guild_skill", player => GuildSkills(player).Average(skill => skill.curLevel)),
        ("rank", "own_rank", player => player.OwnRank.Number),
        (
            "book",
            "own_book",
            player => BookRows(player).Average(row => row.Count(entry => entry == HonorBook.Lit))
        ),
    ];

    /// <summary>
    /// The materials with which tools, kits, mech parts and wings are made, levelled up, and taken through
    /// breakthroughs to further levels.
    /// </summary>
    public static readonly (string Name, string Key)[] Materials =
    [
        ("tool food", ItemKey.BodyToolFood),
        ("kit food", ItemKey.KitFood),
        ("thanks", ItemKey.ThanksPoints),
        ("mech food", ItemKey.FineMechFood),
        ("better mech food", ItemKey.EmberMechFood),
        ("mech breaks", ItemKey.MechBreak),
        ("mech crafts", ItemKey.HighMechCraft),
        ("wing food", ItemKey.WingFood),
        ("wing breaks", ItemKey.WingBreak),
        ("wing crafts", ItemKey.WingCraft),
    ];

    public static string Of(PlayerObj player)
    {
        // Gives a function from a curve's name to its value at this level, so that the level is
        // looked up once for all entries.
        var planned = UsualPlayer.OwnedAt(player.curLevel);
        return string.Join(
            ", ",
            All.Select(one => $"{one.Name} {one.Held(player):0.#} of {planned(one.Curve):0.#}")
        );
    }

    /// <summary>Lists the materials and rounds that the player has left.</summary>
    public static string Left(PlayerObj player)
    {
        string materials = string.Join(
            ", ",
            Materials.Select(one => $"{one.Name} {player.Bag.getItemCount(one.Key)}")
        );
        // Goes through all items of the game, and keeps the rounds that are for this player, even
        // if he has none left.
        string rounds = string.Join(
            ", ",
            GdeRootUtil
                .ItemRoot.Values.Where(item => AmmunitionSupply.AreFor(player, item))
                .Select(item => $"{item.name} {player.Bag.getItemCount(item.Key)}")
        );
        return $"bag {player.Bag.CellsInUse} of {BagRules.CellLimit}, {rounds}, {materials}; copies of {Copies.Report(player)}";
    }

    /// <summary>
    /// The weapon in hand counts as one more place, and as an empty one if there is none.
    /// </summary>
    private static IEnumerable<CollectObj?> Gear(PlayerObj player) =>
        player.UsualGear.Slots.Select(worn => worn?.Item).Prepend(player.UsualWeapons.InHand?.Item);

    private static IEnumerable<CollectObj?> Mech(PlayerObj player) =>
        player.Mech.Parts.Select(part => part?.Item);

    private static IEnumerable<GuildSkillObj> GuildSkills(PlayerObj player) =>
        player.GuildSkills.Columns.Values.SelectMany(column => column);

    /// <summary>
    /// Pets, stones and cores each bring their own rows. The star rows are left out, so they don't
    /// count in the average of lit entries per row.
    /// </summary>
    private static IEnumerable<List<int>> BookRows(PlayerObj player)
    {
        var book = player.CollectionBook;
        return book
            .PetRows.Concat(book.StoneRows)
            .Concat(book.CoreRows)
            .Where(row => row.Key.rarity != HonorBook.StarRowRarity)
            .Select(row => row.Value);
    }

    /// <summary>
    /// Rarities of 4 and 5 beside an empty place give 3. There must be at least one place, since
    /// the average of none throws.
    /// </summary>
    private static double Rarity(IEnumerable<CollectObj?> items) => Mean(items, item => item.Record.rarity);

    /// <summary>An empty place counts as 0.</summary>
    private static double Mean(IEnumerable<CollectObj?> items, Func<CollectObj, int?> measure) =>
        items.Average(item => item == null ? 0 : measure(item) ?? 0);
}
