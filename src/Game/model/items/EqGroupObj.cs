namespace EmberWilds;

/// <summary>An equipment set of which enough pieces are worn to give a bonus.</summary>
public partial class EqGroupObj(int type_, int level_, GDEEqGroupRootData? baseData_)
{
    /// <summary>Step of the bonus, 1 to 3.</summary>
    public int level = level_;
    public int type = type_;
    public GDEEqGroupRootData? baseData = baseData_;
}
