namespace EmberWilds;

/// <summary>How much of one thing was collected on this visit to a map.</summary>
public sealed class MapGoal(int number)
{
    private int _target;
    private string _unit = "",
        _name = "";

    /// <summary>1 or 2.</summary>
    public int Number { get; } = number;

    /// <summary>"" before the first map that has goals.</summary>
    public string Key { get; private set; } = "";
    public int Count { get; set; }
    public bool IsPaid { get; set; }
    public bool IsUnpaid => Key.Length > 0 && !IsPaid;
    public bool IsOpen => Count < _target;
    public string Text => $"任务{Number}: 收集{_target}{_unit}{_name}({Count}/{_target})";

    public void Set((string Key, int Count, string Unit) goal)
    {
        (Key, _target, _unit) = goal;
        _name = GdeRootUtil.Needed<GDEItemRootData>(Key).name;
    }

    public void Restart() => (Count, IsPaid) = (0, false);
}
