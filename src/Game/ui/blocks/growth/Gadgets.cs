namespace EmberWilds;

/// <summary>
/// The rules that two kinds of items share, kits and body tools. A gadget is either of them. It rises in level when
/// it is fed other gadgets of its kind or a material, and a breakthrough uses up copies of it.
/// </summary>
public abstract class Gadgets
{
    /// <summary>The wanted level for <see cref="Refusal"/> while no level is known yet.</summary>
    public const int AnyLevel = 0;

    /// <summary>What the messages call a gadget of this kind: "套件" or "装置".</summary>
    public abstract string Noun { get; }

    /// <summary>
    /// The <see cref="ItemKind"/> of the gadgets. <see cref="MaterialKind"/> is the kind of the material that they
    /// are fed.
    /// </summary>
    protected abstract int Kind { get; }
    protected abstract int MaterialKind { get; }

    /// <summary>
    /// The highest level before each breakthrough. <see cref="Copies"/> says how many copies of the gadget each
    /// breakthrough costs.
    /// </summary>
    public abstract IReadOnlyList<int> Caps { get; }
    public abstract IReadOnlyList<int> Copies { get; }

    public abstract GDEBodyToolRootData LevelOf(CollectObj gadget);
    public abstract int ExpOf(CollectObj gadget);

    /// <summary>How many breakthroughs the gadget has had.</summary>
    public abstract int StepOf(CollectObj gadget);

    public abstract bool IsFitted(CollectObj gadget);
    public abstract int HighestLevel(int rarity);

    /// <summary>
    /// The experience that a gadget gives when it is fed to another, in addition to the experience that it has
    /// collected.
    /// </summary>
    protected abstract int ExperienceGiven(int rarity);

    /// <summary>Whether a rule of these gadgets keeps an item of the bag out of the list of materials.</summary>
    protected virtual bool IsKeptBack(CollectObj thing) => false;

    public bool IsMaterial(CollectObj thing) => thing.Record.type == MaterialKind;

    /// <summary>The rarity in whose colour the gadget's ring is drawn.</summary>
    public int BreakRingRarity(CollectObj gadget) => StepOf(gadget) + 1;

    /// <summary>The text in a slot's corner: the count of a material, the level of a gadget.</summary>
    public string CornerText(CollectObj thing) =>
        IsMaterial(thing) ? ItemSlot.Times(thing.count) : ItemSlot.Level(LevelOf(thing).level);

    /// <summary>The experience that a gadget gets for being fed these items.</summary>
    public int Experience(IEnumerable<CollectObj> fed) =>
        fed.Sum(m => IsMaterial(m) ? m.Record.point * m.count : ExpOf(m) + ExperienceGiven(m.Record.rarity));

    /// <summary>The level that the gadget would reach with more experience.</summary>
    public FeedReach Climb(CollectObj gadget, int offeredExp) =>
        Feed.Climb(
            LevelOf(gadget).level,
            ExpOf(gadget) + offeredExp,
            isRed: gadget.Record.rarity == Rarity.Red,
            level => GdeRootUtil.Needed<GDEBodyToolRootData>($"{gadget.Record.link_key}_{level}")
        );

    /// <summary>
    /// Says what a level-up would do. While nothing is fed, it looks at the next level, which may need a
    /// breakthrough.
    /// </summary>
    public FeedVerdict Judge(CollectObj gadget, int offeredExp)
    {
        int level = LevelOf(gadget).level,
            aim = offeredExp > 0 ? Climb(gadget, offeredExp).Row.level : level + 1;
        return Feed.Judge(level, aim, Caps[StepOf(gadget)], HighestLevel(gadget.Record.rarity));
    }

