/*
 * Starts a short cutscene when the player enters, then sends carts down the lanes in turn until
 * eventOver. Update does the sending, guarded by isStart and isGameOver; both stay set after the
 * end, so entering again does nothing until resetEvent clears them.
 */
namespace EmberWilds;

/// <summary>Driverless carts that race along three lanes.</summary>
public class carRace : ChapterEvent
{
    private const float FirstSeconds = 3,
        SecondsApart = 1.5f,
        DriveSeconds = 8;

    public SceneObject[] carPbArr = [],
        startPointArr = [],
        endPointArr = [];

    /// <summary>The barrier that shuts behind the player.</summary>
    public SceneObject lockEnd;

    /// <summary>A barrier that the event only opens, and never shuts.</summary>
    public SceneObject lockStart;
    public SceneObject camera_move_point;
    public Cinematic Cinematics;
    public float spawnDelayTimeTip = FirstSeconds;

    public bool isStart;

    public int curFlyCarIdx;

    public bool isGameOver;

    public void startRace()
    {
        lockStart.Active = false;
        Cutscene.Begin();
        Cutscene.MoveLightTo(camera_move_point, seconds: 3);
        Cinematics.Play();
        Alert("警报！无人运输车故障，请小心！", seconds: 5);
        After(seconds: 3.5f, () => Cutscene.MoveLightBack(seconds: 4));
        After(seconds: 6, () => Announce.Toast("注意躲避，小心通过！", seconds: 4));
        After(seconds: 7, Cutscene.End);
        (isStart, curFlyCarIdx) = (true, 0);
        if (Util.MarkFirstTime("tut9"))
            MyHttpUtil.ReportStep(TutorialStep.RunsThroughTraffic);
    }

    public void eventOver() => lockEnd.Active = isGameOver = true;

    public void resetEvent()
    {
        lockStart.Active = lockEnd.Active = isStart = isGameOver = false;
        // Only this restores the first delay for a new race, whereas the lane index is set back in
        // startRace.
        spawnDelayTimeTip = FirstSeconds;
    }

    public override void reset() => resetEvent();

    protected override void PlayerEnters()
    {
        if (!isStart && !isGameOver)
            startRace();
    }

    protected override void Update()
    {
        if (!isStart || isGameOver || !CountDown(ref spawnDelayTimeTip, SecondsApart))
            return;
        // The remainder wraps the index: with three carts the lanes run 0, 1, 2, and the stored 3
        // becomes 0 again. carPbArr must not be empty, and the start and end arrays need an entry
        // for each cart.
        int lane = curFlyCarIdx % carPbArr.Length;
        curFlyCarIdx = lane + 1;
        Send(
            carPbArr[lane],
            Object.Parent!,
            startPointArr[lane],
            endPointArr[lane],
            DriveSeconds,
            goneAfterSeconds: DriveSeconds
        );
    }
}
