namespace EmberWilds;

/// <summary>Hazards whose pattern can run back and forth instead of always forward.</summary>
public abstract class SweepingGroup : HazardGroup
{
    public bool isForBack;

    public bool isForBacking;

    protected void Sweep()
    {
        if (curActionIdx == 0)
            isForBacking = false;
        else if (curActionIdx == LastStep)
            isForBacking = isForBack;
        curActionIdx = isForBacking ? curActionIdx - 1 : (curActionIdx + 1) % Pattern.Length;
    }
}
