/*
 * Runs a separate countdown for each point, held in curSecondArr and isRingingArr under the
 * point's index. Update takes a point from Rest through Warn to Drop; Strike, due when the stone
 * lands, sends it back to Rest. Entering the zone or calling startFire begins the cycle, and
 * startFire needs the arrays that reset has sized, which Awake sees to. endFire stops the
 * countdowns and switches the zone on again.
 */
namespace EmberWilds;

/// <summary>Burning stones that fall on some points, each announced by a ring.</summary>
public class fireStone : FoundryEvent
{
    private const float Waiting = 9999,
        WarningSeconds = 1,
        FallSeconds = 1,
        WhistleSeconds = 0.75f,
        HarmSeconds = 0.5f,
        ShownSeconds = 2;
    private static readonly Vector2 Height = new(0, 10);

    public SceneObject fireBallPb;

    /// <summary>The impact of the stone, with the collider that hurts.</summary>
    public SceneObject fireBoom;

    public SceneObject fireRing;
    public SceneObject[] pointArr = [];

    /// <summary>Whether all objects below this one in the scene's tree are the points.</summary>
    public bool isUseChildPoint = true;

    public float rndStart = 3;

    public float rndEnd = 5;

    public float[] curSecondArr = [];

    public bool[] isRingingArr = [];
    public bool isStart;

    public void startFire()
    {
        SwitchZone(isOn: false);
        for (int i = 0; i < pointArr.Length; i++)
            Rest(i);
        isStart = true;
    }

    public void endFire() => reset();

    public void reset()
    {
        SwitchZone(isOn: true);
        // The points are gathered first, because both arrays take their length from pointArr.
        if (isUseChildPoint)
            pointArr = AllParts();
        (curSecondArr, isRingingArr) = (new float[pointArr.Length], new bool[pointArr.Length]);
        isStart = false;
    }

    protected override void Awake() => reset();

    protected override void PlayerEnters()
    {
        if (!isStart)
            startFire();
    }

    protected override void Update()
    {
        if (!isStart)
            return;
        for (int i = 0; i < pointArr.Length; i++)
        {
            curSecondArr[i] -= Elapsed;
            if (curSecondArr[i] <= WarningSeconds && !isRingingArr[i])
                Warn(i);
            if (curSecondArr[i] <= 0)
                Drop(i);
        }
    }

    private void Rest(int point) =>
        (curSecondArr[point], isRingingArr[point]) = (Util.rndFloat(rndStart, rndEnd), false);

    private void Warn(int point)
    {
        // Keeps Update from showing a ring in each frame of the last second. If Rest drew 4 s, the
        // ring comes at 3 s and the stone sets out at 4 s; at 5 s it strikes, just as the ring's 2
        // s run out.
        isRingingArr[point] = true;
        ShowAt(point, fireRing);
    }

    private void Drop(int point)
    {
        // Holds the countdown far above zero while the stone is in the air, or Update would drop
        // another in the next frame. Rest, called from Strike, ends the wait.
        curSecondArr[point] = Waiting;
        if (UltimatePool.spawn(fireBallPb) is not { } stone)
            return;
        var ground = pointArr[point].Position;
        stone.Get<Drawable>().Layer = GameWorld.SkyLayer;
        stone.Position = ground + Height;
        World.Tweens.Move(stone, ground, FallSeconds).Ease(Ease.InSine);
        After(WhistleSeconds, () => Audio_Util.Play("fire_ball_bone", stone));
        After(FallSeconds, () => Strike(point, stone));
    }

    private void Strike(int point, SceneObject stone)
    {
        UltimatePool.despawn(stone);
        if (ShowAt(point, fireBoom)?.Get<Collider>() is not { } harm)
            return;
        if (Util.IsFeltAt(Position))
            Util.shakeCamera(ShakeKind.Hurt, jolts: 3);
        // The impact stays visible for 2 s but hurts only during the first 0.5 s.
        harm.Enabled = true;
        After(HarmSeconds, () => harm.Enabled = false);
        Rest(point);
    }

    private SceneObject? ShowAt(int point, SceneObject template)
    {
        var shown = UltimatePool.spawn(template, Object.Parent!);
        shown?.Position = pointArr[point].Position;
        After(ShownSeconds, () => UltimatePool.despawn(shown, leavesParent: true));
        return shown;
    }
}
