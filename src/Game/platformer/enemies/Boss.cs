namespace EmberWilds.KorruEngine;

/// <summary>An enemy of many blows: the level's display shows what he has left, from the moment he is seen.</summary>
public sealed class Boss : Component
{
    /// <summary>While a level is loaded, the view is still where the last run ended, which may have been with him.</summary>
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
