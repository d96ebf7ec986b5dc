/*
 * Compares the items that the player has chosen with the number demanded, and shows slots, amounts
 * and what is still lacking. Demand does the counting, Offerings the display; StarSheet uses the
 * same count to let its key refuse.
 */
namespace EmberWilds;

/// <summary>The items that a star or a breakthrough costs besides material.</summary>
public readonly record struct Demand(string Noun, int Count, int Rarity, int Held)
{
    /// <summary>
    /// Null entries are empty slots and don't count: a demand of 3 with one item and two nulls
    /// lacks 2. Surplus items give 0, not a negative number.
    /// </summary>
    public int LacksWith(IEnumerable<CollectObj?> chosen) =>
        Math.Max(Count - chosen.OfType<CollectObj>().Count(), 0);

    public bool IsMetBy(IEnumerable<CollectObj?> chosen) => LacksWith(chosen) == 0;
}

/// <summary>The slots for the items of a <see cref="Demand"/>, which the player chooses.</summary>
public sealed class Offerings : Component
{
    [Count(3)]
    public Image[] frames,
        icons;

    [Count(3)]
    public SceneObject[] plusMarks;
    public Label held,
        needed,
        lacking;

    public void Show(Demand demand, IReadOnlyList<CollectObj?> chosen)
    {
        Object.Active = demand.Count > 0;
        // The whole block is hidden by now, so its texts may stay as they were.
        if (demand.Count == 0)
            return;
        string things = Util.ColourName(demand.Rarity) + demand.Noun;
        new StarCost(frames, icons, plusMarks).Show(demand.Count, demand.Rarity, chosen);
        needed.Text = $"消耗{things}:{demand.Count}";
        held.Text = $"拥有{things}:{demand.Held}";
        int lacks = demand.LacksWith(chosen);
        lacking.Text = lacks > 0 ? $"还要放入{lacks}个" : "已放好";
        // The colour depends on what the player owns, not on what he has already put in.
        held.Tint = demand.Held < demand.Count ? BreakCost.TooFew : BreakCost.Enough;
    }
}
