namespace Engine;

/// <summary>Remembers which take (variant) of a sound was heard last, and when.</summary>
internal sealed class TakeHistory
{
    private int _lastTake = -1;

    public long LastStart { get; set; } = long.MinValue / 2;

    /// <summary>Never returns the last take again, unless there is no other.</summary>
    public int NextTake(int takes, Chance chance)
    {
        int take = chance.Range(0, takes - (_lastTake < 0 ? 0 : 1));
        if (takes == 1)
            take = 0;
        else if (_lastTake >= 0 && take >= _lastTake)
            take++;
        return _lastTake = take;
    }
}
