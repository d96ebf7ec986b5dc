using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>Counts the steps that a level has taken, since a run counts in steps and not in frames.</summary>
internal sealed class StepCounter : Stepped
{
    public int Steps { get; private set; }

    protected override void ReadInput() => Steps++;
}
