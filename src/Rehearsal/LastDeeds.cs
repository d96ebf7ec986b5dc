namespace EmberWilds.Rehearsal;

/// <summary>The last deeds of a player who acts at random. They help to repeat a failure.</summary>
public sealed class LastDeeds(Session session)
{
    private const int Remembered = 14;
    private readonly Queue<string> _deeds = [];

    /// <summary>Notes a deed, such as "taps the bag".</summary>
    public void Note(string deed)
    {
        _deeds.Enqueue(deed);
        if (_deeds.Count > Remembered)
            _deeds.Dequeue();
    }

    /// <summary>Returns a failure whose message lists the player's last deeds.</summary>
    public RehearsalException Failure(string what) =>
        session.Failure($"{what}\nseed {session.Setup.Seed}, at last he {string.Join("; ", _deeds)}");
}
