namespace EmberWilds.KorruEngine;

public sealed class StepRoutine(Component owner, IEnumerator<float> steps)
{
    internal readonly Component Owner = owner;
    internal readonly IEnumerator<float> Steps = steps;
    internal float Rest;
    internal bool PauseHasToBegin;

    public bool IsOver { get; private set; }

    public void Stop() => IsOver = true;

    /// <summary>Runs the next part of the routine.</summary>
    internal void GoOn()
    {
        try
        {
            if (Steps.MoveNext())
                (Rest, PauseHasToBegin) = (Steps.Current, true);
            else
                Stop();
        }
        catch (Exception error)
        {
            Stop();
            Log.Error($"routine of {Owner.GetType().Name} on \"{Owner.Object.Path}\"", error);
        }
    }
}

/// <summary>
/// Runs methods that pause themselves at the platformer's time steps. A method yields the seconds to wait, and its
/// first part runs at once. It ends when its owner is switched off.
/// </summary>
public sealed class StepRoutines
{
    /// <summary>A routine yields this to go on in the next time step.</summary>
    public const float NextStep = 0;

    /// <summary>A routine yields this to go on once the bodies have moved in this time step.</summary>
    public const float EndOfStep = -1;

    private readonly List<StepRoutine> _running = [];

    public StepRoutine Run(Component owner, IEnumerator<float> steps)
    {
        var routine = new StepRoutine(owner, steps);
        routine.GoOn();
        if (!routine.IsOver)
            _running.Add(routine);
        return routine;
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in _running)
            if (routine.Owner == owner)
                routine.Stop();
    }

    internal void Step()
    {
        for (int i = 0, count = _running.Count; i < count; i++)
        {
            var routine = _running[i];
            if (!routine.Owner.IsSwitchedOn)
                routine.Stop();
            if (routine.IsOver || routine.Rest == EndOfStep)
                continue;
            if (routine.PauseHasToBegin && routine.Rest > 0)
            {
                if (routine.Owner.Object.FindInParents<KorruObject>() is { timeStop.isTimeStopped: true })
                    continue;
                routine.PauseHasToBegin = false;
            }
            routine.Rest -= Clock.StepSeconds;
            if (routine.Rest < Clock.StepSeconds / 2)
                routine.GoOn();
        }
        _running.RemoveAll(static routine => routine.IsOver);
    }

    internal void EndStep()
    {
        for (int i = 0, count = _running.Count; i < count; i++)
            if (_running[i] is { IsOver: false, Rest: EndOfStep } routine)
                if (routine.Owner.IsSwitchedOn)
                    routine.GoOn();
                else
                    routine.Stop();
    }
}
