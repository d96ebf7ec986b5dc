namespace EmberWilds;

/// <summary>One lottery: what a draw costs, which items it gives, and what is saved about it.</summary>
public abstract class Lottery
{
    public const int Ten = 10;

    public abstract string Noun { get; }

    [ItemKey]
    public abstract string Ticket { get; }

    /// <summary>
    /// The <see cref="ConfirmKind"/> of the question whether to buy the missing tickets with gold: for one draw, and
    /// for ten.
    /// </summary>
    public abstract (int One, int Ten) Questions { get; }

    public abstract int Quest { get; }

    public virtual string Source => Noun + "抽奖";

    public virtual bool LogsSingleTickets => true;

    public abstract int DrawnToday { get; set; }

    /// <summary>The server's time from which a single draw is free, as it is saved.</summary>
    public abstract string FreeFrom { get; set; }

    /// <summary>Returns the loot box that a single draw opens. Draws are counted from 1.</summary>
    public abstract int SingleBox(int drawNumber);

    public abstract int[] TenBoxes(int drawNumber);

    /// <summary>The numbers of the next single draw and of the next draw of ten, joined by "|".</summary>
    protected abstract string LoadNumbers();
    protected abstract void SaveNumbers(int nextSingle, int nextTen);

    protected virtual CollectObj Open(int box) => DropUtil.openBox(box);

    public List<CollectObj> genGachaResult(bool isTen)
    {
        var saved = new SavedRecord("numbers of the draws", LoadNumbers());
        int single = saved.Amount(0, otherwise: 1),
            ten = saved.Amount(1, otherwise: 1);
        int[] boxes = isTen ? TenBoxes(ten++) : [SingleBox(single++)];
        SaveNumbers(single, ten);
        return [.. boxes.Select(Open)];
    }
}

/// <summary>Says which loot box each draw of cores or accessories opens.</summary>
public readonly record struct FourBoxes(int Plain, int Good, int Rare, int Best)
{
    public int Single(int drawNumber) =>
        drawNumber % 40 == 0 ? Best
        : drawNumber % 10 == 0 ? Rare
        : drawNumber % 10 == 5 ? Good
        : Plain;

    public int[] Ten(int drawNumber) =>
        drawNumber % 4 == 3
            ? [.. Enumerable.Repeat(Plain, 8), Good, Best]
            : [.. Enumerable.Repeat(Plain, 6), Good, Good, Rare, Rare];
}
