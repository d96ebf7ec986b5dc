namespace EmberWilds;

/// <summary>An equipment set of which enough pieces are worn to give a bonus.</summary>
public partial class EqGroupObj(int type_, int level_, GDEEqGroupRootData? baseData_)
{
    /// <summary>A <see cref="SetStep"/>.</summary>
    public int level = level_;

    /// <summary>Which set, from 1.</summary>
    public int type = type_;
    public GDEEqGroupRootData? baseData = baseData_;
}
