namespace EmberWilds;

public enum FeedVerdict
{
    Raises,

    /// <summary>The item needs a breakthrough before it can reach the new level.</summary>
    NeedsBreak,

    /// <summary>The materials would bring more than the highest level of the item's rarity.</summary>
    Overflows,

    AtTop,
}

/// <summary>The level that an item reaches with some amount of experience.</summary>
/// <param name="Progress">From 0 to 1.</param>
public readonly record struct FeedReach(GDEBodyToolRootData Row, float Progress);

/// <summary>The rules of raising an item's level by feeding it materials.</summary>
public static class Feed
{
    public const int Slots = 5;

    public const int Portion = 5;

    private const int LastLevel = 101;

    public static List<CollectObj?> EmptySlots(int count = Slots) => [.. new CollectObj?[count]];

    /// <param name="isRed">Red items need more experience for each level.</param>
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

    public static int BeginOf(GDEBodyToolRootData row, bool isRed) => isRed ? row.exp_7 : row.exp;

    /// <summary><paramref name="stepCap"/> is the highest level before the item's next breakthrough.</summary>
    public static FeedVerdict Judge(int level, int reached, int stepCap, int highest) =>
        level >= highest ? FeedVerdict.AtTop
        : reached > highest ? FeedVerdict.Overflows
        : reached > stepCap ? FeedVerdict.NeedsBreak
        : FeedVerdict.Raises;

    /// <summary>Returns the part of a stack that isn't in the slots; null when they hold all of it.</summary>
    public static CollectObj? Rest(CollectObj stack, IEnumerable<CollectObj> placed)
    {
        int left = stack.count - placed.Where(m => m.Key == stack.Key).Sum(m => m.count);
        return left > 0 ? new CollectObj(stack.Key, left) : null;
    }

    public static CollectObj PortionOf(CollectObj chosen) =>
        chosen.IsStackable ? new CollectObj(chosen.Key, Math.Min(chosen.count, Portion)) : chosen;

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

public readonly record struct FeedPreview(Label Level, Label Exp, Label Gain, Bar Progress, Label KeyCaption)
{
    public Button Key => KeyCaption.Object.FindInParents<Button>()!;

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

    public static string Promise(FeedVerdict verdict) =>
        LangUtil.getStr(verdict == FeedVerdict.NeedsBreak ? "突破并升级之后" : "升级之后");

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
