namespace EmberWilds;

// Nobody leaves in the middle of a sentence
public partial class V_Go_Next_Map
{
    private const float MostSecondsOfTalk = 18;

    private float? _hearsUntil;

    /// <summary>He was on his way out when somebody spoke, and goes on after that.</summary>
    private bool _isWaiting;

    /// <summary>He was on his way out when somebody had to be heard, maybe at the other end of the map. No remark that he makes there keeps him.</summary>
    private bool _hasHeardOut;

    /// <summary>Where he stood, seen from here, when he was told to hear somebody out.</summary>
    private Vector2 _cameFrom;

    /// <summary>Nobody leaves in the middle of a sentence, nor past somebody who matters.</summary>
    private bool HearsOut()
    {
        if (UnmissableTalk.HoldsBack(then: TryToPass, leavesMap: true))
        {
            Util.IsAreaCleared(removesLastMonsters: true, tooManyMonsters: TooManyMonsters); // the last few would stand round them
            return _hasHeardOut = true;
        }
        if (_hasHeardOut || Registry.CurrentMap is not { } map || !map.PassingWords.MustFinishFirst())
            return _isWaiting = false;
        if (_hearsUntil == null)
        {
            Util.IsAreaCleared(removesLastMonsters: true, tooManyMonsters: TooManyMonsters);
            _cameFrom = Registry.Hero.getFootPos() - Position;
            Announce.Toast("听完再走"); // or the way would seem to be shut
        }
        _hearsUntil ??= Clock.RealNow + MostSecondsOfTalk;
        return _isWaiting = Clock.RealNow < _hearsUntil;
    }

    /// <summary>He has walked on while he listened, and needn't turn back to leave.</summary>
    private bool HasWalkedPast()
    {
        const float Furthest = 5;
        var place = Registry.Hero.getFootPos() - Position;
        return place.Length() < Furthest && Vector2.Dot(place, _cameFrom) < 0;
    }
}
