/*
 * Keeps a list of paused iterators and resumes those that are due, once in each call of Frame. Run
 * only queues a routine, due at once; its first step comes when Frame hands the entry to GoOn,
 * which sets the next due time. Stopping only marks entries as over, and Frame drops them after
 * its loop, so a step may start or stop routines while the list is being walked.
 */
namespace Engine;

/// <summary>
/// Runs methods that pause themselves: each value they yield is the number of seconds to wait, or <see cref="NextFrame"/>.
/// A routine ends with its owner, and rests while the owner is switched off.
/// </summary>
public sealed class Routines(Clock clock)
{
    public const float NextFrame = 0;

    private sealed class Entry(Component owner, IEnumerator<float> steps)
    {
        public readonly Component Owner = owner;
        public readonly IEnumerator<float> Steps = steps;
        public double Due;
        public bool Over;
    }

    private readonly List<Entry> _entries = [];

    public void Run(Component owner, IEnumerator<float> steps) =>
        _entries.Add(new(owner, steps) { Due = clock.Seconds });

    public void StopAll(Component owner)
    {
        foreach (var entry in _entries)
            if (entry.Owner == owner)
                entry.Over = true;
    }

    internal void StopBelow(SceneObject top)
    {
        foreach (var entry in _entries)
            if (entry.Owner.Object.IsWithin(top))
                entry.Over = true;
    }

    internal void Frame()
    {
        // The count is fixed before the loop, so a routine added by a step gets its own first step
        // in the next call.
        for (int i = 0, count = _entries.Count; i < count; i++)
        {
            var entry = _entries[i];
            if (!entry.Owner.Exists)
                entry.Over = true;
            if (entry.Over || !entry.Owner.IsSwitchedOn || clock.Seconds < entry.Due)
                continue;
            GoOn(entry);
        }
        _entries.RemoveAll(static e => e.Over);
    }

    private void GoOn(Entry entry)
    {
        try
        {
            // The wait counts from the present time, not from the old due time: a step that runs
            // at 10.02 and yields 0.5 is due at 10.52.
            if (entry.Steps.MoveNext())
                entry.Due = clock.Seconds + entry.Steps.Current;
            else
                entry.Over = true;
        }
        catch (Exception error)
        {
            entry.Over = true;
            Log.Error($"routine of {entry.Owner.GetType().Name} on \"{entry.Owner.Object.Path}\"", error);
        }
    }
}
