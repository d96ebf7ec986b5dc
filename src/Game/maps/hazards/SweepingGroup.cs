namespace EmberWilds;

/// <summary>Hazards whose pattern may run forth and back instead of round and round.</summary>
public abstract class SweepingGroup : HazardGroup
{
    /// <summary>The pattern runs forth and back.</summary>
    public bool isForBack;

    /// <summary>The pattern is on its way back.</summary>
    public bool isForBacking;

    /// <summary>Chooses the next step: on, back, or round to the first.</summary>
    protected void Sweep()
    {
        if (curActionIdx == 0)
            isForBacking = false;
        else if (curActionIdx == LastStep)
            isForBacking = isForBack;
        curActionIdx = isForBacking ? curActionIdx - 1 : (curActionIdx + 1) % Pattern.Length;
    }
}
