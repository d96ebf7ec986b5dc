namespace EmberWilds;

/// <summary>
/// Three lanes in a secret realm. Once the player has stepped on a lane, cars drive down two lanes at a time.
/// </summary>
public class Map_MiJing_car_event : PlayerZone
{
    private const int Lanes = 3;
    private const float WaveSeconds = 5,
        DriveSeconds = 12,
        GoneSeconds = 11;

    public SceneObject carPb;

    public SceneObject[] startPointArr = [],
        endPointArr = [];

    /// <summary>The lane that is free in the next wave.</summary>
    public int cur_idx;

    /// <summary>By how many lanes the free lane moves from one wave to the next: 1 or -1.</summary>
    public int cur_op_val = 1;
    public bool isEventStart;

    private Beat _waveBeat = new(WaveSeconds);

    public void resetEvent() => isEventStart = false;

    /// <summary>Sends the next cars when they are due.</summary>
    protected override void Update()
    {
        if (!isEventStart || Registry.IsPlayerDead || Clock.Scale == 0 || !_waveBeat.Tick(Clock))
            return;
        int free = cur_idx;
        if (free + cur_op_val is < 0 or >= Lanes)
            cur_op_val = -cur_op_val;
        cur_idx += cur_op_val;
        for (int lane = 0; lane < Lanes; lane++)
            if (lane != free)
                SendCar(startPointArr[lane].Position, endPointArr[lane].Position);
    }

    protected override void PlayerEnters() => isEventStart = true;

    private void SendCar(Vector2 from, Vector2 to)
    {
        if (UltimatePool.spawn(carPb, Object.Parent!) is not { } car)
            return;
        car.Position = from;
        var figure = car.Get<Figure>();
        figure.FlipX = to.X > from.X;
        figure.Play("move");
        World.Tweens.Move(car, to, DriveSeconds).Ease(Ease.Linear);
        After(GoneSeconds, () => UltimatePool.despawn(car));
    }
}
