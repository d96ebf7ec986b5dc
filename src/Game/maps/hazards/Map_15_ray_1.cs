namespace EmberWilds;

/// <summary>Laser gates that go out for a moment, one after the other, and so let the player through.</summary>
public class Map_15_ray_1 : SweepingGroup
{
    private static readonly int[][] groupType7 = Abreast(rows: 1, length: 4);

    /// <summary>Seconds between two steps; twice as many follow the first gate and the last.</summary>
    public float closeSkip;
    public SceneObject[] rayArr = [];

    public override void reset()
    {
        base.reset();
        Array.ForEach(rayArr, ray => ray.Active = true);
    }

    /// <summary>All lasers go out and stay so until the area begins anew.</summary>
    public void stop()
    {
        isEventStart = false;
        Array.ForEach(rayArr, ray => ray.Active = false);
    }

    public void closeOne(int index)
    {
        var ray = rayArr[index];
        ray.Active = false;
        After(stopTime, () => ray.Active |= isEventStart);
    }

    protected override int[][] PickPattern() => attackType == 8 ? groupType8 : groupType7;

    protected override void Act(int index) => closeOne(index);

    protected override float MoveOn()
    {
        bool isAtAnEnd = curActionIdx == 0 || curActionIdx == LastStep;
        Sweep();
        return isAtAnEnd ? 2 * closeSkip : closeSkip;
    }
}

/// <summary>The far end of a stretch of laser gates: they are switched off behind the player.</summary>
public class Map_15_Ray_Stop : PlayerZone
{
    public Map_15_ray_1 map_15_ray_1_js;

    protected override void PlayerEnters() => map_15_ray_1_js.stop();
}
