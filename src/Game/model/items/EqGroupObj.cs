namespace EmberWilds;

/// <summary>An equipment set of which enough pieces are worn to give a bonus.</summary>
public partial class EqGroupObj(int setNumber, int level, GDEEqGroupRootData? record)
{
    /// <summary>How much of the set is worn: a <see cref="SetStep"/>.</summary>
    public int level = level;

    public int type = setNumber;
    public GDEEqGroupRootData? baseData = record;
}
