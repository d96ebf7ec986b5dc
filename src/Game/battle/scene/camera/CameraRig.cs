namespace EmberWilds;

/// <summary>How closely the camera follows the player.</summary>
public static class CameraRig
{
    /// <summary>By how many seconds the camera usually lags behind the player.</summary>
    public const float CalmLagSeconds = 0.125f;

    /// <summary>
    /// By how many seconds the camera lags behind the player after he has gone on from a save point.
    /// </summary>
    public const float CloseLagSeconds = 0.06f;

    /// <summary>Half of the height that the camera shows, unless the player drives or a skill brings it nearer.</summary>
    public const float HalfHeightOnFoot = Consts.CameraSize_mobile;

    /// <summary>The room that the camera leaves above the player, in world units.</summary>
    public const float Headroom = 1.35f;

    /// <summary>Sets by how many seconds the camera lags behind the player; 0 = not at all.</summary>
    public static void Follow(float lagSeconds) => Registry.mainCamera!.LagSeconds = new(lagSeconds);

    /// <summary>Puts the camera on the player at once.</summary>
    public static void JumpToPlayer(float lagAfterwards = CalmLagSeconds)
    {
        Follow(lagSeconds: 0);
        Timeline.Plan(seconds: 1, () => Follow(lagAfterwards));
    }

    public static void EndCloseLook(float seconds)
    {
        if (!Registry.IsDriving)
            Zoom(HalfHeightOnFoot, seconds);
    }

    public static void Zoom(float halfHeight, float seconds)
    {
        var camera = Registry.mainCamera!;
        var tweens = World.Current.Tweens;
        tweens.Kill(camera.Mount!);
        tweens.Value(camera.Mount!, camera.HalfHeight, halfHeight, seconds, size => camera.HalfHeight = size);
    }
}
