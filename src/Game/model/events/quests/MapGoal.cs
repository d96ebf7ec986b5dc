namespace EmberWilds;

/// <summary>How much of one thing was collected on this visit to a map.</summary>
public sealed class MapGoal(int number)
{
    /// <summary>1 or 2.</summary>
    public int Number { get; } = number;

    /// <summary>Its name among the <see cref="ChapterTraces"/>.</summary>
    public string Trace => $"goal{Number}";

    /// <summary>"" before the first map that has goals.</summary>
    public string Key { get; set; } = "";

    /// <summary>One of the things, for its name.</summary>
    public CollectObj? Item { get; set; }

    /// <summary>The word that counts them.</summary>
    public string Unit { get; set; } = "";

    /// <summary>How many he is to collect.</summary>
    public int Target { get; set; }

    /// <summary>How many he has collected.</summary>
    public int Count { get; set; }

    /// <summary>The player has got its coins. The things stay his.</summary>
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
