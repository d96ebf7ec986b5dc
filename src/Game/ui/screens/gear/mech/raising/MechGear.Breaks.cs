namespace EmberWilds;

// A breakthrough raises the highest level that the part or wing can reach
public partial class MechGear
{
    [ItemKey]
    public abstract string BreakMaterial { get; }

    /// <summary>How many copies the next breakthrough uses up, by the number of earlier breakthroughs.</summary>
    public abstract IReadOnlyList<int> Copies { get; }

    public abstract bool IsFitted(CollectObj gear);

    protected abstract void AddStep(CollectObj gear);

    public List<CollectObj> SpareCopies(CollectObj broken) =>
        Registry.Player.Bag.Items.FindAll(copy =>
            copy.Key == broken.Key && copy != broken && StepOf(copy) == 0 && !IsFitted(copy) && !copy.IsLocked
        );

    public Need BreakNeed(CollectObj gear) =>
        new(BreakMaterial, Consts.ji_jia_break_m_count_arr[StepOf(gear)]);

    public bool CanBreak(CollectObj gear) =>
        new Materials([BreakNeed(gear)]).AreHeld && SpareCopies(gear).Count >= Copies[StepOf(gear)];

    /// <summary>Changes nothing when material or copies are lacking.</summary>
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
