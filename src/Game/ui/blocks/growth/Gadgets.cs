/*
 * Works out how kits and body tools gain levels and break through, while subclasses supply the
 * item kinds, tables and stored values. Feeding runs from Offers, which lists what may be put in,
 * through UpToCap, which trims it, to Experience, whose sum goes to Climb and Judge. Breaking
 * through uses SpareCopies, CanPayForBreak and PayForBreak, which spend unused copies of the same
 * item from the player's bag. StepOf ties both halves together, because it picks the current entry
 * of Caps and of Copies.
 */
namespace EmberWilds;

/// <summary>The rules that kits and body tools share. Both are called gadgets here.</summary>
public abstract class Gadgets
{
    /// <summary>
    /// As 0 is not above a highest level, Refusal then depends on IsAtTop alone.
    /// </summary>
    public const int AnyLevel = 0;

    public abstract string Noun { get; }

    protected abstract int Kind { get; }
    protected abstract int MaterialKind { get; }

    /// <summary>
    /// Indexed by StepOf, so it needs an entry for each step a gadget can be at, including the
    /// last.
    /// </summary>
    public abstract IReadOnlyList<int> Caps { get; }
    /// <summary>
    /// Indexed by StepOf: how many spare copies the next breakthrough costs.
    /// </summary>
    public abstract IReadOnlyList<int> Copies { get; }

    public abstract GDEBodyToolRootData LevelOf(CollectObj gadget);
    public abstract int ExpOf(CollectObj gadget);

    public abstract int StepOf(CollectObj gadget);

    public abstract bool IsFitted(CollectObj gadget);
    public abstract int HighestLevel(int rarity);

    protected abstract int ExperienceGiven(int rarity);

    /// <summary>
    /// Offers leaves out whatever this returns true for; by default nothing is held back.
    /// </summary>
    protected virtual bool IsKeptBack(CollectObj thing) => false;

    public bool IsMaterial(CollectObj thing) => thing.Record.type == MaterialKind;

    public int BreakRingRarity(CollectObj gadget) => StepOf(gadget) + 1;

    public string CornerText(CollectObj thing) =>
        IsMaterial(thing) ? ItemSlot.Times(thing.count) : ItemSlot.Level(LevelOf(thing).level);

    /// <summary>
    /// A stack of 3 materials worth 100 points each gives 300. A fed gadget gives the experience it
    /// has gathered plus an amount set by its rarity.
    /// </summary>
    public int Experience(IEnumerable<CollectObj> fed) =>
        fed.Sum(m => IsMaterial(m) ? m.Record.point * m.count : ExpOf(m) + ExperienceGiven(m.Record.rarity));

    /// <summary>
    /// Starts from the total experience, the gadget's own plus the offered, and looks up each
    /// level's row by link_key and level, so those rows must exist.
    /// </summary>
    public FeedReach Climb(CollectObj gadget, int offeredExp) =>
        Feed.Climb(
            LevelOf(gadget).level,
            ExpOf(gadget) + offeredExp,
            isRed: gadget.Record.rarity == Rarity.Red,
            level => GdeRootUtil.Needed<GDEBodyToolRootData>($"{gadget.Record.link_key}_{level}")
        );

    /// <summary>Judges the level that the item would reach with this experience.</summary>
    public FeedVerdict Judge(CollectObj gadget, int offeredExp)
    {
        // With nothing offered the aim is the next level, so the verdict tells whether one more
        // level is possible at all. A level 9 gadget is then judged for level 10.
        int level = LevelOf(gadget).level,
            aim = offeredExp > 0 ? Climb(gadget, offeredExp).Row.level : level + 1;
        return Feed.Judge(level, aim, Caps[StepOf(gadget)], HighestLevel(gadget.Record.rarity));
    }

    /// <summary>Returns as much material as the gadget can take before its next breakthrough.</summary>
    public List<CollectObj> UpToCap(CollectObj gadget, List<CollectObj> materials)
    {
        // The lower limit wins: with a step cap of 20 and a highest level of 15, the cap is 15.
        int rarity = gadget.Record.rarity,
            cap = Math.Min(Caps[StepOf(gadget)], HighestLevel(rarity));
        // At the cap no amount would fit, so the list goes back untrimmed and the verdict is left
        // to Judge.
        if (LevelOf(gadget).level >= cap)
            return materials;
        var capRow = GdeRootUtil.Needed<GDEBodyToolRootData>($"{gadget.Record.link_key}_{cap}");
        // Experience still missing until the first point of the cap level.
        int wayToCap = Feed.BeginOf(capRow, isRed: rarity == Rarity.Red) - ExpOf(gadget);
        var chosen = new List<CollectObj>();
        foreach (var material in materials)
        {
            int missing = wayToCap - Experience(chosen);
            if (missing <= 0)
                break;
            // Only stacks can be split; a gadget goes in whole or not at all.
            var portion = IsMaterial(material) ? PortionWorth(missing, material) : material;
            // A large gadget may overshoot the cap. It is then skipped, and later, smaller entries
            // still get their chance.
            if (Climb(gadget, Experience([.. chosen, portion])).Row.level <= cap)
                chosen.Add(portion);
        }
        // If each entry would overshoot, the full list is returned instead of an empty one.
        return chosen.Count > 0 ? chosen : materials;
    }

