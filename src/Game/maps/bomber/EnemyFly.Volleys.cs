/*
 * Aims and drops the bomber's volleys. Bomb runs once per physics step of the flight and works
 * through two countdowns: fireDelayTip until the lanes are drawn, then fireNowTip while the
 * crosshairs are shown. DropVolley then starts one Fall for each target, and each Fall ends in a
 * Strike. A target is known by its slot, which is also its index in the arrays of aims, crosshairs
 * and bombs. Crosshairs and bombs are kept in their slots and used again by later volleys.
 */
namespace EmberWilds;

public partial class EnemyFly
{
    private const int Lines = 5,
        TargetsInALine = 5,
        Slots = 20; // a volley has at most 15 targets
    private const float FirstAimSeconds = 9.5f,
        RestSeconds = 2.7f,
        AimSeconds = 2,
        ShortestFall = 0.1f,
        LongestFall = 0.6f,
        HarmSeconds = 0.35f,
        BlastSeconds = 2;

    /// <summary>Lines across the road, ahead of the car. Bombs fall where these lines cross a lane.</summary>
    public SceneObject lineStart1,
        lineEnd1,
        lineStart2,
        lineEnd2,
        lineStart3,
        lineEnd3,
        lineStart4,
        lineEnd4,
        lineStart5,
        lineEnd5;

    /// <summary>The lanes that can be bombed: two ends for each.</summary>
    public SceneObject[] BoomLineArr = [];
    public SceneObject boomEffect,
        shootZhunxin,
        bullet;

    /// <summary>Where the bombs come from: one place for each lane that the same volley hits.</summary>
    public SceneObject[] bulletPoints = [];

    public float fireDelayTip;

    public float fireNowTip;

    public bool isFireReadyStart;

    public int fireCount;

    /// <summary>The lanes that the next volley hits, counted from 0.</summary>
    public List<int> lineNumArr = [];

    private readonly Vector2[] _aims = new Vector2[Slots];
    private readonly SceneObject?[] _crosshairs = new SceneObject?[Slots],
        _bombs = new SceneObject?[Slots];

    private int Targets => lineNumArr.Count * TargetsInALine;

    /// <summary>
    /// Volleys 1 and 2 hit one lane, volleys 3 to 5 hit two, and later ones three.
    /// </summary>
    private static int LinesAfter(int volleys) =>
        volleys switch
        {
            < 2 => 1,
            < 5 => 2,
            _ => 3,
        };

    /// <summary>
    /// Hides falling bombs but does not stop their routines; reset stops those first, or they would
    /// still strike.
    /// </summary>
    private void ForgetVolleys()
    {
        HideCrosshairs();
        foreach (var bomb in _bombs)
            bomb?.Active = false;
        (fireCount, fireDelayTip, fireNowTip, isFireReadyStart) = (0, FirstAimSeconds, AimSeconds, false);
    }

    private void HideCrosshairs()
    {
        foreach (var crosshair in _crosshairs)
            crosshair?.Active = false;
    }

    private void Bomb()
    {
        if (!isFireReadyStart)
        {
            // Once a volley is ready this countdown rests. After the first volley, a new one drops
            // about every 4.7 s: 2.7 s of rest and 2 s of aiming.
            if ((fireDelayTip -= Clock.StepSeconds) > 0)
                return;
            lineNumArr = ClacUtil.DrawDifferent(LinesAfter(fireCount), least: 0, most: Lines - 1);
            isFireReadyStart = true;
        }
        // Repeated at each step, because the crossing points shift along the lanes as the car
        // moves.
        Aim();
        if ((fireNowTip -= Clock.StepSeconds) <= 0)
            DropVolley();
    }

    private void Aim()
    {
        ReadOnlySpan<SceneObject> starts = [lineStart1, lineStart2, lineStart3, lineStart4, lineStart5],
            ends = [lineEnd1, lineEnd2, lineEnd3, lineEnd4, lineEnd5];
        for (int slot = 0; slot < Targets; slot++)
        {
            // Slots run lane by lane: slot 7 belongs to the second lane drawn (7 / 5 = 1) and the
            // third line across the road (7 % 5 = 2).
            int lane = lineNumArr[slot / TargetsInALine],
                guide = slot % TargetsInALine;
            // Lane 3 has its ends at entries 6 and 7, so the five lanes need ten entries.
            _aims[slot] = ClacUtil.GetCrossPoint(
                BoomLineArr[2 * lane].Position,
                BoomLineArr[2 * lane + 1].Position,
                starts[guide].Position,
                ends[guide].Position
            );
            // The crosshairs are children of the carrier, so that they also move with the car in frames between two physics steps
            Show(ref _crosshairs[slot], shootZhunxin, carrier, _aims[slot]);
        }
    }

    private void DropVolley()
    {
        HideCrosshairs();
        for (int slot = 0; slot < Targets; slot++)
            World.Routines.Run(this, Fall(slot));
        (isFireReadyStart, fireDelayTip, fireNowTip) = (false, RestSeconds, AimSeconds);
        fireCount++;
    }

    private IEnumerator<float> Fall(int slot)
    {
        // Keeps its own copy, since the aiming for the next volley overwrites the slot.
        var target = _aims[slot];
        float seconds = Util.rndFloat(ShortestFall, LongestFall);
        // The starting place goes by the lane's turn in the volley, not by its number, so three
        // places are enough.
        Show(ref _bombs[slot], bullet, _parentWhenParked, bulletPoints[slot / TargetsInALine].Position);
        if (_bombs[slot] is { } bomb)
            World.Tweens.Move(bomb, target, seconds).Ease(Ease.Linear);
        yield return seconds;
        _bombs[slot]?.Active = false;
        // Just the bomb on the fifth line across (slots 4, 9 and 14) can hurt; the others are for
        // show.
        Strike(target, hurts: slot % TargetsInALine == TargetsInALine - 1);
    }

    private void Strike(Vector2 target, bool hurts)
    {
        Util.shakeCamera(ShakeKind.Shot, jolts: 8);
        Audio_Util.Play(Crash.Bang, Object);
        if (UltimatePool.spawn(boomEffect, _parentWhenParked) is not { } blast)
            return;
        blast.Position = target;
        var harm = blast.Get<Collider>();
        // Set either way, as a blast from the pool may still have its collider off from its last
        // use.
        harm.Enabled = hurts;
        Timeline.Plan(HarmSeconds, () => harm.Enabled = false);
        Timeline.Plan(BlastSeconds, () => UltimatePool.despawn(blast, leavesParent: true));
    }

    /// <summary>
    /// The parent counts only when the object is first spawned. If the spawn yields nothing, the
    /// slot stays empty and the next call tries again.
    /// </summary>
    private static void Show(ref SceneObject? thing, SceneObject template, SceneObject parent, Vector2 place)
    {
        thing ??= UltimatePool.spawn(template, parent);
        thing?.Active = true;
        thing?.Position = place;
    }
}
