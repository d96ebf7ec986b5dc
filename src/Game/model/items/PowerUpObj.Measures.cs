/*
 * Maps the main and sub type of an entry to a piece count, a top tier and two functions that work
 * out the tiers reached. updatePro looks the pair up, and MeasurePieces takes the lowest tier
 * first and then, below the top, asks how many pieces have reached the tier after it. The
 * functions turn a collection into a sequence of int? and hand it to Lowest or CountFrom.
 * Collections are read from Registry at every call, so updatePro must run again before its fields
 * show a change.
 */
namespace EmberWilds;

// Measures how far each collection has grown: the tier of its weakest piece, and how many pieces have reached a tier
public partial class PowerUpObj
{
    /// <summary>
    /// Each serves twice: as Top in the table, and as whenNone in Lowest, where it is the result
    /// for an empty collection and the cap for others. A lowest step of 16 therefore comes back as
    /// 14.
    /// </summary>
    private const int TopBreak = 12,
        TopLevelStep = 14;

    /// <param name="Pieces">How many pieces there can be.</param>
    private sealed record PieceMeasure(
        int Pieces,
        int Top,
        Func<PowerUpObj, int> Lowest,
        Func<PowerUpObj, int, int> CountFrom
    );

    /// <summary>The measures by the main and the sub type of an entry.</summary>
    private static readonly Dictionary<(int, int), PieceMeasure> PieceMeasures = new()
    {
        [(GuideArea.Pets, GuideWay.Rarity)] = Rarities(
            pieces: 4,
            top: Rarity.Pink,
            () => Registry.Player.Pets.InSlots
        ),
        [(GuideArea.Pets, GuideWay.Level)] = new(
            Pieces: 4,
            Top: TopLevelStep,
            e => e.getPetLevelMinRarity(),
            (e, from) => e.getPetLowLevelRarityCount(from)
        ),
        [(GuideArea.Pets, GuideWay.Break)] = new(
            Pieces: 4,
            Top: TopBreak,
            e => e.getPetBreakMinRarity(),
            (e, from) => e.getPetLowBreakRarityCount(from)
        ),
        [(GuideArea.Gear, GuideWay.Rarity)] = new(
            Pieces: 8,
            Top: Rarity.Red,
            e => e.getEqMinRarity(),
            (e, from) => e.getEqLowRarityCount(from)
        ),
        [(GuideArea.Gear, GuideWay.Break)] = new(
            Pieces: 6,
            Top: TopBreak,
            e => e.getEqMinBreakRarity(),
            (e, from) => e.getEqLowBreakRarityCount(from)
        ),
        [(GuideArea.Accessories, GuideWay.Rarity)] = new(
            Pieces: 8,
            Top: Rarity.Pink,
            e => e.getStoneMinRarity(),
            (e, from) => e.getStoneLowRarityCount(from)
        ),
        [(GuideArea.BodyTools, GuideWay.Rarity)] = Rarities(
            pieces: 4,
            top: Rarity.Red,
            () => Registry.Player.BodyTools.Fitted
        ),
        [(GuideArea.BodyTools, GuideWay.Level)] = new(
            Pieces: 4,
            Top: TopLevelStep,
            e => e.getBodyToolLevelMinRarity(),
            (e, from) => e.getBodyToolLowLevelRarityCount(from)
        ),
        [(GuideArea.Gems, GuideWay.Rarity)] = new(
            Pieces: 24,
            Top: Rarity.Pink,
            e => e.getRockMinRarity(),
            (e, from) => e.getRockLowRarityCount(from)
        ),
        [(GuideArea.Cores, GuideWay.Rarity)] = Rarities(
            pieces: 16,
            top: Rarity.Pink,
            () => Registry.Player.Cores.Fitted
        ),
        [(GuideArea.Mech, GuideWay.Rarity)] = new(
            Pieces: 6,
            Top: Rarity.Red,
            e => e.getJiJiaMinRarity(),
            (e, from) => e.getJiJiaLowRarityCount(from)
        ),
        [(GuideArea.Mech, GuideWay.Level)] = new(
            Pieces: 6,
            Top: TopLevelStep,
            e => e.getJiJiaLevelMinRarity(),
            (e, from) => e.getJiJiaLowLevelRarityCount(from)
        ),
        [(GuideArea.Kits, GuideWay.Rarity)] = Rarities(
            pieces: 3,
            top: Rarity.Red,
            () => Registry.Player.Kits.Fitted
        ),
        [(GuideArea.Kits, GuideWay.Level)] = new(
            Pieces: 3,
            Top: TopLevelStep,
            e => e.getKitLevelMinRarity(),
            (e, from) => e.getKitLowLevelRarityCount(from)
        ),
        [(GuideArea.Wings, GuideWay.Rarity)] = Rarities(
            pieces: 3,
            top: Rarity.Red,
            () => Registry.Player.Wings.WingArr
        ),
        [(GuideArea.Wings, GuideWay.Level)] = new(
            Pieces: 3,
            Top: TopLevelStep,
            e => e.getWingLevelMinRarity(),
            (e, from) => e.getWingLowLevelRarityCount(from)
        ),
        [(GuideArea.Followers, GuideWay.Break)] = new(
            Pieces: 2,
            Top: TopBreak,
            e => e.getFFightMinBreakRarity(),
            (e, from) => e.getFFightLowBreakRarityCount(from)
        ),
    };

