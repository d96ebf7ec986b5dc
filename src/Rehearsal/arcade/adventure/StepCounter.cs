using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>Counts the steps that a level has taken, since a run's keys go by them and not by frames.</summary>
internal sealed class StepCounter : Stepped
{
    public int Steps { get; private set; }

    protected override void ReadInput() => Steps++;
}
