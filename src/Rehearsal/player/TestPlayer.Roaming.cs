/*
 * Leads the player to drops and zones on a map, and to gates and people. Roam is made to be called
 * again and again: it keeps one errand, walks towards it with Go, and hands over to Stay once he
 * is there or can't get further. Stay uses the thing, waits a moment, settles it and asks
 * FindErrand for the next. WalkTo, GoToGate, SetOutFor and Meet instead run the frames themselves
 * until they are through. FindErrand clears _arrivedAt with the old errand, or the next stay would
 * end at once.
 */
namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float FurthestDrop = 50,
        FurthestDropIndoors = 4;

    private const float PickReach = 0.6f,
        LookAroundSeconds = 0.5f;

    /// <summary>How long the player stays at an item or a place.</summary>
    private const float StaySeconds = 2.5f;

    private const float LongestFetchSeconds = 25;

    /// <summary>Items that the player leaves, for example because his bag is full.</summary>
    private readonly HashSet<(V_Collect, Vector2)> _leftLying = [];

    /// <summary>
    /// Only keeps a mishap from being reported twice; the drop itself is tried again. The start
    /// position is part of the key, so the same object dropped elsewhere counts anew.
    /// </summary>
    private readonly HashSet<(V_Collect, Vector2)> _outOfReach = [];

    private Component? _errand;
    private float _lookedAt = float.MinValue;
    private float? _arrivedAt;

    private int _errandsEnded;
    private Vector2 _stoodAt,
        _detour;
    private float _errandAt,
        _wentAt,
        _stoodSince,
        _detourUntil,
        _detourSide = 1;

    /// <summary>On the way the player neither fights nor collects anything.</summary>
    public void WalkTo(Vector2 place, Func<bool>? until = null)
    {
        const float Stretch = 2;
        Goal = $"going to {place.X:0.0} {place.Y:0.0}";
        // The patience starts afresh after each 2 units of way, so a long walk is fine and only
        // one that gets nowhere fails. A zero way ends the loop without failure, even far from the
        // place, so a caller that needs him there has to check.
        var (passed, end) = (Feet, Now + PatienceSeconds);
        while (
            !Registry.IsMapChanging
            && until?.Invoke() != true
            && _pathfinder.Towards(place) is var way
            && way != default
        )
        {
            if (Vector2.Distance(Feet, passed) > Stretch)
                (passed, end) = (Feet, Now + PatienceSeconds);
            if (Registry.Hud.isPlayingStory && Answer()) // a character on the way may begin to talk by himself
                continue;
            if (Now > end)
                throw Failure("he doesn't get there");
            Go(way);
            _session.Frame();
        }
        _thumbs.Rest();
        _session.Run(Session.GlanceSeconds);
    }

    public void GoToGate()
    {
        var gate = _session.TalkPoint(
            Player.getCurMapId() == MapId.Camp ? System_Name_All.camp_exit : System_Name_All.chapter_select
        );
        var zone = gate.Object.AllBelow<Collider>().First(collider => collider.Layer == Waypoints.ZoneLayer);
        while (!_session.IsShown("uiChapterMain"))
        {
            // A talk or a window may break off the walk; the loop then plays on and walks again.
            // Only a walk that ends with the player still free, and no window open, is a failure.
            PlayUntil(() => !IsHeld && ShownAnswer() == null && !Registry.Hud.IsAsideForWindow);
            WalkTo(_waypoints.MiddleOf(zone), until: () => IsHeld || Registry.Hud.IsAsideForWindow);
            if (!IsHeld && !Registry.Hud.IsAsideForWindow)
                throw Failure("the gate doesn't open the list of chapters");
        }
    }

    /// <param name="difficulty">Null = the difficulty that the list shows.</param>
    /// <param name="resumes">False = the player begins the chapter anew.</param>
    public void SetOutFor(int chapter, int? difficulty = null, bool resumes = false)
    {
        if (!Player.OwnsShelter) // until the player has a shelter, the camp's gate leads straight to the next chapter
        {
            PlayUntil(() => Player.getCurMapId() == chapter && !Registry.IsMapChanging);
            return;
        }
        GoToGate();
        // Difficulties and chapters count from 1, the lists from 0: chapter 3 is
        // UI_ChapterItem[2]. A tab that isn't active is passed over, and the difficulty shown
        // stays.
        if (
            difficulty is { } wanted
            && Registry.Hud.ShelterWindows.CHAPTER_TAB_ARR[wanted - 1] is { Active: true } tab
        )
            _session.Tap(tab);
        string row = $"UI_ChapterItem[{chapter - 1}]";
        _session.ScrollTo(row);
        _session.Tap(row);
        _session.Tap("chapterEnterBtn");
        _session.Run(Session.GlanceSeconds);
        // The second key resumes the chapter and the first begins it anew. The question about
        // giving up progress gets the first key, whatever resumes says.
        if (Registry.OpenChoice == ChooseKind.ResumeChapter)
            _session.Tap(resumes ? Registry.Hud.SecondChoiceKey : Registry.Hud.FirstChoiceKey);
        else if (Registry.OpenChoice == ChooseKind.GiveUpProgress)
            _session.Tap(Registry.Hud.FirstChoiceKey);
        _session.RunUntil(() => Player.getCurMapId() == chapter && !Registry.IsMapChanging);
    }

    /// <returns>False if the facility has nothing to offer now.</returns>
    public bool Meet(M_Can_Talk point)
    {
        do
        {
            PlayUntil(() => !IsHeld && ShownAnswer() == null && !Registry.Hud.IsAsideForWindow);
            WalkTo(
                point.box!.Middle,
                until: () => (Registry.TalkInReach == point && point.isInArea) || Registry.Hud.IsAsideForWindow
            );
        } while (Registry.Hud.IsAsideForWindow);
        var offered = Array.Find(
            [Registry.Hud.TalkKey, Registry.Hud.MusicKey, Registry.Hud.DriveKey],
            key => key.Active
        );
        // Where he stopped, another point may be the one in reach, and the key shown would then
        // belong to that one.
        if (offered == null || Registry.TalkInReach != point)
            return false;
        _session.Tap(offered);
        return true;
    }

    /// <summary>A stuck player steps back and aside first.</summary>
    private void Go(Vector2 way)
    {
        const float Nowhere = 0.1f,
            StuckSeconds = 1,
            DetourSeconds = 0.4f,
            BreakSeconds = 0.2f;
        // After more than 0.2 s without a call, he stood still for another reason than an
        // obstacle, so the time starts afresh.
        bool hasWaited = Now > _wentAt + BreakSeconds;
        _wentAt = Now;
        if (way == default || hasWaited || Vector2.Distance(Feet, _stoodAt) > Nowhere)
            (_stoodAt, _stoodSince) = (Feet, Now);
        if (Now > _stoodSince + StuckSeconds)
        {
            _detourSide = -_detourSide;
            // With a way of (1, 0) and the side at -1 the detour is (0, -1) - (0.5, 0) = (-0.5,
            // -1); the next one goes to the other side.
            var aside = new Vector2(-way.Y, way.X) * _detourSide;
            (_detour, _detourUntil, _stoodSince) = (aside - way / 2, Now + DetourSeconds, Now);
        }
        _thumbs.Steer(Now < _detourUntil && way != default ? _detour : way);
    }

    private void Roam()
    {
        _thumbs.Fire(isOn: false);
        // An item or a zone that has been switched off ends the errand here.
        if (_errand is not { IsSwitchedOn: true })
            FindErrand();
        if (_errand == null)
        {
            Goal = "nothing left to do";
            LookForAWay();
            return;
        }
        if (_session.World.Clock.Now < Registry.StairsRestUntil)
        {
            Goal = "looking round the storey"; // the stairs would do nothing so soon after the last use
            _thumbs.Steer(way: default);
            return;
        }
        if (_errand is V_Collect lost && (Now > _errandAt + LongestFetchSeconds || IsInGas(lost.Position)))
        {
            GiveUp(lost);
            FindErrand();
            return;
        }
        var place = _errand is Collider zone ? _waypoints.MiddleOf(zone) : _errand.Position;
        Goal = $"going to {_errand.Object.Name} at {place.X:0.0} {place.Y:0.0}";
        var way = _pathfinder.Towards(place);
        bool isCutOff = WouldFall(way);
        // The zero way at a pit also keeps Go from taking the wait for being stuck.
        Go(isCutOff ? default : way);
        bool isAtThing =
            Vector2.Distance(place, Feet) < PickReach
            && (_errand is V_Collect || Now > _errandAt + LongestFetchSeconds); // a chest may keep the player from the middle of its zone
        if (way == default || isAtThing || (isCutOff && Now > _errandAt + LongestFetchSeconds)) // the player has waited at a pit, but no moving floor has come
            Stay();
    }

    private void GiveUp(V_Collect lost)
    {
        const float Beside = 1.5f;
        // What lies beside the item is given up as well, or he could spend another 25 s on each
        // piece.
        foreach (var drop in Registry.ItemsToFetch!)
            if (Vector2.Distance(drop.Position, lost.Position) < Beside)
                _leftLying.Add((drop, drop.dropStartPos));
        _leftLying.Add((lost, lost.dropStartPos));
    }

    /// <summary>Stands still for a moment, and then tries all directions.</summary>
    private void LookForAWay()
    {
        const float CalmSeconds = 3,
            GoldenAngle = 2.4f;
        float lost = Now - _errandAt;
        // The time runs from the start of the last errand. At 3.2 s the step is (int)6.4 = 6 and
        // the angle 6 * 2.4 = 14.4 radians; each half second adds 2.4, about 137 degrees, so the
        // directions spread out instead of repeating early.
        _thumbs.Steer(
            lost < CalmSeconds
                ? default
                : Vector2.TransformNormal(
                    Vector2.UnitX,
                    Matrix3x2.CreateRotation((int)(lost * 2) * GoldenAngle)
                )
        );
    }

    private void FindErrand()
    {
        if (_errand != null)
            _errandsEnded++; // this also counts a place that the player gives up
        if (_errand is Collider { Exists: true } zone)
            _waypoints.MarkIfDoor(zone);
        (_errand, _arrivedAt) = (null, null);
        // Only a search in vain sets _lookedAt, so the next one waits half a second after a
        // failure, but not after a success.
        if (Now < _lookedAt + LookAroundSeconds)
            return;
        // Drops come before zones. While loot is still falling no zone is chosen, or he would walk
        // away from it.
        _errand = NearestDrop() ?? (WalksOn && !IsLootFalling ? _waypoints.Next() : (Component?)null);
        if (_errand == null)
            _lookedAt = Now;
        else
            _errandAt = Now;
    }

    private bool IsLootFalling =>
        _session
            .World.Scenes.Loaded.SelectMany(scene => scene.Roots)
            .SelectMany(root => root.AllBelow<V_Collect>())
            .Any(thing =>
                thing is { IsSwitchedOn: true, isPicking: false }
                && _session.World.Clock.Now < thing.canPickTime
            );

    /// <summary>The player searches a house before he goes back to items outside.</summary>
    private static bool IsIndoors => Registry.PlayersRoom != null;

    /// <summary>
    /// The drops are sorted first and tested one by one, so the path search stops at the first with
    /// a way, and drops further off than that can't add a mishap.
    /// </summary>
    private V_Collect? NearestDrop() =>
        Registry
            .ItemsToFetch!.Where(drop => drop.IsSwitchedOn && !_leftLying.Contains((drop, drop.dropStartPos)))
            .Where(drop => !IsInGas(drop.Position))
            .Where(drop =>
                Vector2.Distance(drop.Position, Feet) < (IsIndoors ? FurthestDropIndoors : FurthestDrop)
            )
            .OrderBy(drop => Vector2.Distance(drop.Position, Feet))
            .FirstOrDefault(CanGetAt);

    /// <summary>If the item is near and there is no way, this is added to <see cref="Mishaps"/>.</summary>
    private bool CanGetAt(V_Collect drop)
    {
        const float Near = 3;
        if (_pathfinder.WayTo(drop.Position, PickReach) != null)
            return true;
        if (Vector2.Distance(drop.Position, Feet) < Near && _outOfReach.Add((drop, drop.dropStartPos)))
            Mishaps.Add($"no way leads to {drop.Item?.Key} at {drop.Position.X:0.0} {drop.Position.Y:0.0}");
        return false;
    }

    private void Mine()
    {
        if (Registry.MiningSecondsLeft <= 0)
            _thumbs.Hit(Key.E);
    }

    private void Stay()
    {
        // The road block and the mining place return before _arrivedAt is set, so the stay time
        // doesn't end these errands.
        if (_errand?.Object.Find<Map_2_LuZhang>() is { } block)
        {
            ClearRoad(block);
            return;
        }
        if (_errand?.Object.Find<V_Guild_Kuang>() != null)
        {
            Mine();
            return;
        }
        // _arrivedAt is null only until the first stay at this errand, so the zone's key is hit
        // once and not in each frame.
        if (_arrivedAt == null && _errand is Collider)
            _thumbs.Hit(Key.E);
        // The use key acts on one person at a time
        if (TalksToAll && Registry.TalkInReach is { talkType: m_can_talk_type.story_talk, isStoryEnd: false })
            _thumbs.Hit(Key.E);
        _arrivedAt ??= Now;
        // The way out stays shut as long as somebody speaks
        bool isHeld =
            _errand is Collider way
            && way.Object.Find<V_Go_Next_Map>() != null
            && Registry.CurrentMap is { PassingWords.IsIdle: false };
        if (isHeld || Now < _arrivedAt + StaySeconds)
            return;
        if (_errand is V_Collect drop)
            _leftLying.Add((drop, drop.dropStartPos));
        else if (_errand is Collider zone)
        {
            // AwayFrom gives a step of 0.8 or zero, so he goes back by up to 1.5 * 0.8 = 1.2, and
            // the zone isn't marked as visited.
            if (_waypoints.DeservesAnotherTry(zone))
                WalkTo(Feet + 1.5f * _pathfinder.AwayFrom(_waypoints.MiddleOf(zone)));
            else
                _waypoints.MarkVisited(zone);
        }
        FindErrand();
    }
}
