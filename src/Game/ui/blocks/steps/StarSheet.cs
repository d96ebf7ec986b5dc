namespace EmberWilds;

/// <summary>The stars of a thing, the trait and the values that the next one brings, and what it takes: the part StarSheet.</summary>
public sealed class StarSheet : Component
{
    /// <summary>As many stars as a thing can have.</summary>
    public const int Most = 5;

    [Count(Most)]
    public SceneObject[] stars;

    [Count(3)]
    public ChangeRow[] changes;
    public Label traitTitle,
        trait;
    public Offerings offerings;
    public Button key;
    public SceneObject topNote;

    /// <summary>The star whose trait is told: the next, or the last.</summary>
    public static int StarAfter(int earned) => Math.Min(earned + 1, Most);

    /// <param name="valueAt">Words a value for a number of stars.</param>
    public static ValueChange Change(string name, int earned, Func<int, string> valueAt) =>
        new(name, valueAt(earned), earned < Most ? valueAt(earned + 1) : null);

    public void Show(int earned, string traitText, IEnumerable<ValueChange> values, string action)
    {
        bool isFull = earned >= Most;
        ItemSlot.ShowFirst(stars, earned);
        ChangeRow.Show(changes, [Change("星级:", earned, count => $"{count}星"), .. values]);
        traitTitle.Text = isFull ? "5星特性:" : $"解锁{StarAfter(earned)}星特性:";
        trait.Text = traitText;
        topNote.Active = isFull;
        key.Usable = !isFull;
        key.Text = LangUtil.getStr(isFull ? "已满星" : action);
    }

    /// <summary>The key is off until all are chosen; a tap then asks for the next.</summary>
    /// <param name="chosen">By slot.</param>
    public void Ask(Demand demand, IReadOnlyList<CollectObj?> chosen)
    {
        offerings.Show(demand, chosen);
        key.Refuses = !demand.IsMetBy(chosen);
    }

    /// <summary>The new star lands in its place.</summary>
    public void CheerStar(int number) => Cheer.Flash(stars[number - 1].Get<Widget>());
}
