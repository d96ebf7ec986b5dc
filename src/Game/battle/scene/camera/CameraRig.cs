namespace EmberWilds;

/// <summary>How closely the camera follows the player.</summary>
public static class CameraRig
{
    public const float Calm = 0.125f,
        Close = 0.06f;

    /// <summary>Half of the height that the camera shows, unless he drives or a skill brings it nearer.</summary>
    public const float OnFoot = Consts.CameraSize_mobile;

    /// <summary>The hero's height and that of the bars at the top, which must not hide him.</summary>
    public const float Headroom = 1.35f;

    public static void Follow(float smoothness) => Registry.mainCamera!.LagSeconds = new(smoothness);

    /// <summary>Jumps with the player to wherever he is put now, and follows smoothly again a second later.</summary>
    public static void Snap(float then = Calm)
    {
        Follow(smoothness: 0);
        Timeline.Plan(seconds: 1, () => Follow(then));
    }

    /// <summary>Ends a skill's close look, unless he sits in a car by now: that sees farther.</summary>
    public static void EndCloseLook(float seconds)
    {
        if (!Registry.isDrive)
            Zoom(OnFoot, seconds);
    }

    public static void Zoom(float halfHeight, float seconds)
    {
        var camera = Registry.mainCamera!;
        var tweens = World.Current.Tweens;
        tweens.Kill(camera.Mount!);
        tweens.Value(camera.Mount!, camera.HalfHeight, halfHeight, seconds, size => camera.HalfHeight = size);
    }
}
