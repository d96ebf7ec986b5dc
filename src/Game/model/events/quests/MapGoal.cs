namespace EmberWilds;

/// <summary>A goal of a chapter's map: how many of one item the player has collected on this visit.</summary>
public sealed class MapGoal(int number)
{
    public int Number { get; } = number;

    public string Trace => $"goal{Number}";

    /// <summary>The key of the item to collect; "" before the first map that has goals.</summary>
    public string Key { get; set; } = "";

    public CollectObj? Item { get; set; }

    /// <summary>The Chinese measure word for the item.</summary>
    public string Unit { get; set; } = "";

    public int Target { get; set; }

    public int Count { get; set; }

    public bool IsPaid { get; set; }
    public bool IsUnpaid => Key.Length > 0 && !IsPaid;
    public bool IsOpen => Count < Target;
    public string Text => $"任务{Number}: 收集{Target}{Unit}{Item?.Record.name}({Count}/{Target})";

    public void Set((string Key, int Count, string Unit) goal) => (Key, Target, Unit) = goal;

    public void Restart()
    {
        (Count, IsPaid) = (0, false);
        Item = Key.Length == 0 ? null : new CollectObj(Key, 1);
    }
}