    /// <summary>
    /// Takes a function, not an array, because the table is built only once: an array passed here
    /// would stay the one of that moment, while items() fetches the present one at each
    /// measurement.
    /// </summary>
    private static PieceMeasure Rarities(int pieces, int top, Func<CollectObj?[]> items) =>
        new(pieces, top, e => e.getItemMinRarity(items()), (e, from) => e.getLowRarityCount(items(), from));

    /// <summary>
    /// Returns the lowest of the tiers. Null stands for an empty slot, or for a piece without a tier.
    /// </summary>
    private static int Lowest(IEnumerable<int?> steps, int whenNone, int whenEmpty) =>
        Math.Min(whenNone, steps.Select(step => step ?? whenEmpty).DefaultIfEmpty(whenNone).Min());

    /// <summary>
    /// Comparing null with a number gives false, so empty slots are not counted: the steps 3, null
    /// and 5 counted from 3 give 2.
    /// </summary>
    private static int CountFrom(IEnumerable<int?> steps, int from) => steps.Count(step => step >= from);

    /// <summary>
    /// An empty slot counts as White and pulls the result down, while a list with no slots gives
    /// Pink.
    /// </summary>
    public int getItemMinRarity(IEnumerable<CollectObj?> itemList) =>
        Lowest(RaritiesOf(itemList), whenNone: Rarity.Pink, whenEmpty: Rarity.White);

    public int getLowRarityCount(IEnumerable<CollectObj?> itemList, int leastRarity) =>
        CountFrom(RaritiesOf(itemList), leastRarity);

    /// <summary>
    /// The ?. covers the whole chain, so an empty slot yields null instead of failing at Record.
    /// </summary>
    private static IEnumerable<int?> RaritiesOf(IEnumerable<CollectObj?> items) =>
        items.Select(i => i?.Record.rarity);

    /// <summary>
    /// With step_one at 10, the levels 35 and 12 are steps 3 and 1, so the result is 1. updatePro
    /// then counts from step 2 and finds one piece.
    /// </summary>
    public int getPetLevelMinRarity() => Lowest(PetLevels, TopLevelStep, whenEmpty: 0);

    public int getPetLowLevelRarityCount(int leastStep) => CountFrom(PetLevels, leastStep);

    /// <summary>
    /// The cast gives the sequence the int? elements that Lowest and CountFrom take.
    /// </summary>
    private IEnumerable<int?> PetLevels => Registry.Player.Pets.SlotLevels.Select(level => (int?)Steps(level));

    /// <summary>
    /// Breaks of 3, 5, 5 and 12 give 3; the count from 4 that follows in updatePro is then 3.
    /// </summary>
    public int getPetBreakMinRarity() => Lowest(PetBreaks, TopBreak, whenEmpty: 0);

    public int getPetLowBreakRarityCount(int leastStep) => CountFrom(PetBreaks, leastStep);

    /// <summary>
    /// curLevel is used as the tier itself, without Steps, so this needs no Record and can be
    /// static. There is no null check: each entry must exist.
    /// </summary>
    private static IEnumerable<int?> PetBreaks =>
        Registry.Player.Pets.SlotBreaks.Select(record => (int?)record.curLevel);

    public int getFFightMinBreakRarity() => Lowest(FollowerBreaks, TopBreak, whenEmpty: 0);

    public int getFFightLowBreakRarityCount(int leastStep) => CountFrom(FollowerBreaks, leastStep);

    /// <summary>
    /// As with the pets' breaks, curLevel is already the tier and each entry must exist.
    /// </summary>
    private static IEnumerable<int?> FollowerBreaks =>
        Registry.Player.FollowerBreaks.curFFBreakObjList.Select(record => (int?)record.curLevel);

    /// <summary>
    /// Counts tiers from 1 and has no cap, unlike the measures in the table: with step_one at 10,
    /// shelter level 25 gives 2 + 1 = 3. A step_one of 0 gives 1.
    /// </summary>
    public int getBaseCityLevelMinRarity() => Steps(Registry.Account.ShelterLevel) + 1;

    /// <summary>The record says how many levels make a tier.</summary>
    private int Steps(int level) => Record.step_one == 0 ? 0 : level / Record.step_one;

    /// <summary>
    /// Keeps null as null, so that Lowest and CountFrom can still tell an empty slot from a piece
    /// at step 0. The unwrapped int selects the other overload, so this does not call itself.
    /// </summary>
    private int? Steps(int? level) => level is { } some ? Steps(some) : null;
}
