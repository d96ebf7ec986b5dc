namespace EmberWilds;

/// <summary>How closely the camera follows the player.</summary>
public static class CameraRig
{
    /// <summary>How long after the player the camera arrives where he is, as a rule.</summary>
    public const float CalmLagSeconds = 0.125f;

    /// <summary>How long after him it arrives when he enters an area.</summary>
    public const float CloseLagSeconds = 0.06f;

    /// <summary>Half of the height that the camera shows, unless he drives or a skill brings it nearer.</summary>
    public const float HalfHeightOnFoot = Consts.CameraSize_mobile;

    /// <summary>The hero's height and that of the bars at the top, which must not hide him.</summary>
    public const float Headroom = 1.35f;

    /// <summary>From now on the camera arrives so long after the player; 0 = with him.</summary>
    public static void Follow(float lagSeconds) => Registry.mainCamera!.LagSeconds = new(lagSeconds);

    /// <summary>Jumps with the player to wherever he is put now, and follows smoothly again a second later.</summary>
    public static void JumpToPlayer(float lagAfterwards = CalmLagSeconds)
    {
        Follow(lagSeconds: 0);
        Timeline.Plan(seconds: 1, () => Follow(lagAfterwards));
    }

    /// <summary>Ends a skill's close look, unless he sits in a car by now: that sees farther.</summary>
    public static void EndCloseLook(float seconds)
    {
        if (!Registry.IsDriving)
            Zoom(HalfHeightOnFoot, seconds);
    }

    /// <summary>Lets the camera show a piece of the world of this half height.</summary>
    public static void Zoom(float halfHeight, float seconds)
    {
        var camera = Registry.mainCamera!;
        var tweens = World.Current.Tweens;
        tweens.Kill(camera.Mount!);
        tweens.Value(camera.Mount!, camera.HalfHeight, halfHeight, seconds, size => camera.HalfHeight = size);
    }
}
