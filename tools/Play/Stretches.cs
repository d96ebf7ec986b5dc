/*
 * Times the stretches between save points and remarks on long ones, since a death there costs the
 * way back. Watch runs before each frame: it closes a stretch at a new save place, adds playing
 * time and notes groups of monsters as they wake. End reports and Begin resets, so a death starts
 * the count anew without a remark. Stop must be called to report the last stretch.
 */
using System.Numerics;
using EmberWilds;

namespace Play;

/// <summary>Measures what a death would cost in a chapter.</summary>
public sealed class Stretches
{
    private const float LongSeconds = 75,
        Reach = 1;

    private const int Crowd = 3;

    private readonly Trial _trial;
    private readonly List<string> _groups = [];
    /// <summary>
    /// Groups in a fight now, kept so that each is noted once when it wakes and not in every frame.
    /// </summary>
    private readonly HashSet<SpawnArea> _live = [];
    private List<SpawnArea> _all = [];
    private List<SavePoint> _points = [];
    private V_MapService_Main? _map;
    private (Player_in_area_id Area, int Point) _from;
    private float _seconds;

    public Stretches(Trial trial)
    {
        _trial = trial;
        _from = Place;
        trial.Session.BeforeFrame += Watch;
    }

    private (Player_in_area_id Area, int Point) Place =>
        (_trial.Session.Player.getCurAreaId(), _trial.Session.Player.getCurAreaSavePointId());

    public void Stop()
    {
        _trial.Session.BeforeFrame -= Watch;
        End();
    }

    private void Watch()
    {
        // Standing at a save point ends the stretch in each frame, so the count only grows once he
        // walks away.
        if (Place != _from || _points.Exists(IsHeAt))
            End();
        // Scenes, map changes and bosses don't add to the time.
        if (Registry.IsPlayerDead)
            Begin();
        else if (Registry.InControl != Guide.Scene && !Registry.IsMapChanging && !Measures.IsBossThere)
            _seconds += _trial.Session.World.Clock.RealDelta;
        // The map is searched only when it changes. Without a map both lists are empty.
        if (_map != Registry.CurrentMap)
        {
            _map = Registry.CurrentMap;
            _all = _map?.Object.AllBelow<SpawnArea>().ToList() ?? [];
            _points = _map?.Object.AllBelow<SavePoint>().ToList() ?? [];
        }
        foreach (var group in _all)
        {
            if (!group.IsBeingFought || !group.Exists)
                _live.Remove(group);
            else if (_live.Add(group))
                Note(group);
        }
    }

    /// <summary>
    /// The points may still be those of the map just left, so each must exist before its position
    /// is read.
    /// </summary>
    private static bool IsHeAt(SavePoint point) =>
        point.Exists && Vector2.Distance(point.Position, Registry.Hero.getFootPos()) < Reach;

    private void Note(SpawnArea woken)
    {
        string name = woken.Object.Name;
        _groups.Add(name);
        // The woken group is already in the set and must be left out. The remark needs at least
        // three living monsters in another group.
        foreach (var other in _live.Where(other => other != woken))
            if (other.spawnMonsterTmpArr.Count(monster => !monster.isDead) is >= Crowd and var left)
                _trial.Remarks.Add($"{name} came while {left} of {other.Object.Name} lived");
    }

    private void End()
    {
        // Shorter stretches are dropped without a remark, but the count starts anew either way.
        if (_seconds > LongSeconds)
            _trial.Remarks.Add(
                $"a death may cost {_seconds:0} s from {_from.Area}, save point {_from.Point}: {string.Join(", ", _groups)}"
            );
        Begin();
    }

    private void Begin()
    {
        _seconds = 0;
        _groups.Clear();
        _from = Place;
    }
}
