namespace EmberWilds.Rehearsal;

/// <summary>What somebody who plays at random has done last, for whoever has to play a failure again.</summary>
public sealed class LastDeeds(Session session)
{
    private const int Remembered = 14;
    private readonly Queue<string> _deeds = [];

    /// <summary>Remembers what he has just done, such as "taps the bag".</summary>
    public void Note(string deed)
    {
        _deeds.Enqueue(deed);
        if (_deeds.Count > Remembered)
            _deeds.Dequeue();
    }

    /// <summary>A failure whose message tells his last deeds.</summary>
    public RehearsalException Failure(string what) =>
        session.Failure($"{what}\nseed {session.Setup.Seed}, at last he {string.Join("; ", _deeds)}");
}
