namespace EmberWilds;

/// <summary>What the key of a level-up would do.</summary>
public enum FeedVerdict
{
    Raises,

    /// <summary>It can't rise beyond the cap of the step, so the key leads to the break.</summary>
    NeedsBreak,

    /// <summary>They reach beyond the highest level of the rarity.</summary>
    Overflows,

    /// <summary>The thing has its highest level.</summary>
    AtTop,
}

/// <summary>Where experience would take a thing.</summary>
/// <param name="Row">The level that it reaches.</param>
/// <param name="Progress">How far it gets towards the next, 0 to 1.</param>
public readonly record struct FeedReach(GDEBodyToolRootData Row, float Progress);

/// <summary>The rules of raising a level by feeding materials, which body tools, kits, mech parts and wings share.</summary>
public static class Feed
{
    public const int Slots = 5;

    /// <summary>A slot that is filled by hand takes so many pieces of a stack.</summary>
    public const int Portion = 5;

    /// <summary>The tables of kits and body tools end here.</summary>
    private const int LastLevel = 101;

    public static List<CollectObj?> EmptySlots(int count = Slots) => [.. new CollectObj?[count]];

    /// <param name="isRed">Red things have a longer way from level to level.</param>
    public static FeedReach Climb(
        int level,
        int totalExp,
        bool isRed,
        Func<int, GDEBodyToolRootData> rowOf,
        int lastLevel = LastLevel
    )
    {
        var row = rowOf(level);
        while (level < lastLevel && totalExp >= Next(row))
            row = rowOf(++level);
        int begins = BeginOf(row, isRed);
        return new(row, Math.Clamp((float)(totalExp - begins) / Math.Max(1, Next(row) - begins), 0, 1));

        int Next(GDEBodyToolRootData of) => isRed ? of.next_exp_7 : of.next_exp;
    }

    /// <summary>The experience with which a thing enters a level.</summary>
    public static int BeginOf(GDEBodyToolRootData row, bool isRed) => isRed ? row.exp_7 : row.exp;

    /// <summary><paramref name="stepCap"/>: the highest level before the thing's next break.</summary>
    public static FeedVerdict Judge(int level, int reached, int stepCap, int highest) =>
        level >= highest ? FeedVerdict.AtTop
        : reached > highest ? FeedVerdict.Overflows
        : reached > stepCap ? FeedVerdict.NeedsBreak
        : FeedVerdict.Raises;

    /// <summary>What the slots have left of a stack of the bag, as a stack of its own; null when they hold all of it.</summary>
    public static CollectObj? Rest(CollectObj stack, IEnumerable<CollectObj> placed)
    {
        int left = stack.count - placed.Where(m => m.Key == stack.Key).Sum(m => m.count);
        return left > 0 ? new CollectObj(stack.Key, left) : null;
    }

    /// <summary>What goes into a slot when this is chosen.</summary>
    public static CollectObj PortionOf(CollectObj chosen) =>
        chosen.IsStackable ? new CollectObj(chosen.Key, Math.Min(chosen.count, Portion)) : chosen;

    /// <summary>Takes materials from the bag: all of them, or none. False also when there are none.</summary>
    public static bool Take(IReadOnlyList<CollectObj> materials)
    {
        var pieces = materials.Where(m => !m.IsStackable).ToList();
        var stacks = new Materials([
            .. materials.Where(m => m.IsStackable).Select(m => new Need(m.Key, m.count)),
        ]);
        bool areFree = pieces.TrueForAll(piece =>
            !piece.IsLocked && Registry.Player.Bag.Items.Contains(piece)
        );
        if (materials.Count == 0 || !areFree || pieces.Distinct().Count() < pieces.Count || !stacks.AreHeld)
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            stacks.Take();
            foreach (var piece in pieces)
                Registry.Player.Bag.delItem(piece);
        });
        return true;
    }
}

/// <summary>The widgets that say what the materials would bring: the part FeedGain, and the caption of the key.</summary>
public readonly record struct FeedPreview(Label Level, Label Exp, Label Gain, Bar Progress, Label KeyCaption)
{
    public Button Key => KeyCaption.Object.FindInParents<Button>()!;

    /// <param name="action">The key's caption when all is well.</param>
    public void Show(int level, int offeredExp, FeedReach reach, FeedVerdict verdict, string action)
    {
        int gained = reach.Row.level - level;
        string gain = gained > 0 ? LangUtil.getStr("等级+{0}", $"{gained}") : "";
        Level.Text = ItemSlot.Level(level);
        Exp.Text = offeredExp > 0 ? LangUtil.getStr("经验值+{0}", $"{offeredExp}") : "";
        Progress.Object.Active = verdict != FeedVerdict.AtTop;
        Progress.Value = reach.Progress;
        Key.Refuses =
            verdict is FeedVerdict.AtTop or FeedVerdict.Overflows
            || (verdict == FeedVerdict.Raises && offeredExp == 0);
        (Gain.Text, KeyCaption.Text) = verdict switch
        {
            FeedVerdict.AtTop => ("已满级", "已满级"),
            FeedVerdict.Overflows => (gain, "等级溢出"),
            FeedVerdict.NeedsBreak => (offeredExp > 0 ? "超过等级上限" : "", "前往突破\n（解锁等级上限）"),
            _ => (gain, action),
        };
    }

    /// <summary>The heading over the values the materials would bring.</summary>
    public static string Promise(FeedVerdict verdict) =>
        LangUtil.getStr(verdict == FeedVerdict.NeedsBreak ? "突破并升级之后" : "升级之后");

    /// <summary>The lines of a thing's values, one for each label.</summary>
    public static void Write(string[] lines, params Label[] labels)
    {
        foreach (var (label, line) in labels.Zip(lines))
            label.Text = line;
    }

    public void CheerNewLevel()
    {
        Exp.Text = LangUtil.getStr("等级提升！");
        Cheer.Bounce(Level);
    }
}
