namespace EmberWilds.KorruEngine;

/// <summary>Every level begins alike, whatever the last one did to gravity, the view or duzu.</summary>
public sealed class LevelRules : Component
{
    protected override void OnEnable() => KorruSceneManager.Instance.OnPlayerPositioned += Apply;

    protected override void OnDisable()
    {
        if (KorruSceneManager.IfThere is { } scenes)
            scenes.OnPlayerPositioned -= Apply;
    }

    private void Apply()
    {
        PhysicsManager.Instance.SetGravityScale(1);
        if (KorruCameraBase.Main is KorruCamera camera)
            camera.scrolling.willScrollHorizontally = camera.scrolling.willScrollVertically = true;
        foreach (var player in GameManager.Instance.players)
            player.waterProperties.waterBodiesTouched = 0;
    }
}
