namespace EmberWilds.KorruEngine;

/// <summary>An enemy who takes many blows. The level's display shows the health that he has left, from the moment he is seen.</summary>
public sealed class Boss : Component
{
    /// <summary>
    /// Shows the boss's health as soon as he is seen. While a level loads, nothing is shown: the view is still where
    /// the last run ended, and the boss may be there.
    /// </summary>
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
