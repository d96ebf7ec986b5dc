using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>Counts the time steps of 0.02 s that a level has taken. Recorded runs are measured in these, since frames can have any length.</summary>
internal sealed class StepCounter : Stepped
{
    public int Steps { get; private set; }

    protected override void ReadInput() => Steps++;
}
