/*
 * Once the player has entered, sends one car every two seconds down one of two lanes picked at
 * random, until reset stops it. Each lane has its own templates, start and end.
 */
namespace EmberWilds;

/// <summary>Two lanes along which single cars race.</summary>
public class Map_6_race_car : ChapterEvent
{
    private const float PeriodSeconds = 2,
        DriveSeconds = 10;
    private const int FirstLaneAbove = 50,
        KindsOfFirstLane = 2,
        KindsOfSecondLane = 3;

    public SceneObject[] car1PbArr = [],
        car2PbArr = [];
    public SceneObject startPoint1,
        startPoint2,
        endPoint1,
        endPoint2;
    public float spawnDelayTimeTip = PeriodSeconds;
    public bool isStart;

    public override void reset() => (isStart, spawnDelayTimeTip) = (false, PeriodSeconds);

    /// <summary>
    /// Entering while dead starts nothing, but doesn't stop cars that are already being sent
    /// either.
    /// </summary>
    protected override void PlayerEnters() => isStart |= !Registry.IsPlayerDead;

    protected override void Update()
    {
        if (!isStart || Registry.IsPlayerDead || !CountDown(ref spawnDelayTimeTip, PeriodSeconds))
            return;
        if (Util.rndInt(0, 100) > FirstLaneAbove)
            SendCar(car1PbArr, KindsOfFirstLane, startPoint1, endPoint1);
        else
            SendCar(car2PbArr, KindsOfSecondLane, startPoint2, endPoint2);
    }

    private void SendCar(SceneObject[] kinds, int mostKinds, SceneObject start, SceneObject end)
    {
        // The smaller number limits the draw: with two templates the second lane picks from two,
        // and with five only from the first three.
        var template = kinds[Util.rndInt(0, Math.Min(mostKinds, kinds.Length))];
        Vehicles.Roll(Send(template, Object, start, end, DriveSeconds, goneAfterSeconds: DriveSeconds), end);
    }
}
