namespace Engine;

public sealed partial class Contacts
{
    /// <summary>Tells of all new touches first, and then of the ended ones.</summary>
    /// <param name="switchedOff">How many of the ended touches ended before the time step, because a collider was switched off.</param>
    private void Tell(int switchedOff)
    {
        int enters = _enters.Count,
            exits = _exits.Count,
            again = _again.Count;
        for (int i = 0; i < again; i++)
            if (_again[i] is var (mine, other) && AreTouching(mine, other))
                ContactCalls.TellOne(mine, other, enter: true);
        for (int i = 0; i < enters; i++)
            TellBeginning(_enters[i].First, _enters[i].Second, switchedOff);
        for (int i = 0; i < exits; i++)
            if (_exits[i] is { First: not null } exit)
                ContactCalls.Tell(exit.First, exit.Second, enter: false);
        _enters.RemoveRange(0, enters);
        _exits.RemoveRange(0, exits);
        _again.RemoveRange(0, again);
    }

    private void TellBeginning(Collider first, Collider second, int switchedOff)
    {
        if (!AreTouching(first, second))
            return;
        TellEarlierEnd(first, second, switchedOff);
        if (!_pairAt.TryGetValue(Key(first.Slot, second.Slot), out int at))
            return;
        _pairs[at] = _pairs[at] with { Told = true };
        ContactCalls.Tell(first, second, enter: true);
    }

    /// <summary>Tells a pair that its earlier touch has ended, if one of the two was switched off and on again since the last time step.</summary>
    private void TellEarlierEnd(Collider first, Collider second, int switchedOff)
    {
        for (int i = 0; i < switchedOff; i++)
            if (
                _exits[i] is { First: not null } old
                && (
                    (old.First == first && old.Second == second)
                    || (old.First == second && old.Second == first)
                )
            )
            {
                _exits[i] = default;
                ContactCalls.Tell(first, second, enter: false);
            }
    }
}
