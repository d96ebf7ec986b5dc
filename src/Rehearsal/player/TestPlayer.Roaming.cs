using System.Numerics;
using Engine;

namespace EmberWilds.Rehearsal;

// While it is quiet
public sealed partial class TestPlayer
{
    /// <summary>Nobody walks a whole drive back for a scrap.</summary>
    private const float FurthestDrop = 50;

    private const float PickReach = 0.6f,
        LookAroundSeconds = 0.5f;

    /// <summary>So long he stays at a thing or a place: a drop lands, a search ends.</summary>
    private const float StaySeconds = 2.5f;

    /// <summary>Things that he has stood on in vain, as with a full bag.</summary>
    private readonly HashSet<(V_Collect, Vector2)> _leftLying = [];
    private Component? _errand;
    private float _lookedAt = float.MinValue;
    private float? _arrivedAt;
    private int _placesReached;

    /// <summary>Goes straight there, whatever else is to be done; as near as he can get.</summary>
    /// <param name="until">Ends the walk sooner.</param>
    public void WalkTo(Vector2 place, Func<bool>? until = null)
    {
        Goal = $"going to {place.X:0.0} {place.Y:0.0}";
        float end = Now + PatienceSeconds;
        while (
            !MyGameGolbal.isChangeMapIng
            && until?.Invoke() != true
            && _pathfinder.Towards(place) is var way
            && way != default
        )
        {
            if (Now > end)
                throw Failure("he doesn't get there");
            _thumbs.Steer(way);
            _session.Frame();
        }
        _thumbs.Rest();
        _session.Run(Session.GlanceSeconds);
    }

    /// <summary>Walks to the hub's gate, chooses the chapter in its list and sets out.</summary>
    public void SetOutFor(int chapter)
    {
        var gate = _session.TalkPoint(
            Record.getCurMapId() == MapId.Camp ? System_Name_All.camp_exit : System_Name_All.chapter_select
        );
        var zone = gate.Object.AllBelow<Collider>().First(collider => collider.Layer == Waypoints.ZoneLayer);
        while (!_session.IsShown("uiChapterMain"))
        {
            PlayUntil(() => !IsHeld && ShownAnswer() == null && !Hud.isOpenAnyWindow);
            WalkTo(_waypoints.MiddleOf(zone), until: () => IsHeld || Hud.isOpenAnyWindow);
            if (!IsHeld && !Hud.isOpenAnyWindow)
                throw Failure("the gate doesn't open the list of chapters");
        }
        string row = $"UI_ChapterItem[{chapter - 1}]";
        _session.ScrollTo(row);
        _session.Tap(row);
        _session.Tap("chapterEnterBtn");
        _session.RunUntil(() => Record.getCurMapId() == chapter && !MyGameGolbal.isChangeMapIng);
    }

    private void Roam()
    {
        _thumbs.HoldFire(false);
        if (_errand is not { IsRunning: true })
            FindErrand();
        if (_errand == null)
        {
            Goal = "nothing left to do";
            _thumbs.Steer(default);
            return;
        }
        if (_session.World.Clock.Now < MyGameGolbal.gb_changeFloorTimeTip)
        {
            Goal = "looking round the storey"; // stairs that he stepped on now would do nothing
            _thumbs.Steer(default);
            return;
        }
        var place = _errand is Collider zone ? _waypoints.MiddleOf(zone) : _errand.Position;
        Goal = $"going to {_errand.Object.Name} at {place.X:0.0} {place.Y:0.0}";
        var way = _pathfinder.Towards(place);
        _thumbs.Steer(WouldFall(way) ? default : way);
        if (way == default)
            Stay();
    }

    private void FindErrand()
    {
        if (_errand is Collider { IsAlive: true } zone)
        {
            _placesReached++;
            _waypoints.Pass(zone);
        }
        (_errand, _arrivedAt) = (null, null);
        if (Now < _lookedAt + LookAroundSeconds)
            return;
        _errand = NearestDrop() ?? (WalksOn ? _waypoints.Next() : (Component?)null);
        if (_errand == null)
            _lookedAt = Now;
    }

    private V_Collect? NearestDrop() =>
        MyGameGolbal
            .dropItemInFloorArr!.Where(drop => drop.IsRunning && !_leftLying.Contains((drop, drop.dropStartPos)))
            .Where(drop => Vector2.Distance(drop.Position, Feet) < FurthestDrop)
            .OrderBy(drop => Vector2.Distance(drop.Position, Feet))
            .FirstOrDefault(drop => _pathfinder.WayTo(drop.Position, PickReach) != null);

    /// <summary>He tries the key for whatever can be done here once, and in the end gives the place up.</summary>
    private void Stay()
    {
        if (_errand?.Object.Find<Map_2_LuZhang>() is { } block)
        {
            ClearRoad(block);
            return;
        }
        if (_arrivedAt == null && _errand is Collider)
            _thumbs.Hit(Key.E);
        _arrivedAt ??= Now;
        if (Now < _arrivedAt + StaySeconds)
            return;
        if (_errand is V_Collect drop)
            _leftLying.Add((drop, drop.dropStartPos));
        else if (_errand is Collider zone)
        {
            // The fight may have ended while he stood in the way out: he steps into it anew
            if (_waypoints.DeservesAnotherTry(zone))
                WalkTo(Feet + 1.5f * _pathfinder.AwayFrom(_waypoints.MiddleOf(zone)));
            else
                _waypoints.Visit(zone);
        }
        FindErrand();
    }
}
