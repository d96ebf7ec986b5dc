namespace EmberWilds;

/// <summary>Hazards whose pattern can run forth and back instead of always forward.</summary>
public abstract class SweepingGroup : HazardGroup
{
    /// <summary>Whether the pattern runs forth and back.</summary>
    public bool isForBack;

    /// <summary>Whether the pattern is on its way back.</summary>
    public bool isForBacking;

    /// <summary>Chooses the next step: forward, backward, or the first one again.</summary>
    protected void Sweep()
    {
        if (curActionIdx == 0)
            isForBacking = false;
        else if (curActionIdx == LastStep)
            isForBacking = isForBack;
        curActionIdx = isForBacking ? curActionIdx - 1 : (curActionIdx + 1) % Pattern.Length;
    }
}