    /// <summary>
    /// Returns only as many of the materials as the gadget needs to reach its cap. With any more, the level-up would
    /// be refused.
    /// </summary>
    /// <returns>
    /// All materials in two cases: when the gadget is already at its cap, since they lead on to the breakthrough, and
    /// when each of them alone would be too much.
    /// </returns>
    public List<CollectObj> UpToCap(CollectObj gadget, List<CollectObj> materials)
    {
        int rarity = gadget.Record.rarity,
            cap = Math.Min(Caps[StepOf(gadget)], HighestLevel(rarity));
        if (LevelOf(gadget).level >= cap)
            return materials;
        var capRow = GdeRootUtil.Needed<GDEBodyToolRootData>($"{gadget.Record.link_key}_{cap}");
        int wayToCap = Feed.BeginOf(capRow, isRed: rarity == Rarity.Red) - ExpOf(gadget);
        var chosen = new List<CollectObj>();
        foreach (var material in materials)
        {
            int missing = wayToCap - Experience(chosen);
            if (missing <= 0)
                break;
            var portion = IsMaterial(material) ? PortionWorth(missing, material) : material;
            if (Climb(gadget, Experience([.. chosen, portion])).Row.level <= cap)
                chosen.Add(portion);
        }
        return chosen.Count > 0 ? chosen : materials;
    }

    public bool IsAtTop(CollectObj gadget) => LevelOf(gadget).level >= HighestLevel(gadget.Record.rarity);

    /// <summary>Why feeding the gadget would be useless; null when it helps.</summary>
    public string? WhyNothingIsFed(CollectObj gadget) => IsAtTop(gadget) ? "已满级" : null;

    public string Advice(CollectObj gadget) =>
        IsAtTop(gadget)
            ? $"已经升到最高级，\n材料留给别的{Noun}吧。"
            : $"点空槽放入材料或多余的1级{Noun}。\n到了等级上限，就该突破了。";

    /// <summary>
    /// Why the gadget can't rise to the wanted level; null when it can.
    /// </summary>
    /// <param name="wantedLevel"><see cref="AnyLevel"/> to find out whether the gadget can rise at all.</param>
    public string? Refusal(CollectObj gadget, int wantedLevel)
    {
        int rarity = gadget.Record.rarity,
            highest = HighestLevel(rarity);
        if (wantedLevel <= highest && !IsAtTop(gadget))
            return null;
        return $"该{Util.QualityName(rarity)}{Noun}{(wantedLevel > highest ? "不能超过满级" : "已达满级")}{highest}级";
    }

    /// <summary>Whether the gadget can rise to a level. If not, the player is told why.</summary>
    public bool MayRise(CollectObj gadget, int wantedLevel)
    {
        string? refusal = Refusal(gadget, wantedLevel);
        if (refusal != null)
            Announce.Toast(refusal, seconds: 1);
        return refusal == null;
    }

    /// <summary>The items that may still go into a slot, in the bag's order.</summary>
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

    /// <summary>The copies that a breakthrough may use up, in the bag's order.</summary>
    public List<CollectObj> SpareCopies(IEnumerable<CollectObj> bag, CollectObj broken) =>
        [.. bag.Where(thing => thing.Key == broken.Key && IsSpare(thing, broken) && StepOf(thing) == 0)];

    /// <summary>Whether the bag holds the copies that the next breakthrough costs.</summary>
    public bool CanPayForBreak(CollectObj broken) =>
        SpareCopies(Registry.Player.Bag.Items, broken).Count >= Copies[StepOf(broken)];

    /// <summary>
    /// Takes the copies for the next breakthrough from the bag. With too few it takes none, tells the player and
    /// returns false.
    /// </summary>
    public bool PayForBreak(CollectObj broken)
    {
        var player = Registry.Player;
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
        int needed = (experience + stack.Record.point - 1) / stack.Record.point;
        return new CollectObj(stack.Key, Math.Min(stack.count, needed));
    }

    private bool IsSpare(CollectObj thing, CollectObj kept) =>
        thing.Record.type == Kind && thing != kept && !thing.IsLocked && !IsFitted(thing);
}
