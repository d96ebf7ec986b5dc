namespace EmberWilds.KorruEngine;

/// <summary>An enemy who takes many blows, and whose health the level's display shows.</summary>
public sealed class Boss : Component
{
    /// <summary>Shows the boss's energy bar once the player sees him.</summary>
    protected override void Update()
    {
        bool isSeen =
            !KorruSceneManager.Instance.isLoadingNewScene
            && CameraHelper.Instance.CameraContainsPoint(Position, margin: 0);
        if (!isSeen)
            return;
        UIManager.Instance.bossBar?.Meet(Object.Get<Energy>());
        Enabled = false;
    }
}
