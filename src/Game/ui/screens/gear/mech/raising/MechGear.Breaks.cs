namespace EmberWilds;

// Breakthroughs of mech parts and wings. Each raises the highest level that the part or wing can reach, and uses up
// copies of it and material
public partial class MechGear
{
    [ItemKey]
    public abstract string BreakMaterial { get; }

    /// <summary>
    /// The number of copies that the next breakthrough takes, by the number of breakthroughs before it.
    /// </summary>
    public abstract IReadOnlyList<int> Copies { get; }

    public abstract bool IsFitted(CollectObj gear);

    protected abstract void AddStep(CollectObj gear);

    /// <summary>Returns the copies that a breakthrough may use up, in the bag's order.</summary>
    public List<CollectObj> SpareCopies(CollectObj broken) =>
        Registry.Player.Bag.Items.FindAll(copy =>
            copy.Key == broken.Key && copy != broken && StepOf(copy) == 0 && !IsFitted(copy) && !copy.IsLocked
        );

    public Need BreakNeed(CollectObj gear) =>
        new(BreakMaterial, Consts.ji_jia_break_m_count_arr[StepOf(gear)]);

    /// <summary>Whether the player has the material and the copies for the next breakthrough.</summary>
    public bool CanBreak(CollectObj gear) =>
        new Materials([BreakNeed(gear)]).AreHeld && SpareCopies(gear).Count >= Copies[StepOf(gear)];

    /// <summary>
    /// Uses up material and copies and raises the tier, in one save. With too little of either, nothing changes.
    /// </summary>
    public bool Break(CollectObj gear)
    {
        if (!CanBreak(gear))
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            foreach (var copy in SpareCopies(gear).Take(Copies[StepOf(gear)]))
                Registry.Player.SpendFrom(copy, count: 1);
            new Materials([BreakNeed(gear)]).Take();
            AddStep(gear);
            SaveUtil.SavePlayerItemList();
        });
        return true;
    }
}
