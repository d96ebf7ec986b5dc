/*
 * Collects captioned pictures of the running session and lays nine of them, or fewer if there are
 * fewer, on one sheet. Look takes one whenever the pause is over; at 18 pictures it drops half and
 * doubles the pause, so the number kept stays bounded. Save adds the final moment, and Dispose
 * ends the watching.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Takes nine pictures of a stretch of time, however long it turns out to be.</summary>
internal sealed class Glimpses : IDisposable
{
    private const int Shown = 9,
        Columns = 3,
        MostKept = 2 * Shown;
    private const float FirstPause = 0.1f;

    private static readonly Font Captions = new Fonts(Folders.Content)[Face.Bold];
    private readonly Session _session;
    private readonly List<(string Caption, Pixels Picture)> _kept = [];
    private readonly float _begunAt;
    private float _pause = FirstPause,
        _nextAt;

    public Glimpses(Session session)
    {
        _session = session;
        _begunAt = _nextAt = session.World.Clock.RealNow;
        session.BeforeFrame += Look;
    }

    private Studio Studio => _session.Setup.Studio!;

    public void Save(string path)
    {
        Take();
        int count = Math.Min(Shown, _kept.Count);
        // The last pick is the newest picture: with 12 kept, the indices are 0, 1, 3, 4, 5, 7, 8,
        // 9, 11.
        var some = Enumerable.Range(1, count).Select(i => _kept[i * _kept.Count / count - 1]);
        Studio.SaveSheet([.. some], Columns, Captions, path);
    }

    private void Look()
    {
        if (_session.World.Clock.RealNow < _nextAt)
            return;
        Take();
        if (_kept.Count == MostKept)
        {
            // Goes backwards, so that a removal doesn't shift the indices still to come; 0, 2 and
            // so on up to 16 remain.
            for (int i = MostKept - 1; i > 0; i -= 2)
                _kept.RemoveAt(i);
            _pause *= 2;
        }
        _nextAt += _pause;
    }

    private void Take() =>
        _kept.Add(
            (
                $"{_session.World.Clock.RealNow - _begunAt:0.0} s",
                Studio.Draw(_session.World).ReadPixels().Half()
            )
        );

    public void Dispose() => _session.BeforeFrame -= Look;
}
