namespace EmberWilds;

/// <summary>Hazards whose pattern can run forth and back instead of always forward.</summary>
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
