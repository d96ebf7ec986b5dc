namespace EmberWilds.Rehearsal;

/// <summary>The last actions of a test player who taps at random. The message of a failure lists them, so that somebody can repeat it.</summary>
public sealed class LastDeeds(Session session)
{
    private const int Remembered = 14;
    private readonly Queue<string> _deeds = [];

    /// <summary>Notes an action, such as "taps the bag".</summary>
    public void Note(string deed)
    {
        _deeds.Enqueue(deed);
        if (_deeds.Count > Remembered)
            _deeds.Dequeue();
    }

    /// <summary>Returns a failure whose message lists the player's last actions.</summary>
    public RehearsalException Failure(string what) =>
        session.Failure($"{what}\nseed {session.Setup.Seed}, at last he {string.Join("; ", _deeds)}");
}
