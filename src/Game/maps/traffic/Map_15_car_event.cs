/*
 * Sends waves of cars down two of three lanes, while the free lane moves on with each wave. The
 * player's first entry starts a short cutscene that shows the lanes, and switches the waves on at
 * the same time. From then on Update counts down to each wave, and SendWave passes the free lane
 * to SendPair, which looks up the two lanes to fill.
 */
namespace EmberWilds;

/// <summary>Cars that drive along three lanes of the army base.</summary>
public class Map_15_car_event : ChapterEvent
{
    private const int Lanes = 3,
        SingleWave = 1,
        DoubleWave = 2;
    private const float WaveSeconds = 3,
        SecondPairSeconds = 0.4f,
        DriveSeconds = 15,
        GoneSeconds = 14,
        LightMovesSeconds = 2,
        LightReturnsAtSeconds = 3.5f,
        IntroSeconds = 4.5f;

    /// <summary>The templates of cars, of which the first is used.</summary>
    public SceneObject[] carPbArr = [];

    /// <summary>
    /// Both arrays are indexed by lane, so each needs an entry for lanes 0 to 2.
    /// </summary>
    public SceneObject[] startPointArr = [],
        endPointArr = [];
    public SceneObject camera_move_point;

    public Cinematic Cinematics;

    /// <summary>For each lane that can stay free, the two other lanes, on which cars drive.</summary>
    public readonly Dictionary<int, (int First, int Second)> car_idx_group = new()
    {
        [0] = (1, 2),
        [1] = (0, 2),
        [2] = (0, 1),
    };

    public int cur_idx;

    /// <summary>How many pairs of cars a wave has.</summary>
    public int cur_count_idx = SingleWave;

    public bool isEventStart;
    public float spawnDelayTimeTip;

    /// <summary>True once the camera has begun to show the lanes.</summary>
    public bool isView;

    public void resetEvent() => isEventStart = false;

    public override void reset() => resetEvent();

    public void startView()
    {
        Cutscene.Begin();
        Cutscene.MoveLightTo(camera_move_point, LightMovesSeconds);
        Cinematics.Play();
        Alert("警报！防御装置启动，请小心！", seconds: 6);
        isView = true;
        // The light starts back at 3.5 seconds and takes 4.5 - 3.5 = 1 second, so it arrives just
        // as EndView ends the cutscene.
        After(LightReturnsAtSeconds, () => Cutscene.MoveLightBack(IntroSeconds - LightReturnsAtSeconds));
        After(IntroSeconds, EndView);
    }

    protected override void PlayerEnters()
    {
        if (isView)
            return;
        startView();
        isEventStart = true;
    }

    protected override void Update()
    {
        // The countdown comes last in the condition, so it stands still while the player is dead.
        if (isEventStart && !Registry.IsPlayerDead && CountDown(ref spawnDelayTimeTip, WaveSeconds))
            SendWave();
    }

    private static void EndView()
    {
        Cutscene.End();
        Registry.Hud.showAlertTxt(LangUtil.getStr("注意躲避，小心通过！"), seconds: 4);
    }

    private void SendWave()
    {
        // The stored index can be 3 after lane 2 was free; the remainder turns it into 0 again.
        int free = cur_idx % Lanes;
        SendPair(free);
        // The second pair takes the same lanes 0.4 seconds later, so the free lane stays free for
        // the whole wave. It needs the local variable, since cur_idx has moved on by then.
        if (cur_count_idx == DoubleWave)
            After(SecondPairSeconds, () => SendPair(free));
        cur_count_idx = cur_count_idx == DoubleWave ? SingleWave : DoubleWave;
        cur_idx = free + 1;
    }

    private void SendPair(int free)
    {
        SendCar(car_idx_group[free].First);
        SendCar(car_idx_group[free].Second);
    }

    private void SendCar(int lane)
    {
        var end = endPointArr[lane];
        var car = Send(
            carPbArr[0],
            Object.Parent!,
            startPointArr[lane],
            end,
            DriveSeconds,
            goneAfterSeconds: GoneSeconds
        );
        Vehicles.Roll(car, end);
    }
}
