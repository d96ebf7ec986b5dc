/*
 * Keeps the last 14 deeds passed to Note, dropping the oldest, so that Failure can list them with
 * the session's seed.
 */
namespace EmberWilds.Rehearsal;

public sealed class LastDeeds(Session session)
{
    private const int Remembered = 14;
    private readonly Queue<string> _deeds = [];

    public void Note(string deed)
    {
        _deeds.Enqueue(deed);
        if (_deeds.Count > Remembered)
            _deeds.Dequeue();
    }

    public RehearsalException Failure(string what) =>
        session.Failure($"{what}\nseed {session.Setup.Seed}, at last he {string.Join("; ", _deeds)}");
}
