namespace EmberWilds;

public partial class V_Go_Next_Map
{
    private const float MostSecondsOfTalk = 18;

    private float? _hearsUntil;
    private bool _isWaiting;

    /// <summary>Whether the player has listened to somebody before leaving.</summary>
    private bool _hasHeardOut;

    /// <summary>The player's place relative to this exit when he was asked to listen.</summary>
    private Vector2 _cameFrom;

    private bool HearsOut()
    {
        if (UnmissableTalk.HoldBack(then: TryToPass, leavesMap: true))
        {
            Util.ClearArea(TooManyMonsters); // removes the last few monsters, which would come while people talk
            return _hasHeardOut = true;
        }
        if (_hasHeardOut || Registry.CurrentMap is not { } map || !map.PassingWords.HoldUp())
            return _isWaiting = false;
        if (_hearsUntil == null)
        {
            Util.ClearArea(TooManyMonsters);
            _cameFrom = Registry.Hero.getFootPos() - Position;
            Announce.Toast("听完再走"); // otherwise the way would seem to be shut
        }
        _hearsUntil ??= Clock.RealNow + MostSecondsOfTalk;
        return _isWaiting = Clock.RealNow < _hearsUntil;
    }

    private bool HasWalkedPast()
    {
        const float Furthest = 5;
        var place = Registry.Hero.getFootPos() - Position;
        return place.Length() < Furthest && Vector2.Dot(place, _cameFrom) < 0;
    }
}
