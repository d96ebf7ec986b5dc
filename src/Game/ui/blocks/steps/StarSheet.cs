/*
 * Shows the earned stars, the growth by the next star and the trait text, and closes the key once
 * all stars are earned. Show covers the item itself, while Ask covers the offered items and has to
 * be called again whenever the choice changes.
 */
namespace EmberWilds;

/// <summary>Shows the stars of an item, and what the next star brings and costs.</summary>
public sealed class StarSheet : Component
{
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

    public static int StarAfter(int earned) => Math.Min(earned + 1, Most);

    /// <summary>
    /// At the last star valueAt isn't asked for a further one, so it needs to answer only up to
    /// Most.
    /// </summary>
    public static ValueChange Change(string name, int earned, Func<int, string> valueAt) =>
        new(name, valueAt(earned), earned < Most ? valueAt(earned + 1) : null);

    public void Show(int earned, string traitText, IEnumerable<ValueChange> values, string action)
    {
        bool isFull = earned >= Most;
        ItemSlot.ShowFirst(stars, earned);
        // The star count takes the first of the three rows, which leaves room for two values.
        ChangeRow.Show(changes, [Change("星级:", earned, count => $"{count}星"), .. values]);
        traitTitle.Text = isFull ? "5星特性:" : $"解锁{StarAfter(earned)}星特性:";
        trait.Text = traitText;
        topNote.Active = isFull;
        key.Usable = !isFull;
        key.Text = LangUtil.getStr(isFull ? "已满星" : action);
    }

    public void Ask(Demand demand, IReadOnlyList<CollectObj?> chosen)
    {
        offerings.Show(demand, chosen);
        // This only makes the key refuse; whether it is usable at all is set in Show.
        key.Refuses = !demand.IsMetBy(chosen);
    }

    /// <summary>
    /// Stars are numbered from 1, so the star just earned can be passed as its count.
    /// </summary>
    public void CheerStar(int number) => Cheer.Flash(stars[number - 1].Get<Widget>());
}
