namespace EmberWilds;

/// <summary>Laser gates, which go out for a moment so that the player can pass.</summary>
public class Map_15_ray_1 : SweepingGroup
{
    private static readonly int[][] RowOfFourPattern = Abreast(rows: 1, length: 4);

    /// <summary>Seconds from one step of the gates' pattern to the next.</summary>
    public float closeSkip;
    public SceneObject[] rayArr = [];

    public override void reset()
    {
        base.reset();
        Array.ForEach(rayArr, ray => ray.Active = true);
    }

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

    /// <summary>Where loot lands when it falls at <paramref name="place"/>.</summary>
    public Vector2 WayOutOf(Vector2 place)
    {
        const float reach = 0.4f,
            halfWidth = 1;
        if (rayArr.Length < 2 || !Array.Exists(rayArr, ray => ray.Active))
            return place;
        var first = rayArr[0].Position;
        var stretch = rayArr[^1].Position - first;
        var onwards = Vector2.Normalize(stretch);
        var there = place - first;
        float along = Vector2.Dot(there, onwards);
        bool isAmongThem =
            along > -reach
            && along < stretch.Length() + reach
            && Vector2.Distance(there, along * onwards) < halfWidth;
        return isAmongThem ? place - (along + reach) * onwards : place;
    }

    protected override int[][] PickPattern() => attackType == RowOfFive ? RowOfFivePattern : RowOfFourPattern;

    protected override void Act(int index) => closeOne(index);

    protected override float MoveOn()
    {
        bool isAtAnEnd = curActionIdx == 0 || curActionIdx == LastStep;
        Sweep();
        return isAtAnEnd ? 2 * closeSkip : closeSkip;
    }
}

/// <summary>Switches the laser gates off when the player reaches the far end of their stretch.</summary>
public class Map_15_Ray_Stop : PlayerZone
{
    public Map_15_ray_1 map_15_ray_1_js;

    protected override void PlayerEnters() => map_15_ray_1_js.stop();
}
