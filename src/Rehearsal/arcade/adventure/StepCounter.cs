/*
 * Adds one at each ReadInput, so that AdventurePlayer can time key changes by steps.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds.Rehearsal;

/// <summary>Counts time steps (0.02 s).</summary>
internal sealed class StepCounter : Stepped
{
    public int Steps { get; private set; }

    protected override void ReadInput() => Steps++;
}
