using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>Driverless carts run wild on three lanes, from the moment the player reaches the road until he has left it.</summary>
public class carRace : FoundryEvent, IAreaEvent
{
    private const float FirstSeconds = 3,
        SecondsApart = 1.5f,
        DriveSeconds = 8;

    /// <summary>One of each for every lane.</summary>
    public SceneObject[] carPbArr = [],
        startPointArr = [],
        endPointArr = [];

    /// <summary>The barrier that shuts behind him, and the one that opens before him.</summary>
    public SceneObject lockEnd,
        lockStart;

    /// <summary>Where the view goes at the start.</summary>
    public SceneObject camera_move_point;
    public Cinematic Cinematics;
    public float spawnDelayTimeTip = FirstSeconds;
    public bool isStart;

    /// <summary>The lane of the next cart.</summary>
    public int curFlyCarIdx;

    /// <summary>He has reached the far end.</summary>
    public bool isGameOver;

    public void startRace()
    {
        lockStart.Active = false;
        HandControlsTo(V_Monster.Guided);
        Audio_Util.stopAllMoveSound();
        Hero.v_playerInput.playIdleAnim(true);
        LookDownTheRoad();
        Alarm("警报！无人运输车故障，请小心!");
        Later(6, () => Announce.Toast("注意躲避，小心通过!", seconds: 4));
        Later(7, () => HandControlsTo(-1));
        (isStart, curFlyCarIdx) = (true, 0);
        if (Util.getLifeOnceTip("tut9", 1, true))
            MyHttpUtil.savePoint("tut#9", "1");
    }

    public void eventOver() => lockEnd.Active = isGameOver = true;

    public void resetEvent()
    {
        CallOffSteps();
        lockStart.Active = lockEnd.Active = isStart = isGameOver = false;
        spawnDelayTimeTip = FirstSeconds;
    }

    void IAreaEvent.reset() => resetEvent();

    protected override void PlayerEnters()
    {
        if (!isStart && !isGameOver)
            startRace();
    }

    protected override void Update()
    {
        if (!isStart || isGameOver || (spawnDelayTimeTip -= Elapsed) > 0)
            return;
        spawnDelayTimeTip = SecondsApart;
        int lane = curFlyCarIdx % carPbArr.Length;
        curFlyCarIdx = lane + 1;
        SendCart(lane);
    }

    private static void HandControlsTo(int holder)
    {
        isGuide = holder;
        Hud.checkGuideShowUI();
    }

    private void LookDownTheRoad()
    {
        var eye = Hero.game_shadow;
        var home = eye.LocalPosition;
        World.Tweens.Move(eye, camera_move_point.Position, 3).Ease(Ease.Linear);
        World.Tweens.Scale(eye, Hero.game_shadow_init_scale * 2, 3).Ease(Ease.Linear);
        Cinematics.Play();
        After(
            3.5f,
            () =>
            {
                World.Tweens.MoveLocal(eye, home, 4).Ease(Ease.OutQuad);
                World.Tweens.Scale(eye, Hero.game_shadow_init_scale, 4);
            }
        );
    }

    private void SendCart(int lane)
    {
        if (UltimatePool.spawn(carPbArr[lane], Object.Parent!) is not { } cart)
            return;
        cart.Position = startPointArr[lane].Position;
        World.Tweens.Move(cart, endPointArr[lane].Position, DriveSeconds).Ease(Ease.Linear);
        After(DriveSeconds, () => UltimatePool.despawn(cart, true));
    }
}