    public bool IsAtTop(CollectObj gadget) => LevelOf(gadget).level >= HighestLevel(gadget.Record.rarity);

    /// <summary>Null when feeding helps.</summary>
    public string? WhyNothingIsFed(CollectObj gadget) => IsAtTop(gadget) ? "已满级" : null;

    public string Advice(CollectObj gadget) =>
        IsAtTop(gadget)
            ? $"已经升到最高级，\n材料留给别的{Noun}吧。"
            : $"点空槽放入材料或多余的1级{Noun}。\n到了等级上限，就该突破了。";

    /// <summary>Null when the gadget can rise to the wanted level.</summary>
    /// <param name="wantedLevel"><see cref="AnyLevel"/> to find out whether the gadget can rise at all.</param>
    public string? Refusal(CollectObj gadget, int wantedLevel)
    {
        int rarity = gadget.Record.rarity,
            highest = HighestLevel(rarity);
        // A gadget at its top level is refused even when the wanted level is within the limit.
        if (wantedLevel <= highest && !IsAtTop(gadget))
            return null;
        // With a highest level of 30, a wish for 31 reads as exceeding the maximum, while a gadget
        // already at 30 reads as having reached it.
        return $"该{Util.QualityName(rarity)}{Noun}{(wantedLevel > highest ? "不能超过满级" : "已达满级")}{highest}级";
    }

    /// <summary>Returns whether the gadget can rise to the wanted level. If not, tells the player why.</summary>
    public bool DemandRoomToRise(CollectObj gadget, int wantedLevel)
    {
        string? refusal = Refusal(gadget, wantedLevel);
        if (refusal != null)
            Announce.Toast(refusal, seconds: 1);
        return refusal == null;
    }

    /// <summary>
    /// Runs lazily, so bag and placed are read while the caller enumerates. Materials come as the
    /// rest that Feed.Rest leaves after the placed ones; gadgets come only if spare, at level 1 and
    /// not yet placed.
    /// </summary>
    public IEnumerable<CollectObj> Offers(
        IEnumerable<CollectObj> bag,
        CollectObj raised,
        IEnumerable<CollectObj> placed
    )
    {
        foreach (var thing in bag.Where(thing => !IsKeptBack(thing)))
        {
            if (IsMaterial(thing) && Feed.Rest(thing, placed) is { } rest)
                yield return rest;
            else if (IsSpare(thing, raised) && LevelOf(thing).level == 1 && !placed.Contains(thing))
                yield return thing;
        }
    }

    /// <summary>
    /// Copies that have been broken through themselves don't count. The result is a new list, which
    /// lets PayForBreak spend from the bag while walking through it.
    /// </summary>
    public List<CollectObj> SpareCopies(IEnumerable<CollectObj> bag, CollectObj broken) =>
        [.. bag.Where(thing => thing.Key == broken.Key && IsSpare(thing, broken) && StepOf(thing) == 0)];

    /// <summary>
    /// The gadget's step must be a valid index of Copies, so ask only while a further breakthrough
    /// exists.
    /// </summary>
    public bool CanPayForBreak(CollectObj broken) =>
        SpareCopies(Registry.Player.Bag.Items, broken).Count >= Copies[StepOf(broken)];

    /// <summary>With too few copies this takes none, tells the player and returns false.</summary>
    public bool PayForBreak(CollectObj broken)
    {
        var player = Registry.Player;
        // Checked before the first copy is spent, so a shortage costs the player nothing.
        if (!CanPayForBreak(broken))
        {
            Announce.Toast(Noun + "突破材料不足");
            return false;
        }
        foreach (var copy in SpareCopies(player.Bag.Items, broken).Take(Copies[StepOf(broken)]))
            player.SpendFrom(copy, count: 1);
        return true;
    }

    private static CollectObj PortionWorth(int experience, CollectObj stack)
    {
        // Division rounded up: 250 missing at 100 points each gives (250 + 99) / 100 = 3 pieces.
        // The points must not be zero.
        int needed = (experience + stack.Record.point - 1) / stack.Record.point;
        return new CollectObj(stack.Key, Math.Min(stack.count, needed));
    }

    /// <summary>
    /// Protects the gadget being raised as well as locked and fitted ones from being used up.
    /// </summary>
    private bool IsSpare(CollectObj thing, CollectObj kept) =>
        thing.Record.type == Kind && thing != kept && !thing.IsLocked && !IsFitted(thing);
}
