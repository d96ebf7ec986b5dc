namespace EmberWilds;

/// <summary>An equipment set with enough worn pieces to give a bonus.</summary>
public partial class EqGroupObj(int setNumber, int level, GDEEqGroupRootData? record)
{
    /// <summary>A <see cref="SetStep"/>.</summary>
    public int level = level;

    /// <summary>Which set, from 1.</summary>
    public int type = setNumber;
    public GDEEqGroupRootData? baseData = record;
}
