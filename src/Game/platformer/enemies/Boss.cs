namespace EmberWilds.KorruEngine;

/// <summary>An enemy of many blows: the level's display shows what he has left, from the moment he is seen.</summary>
public sealed class Boss : Component
{
    protected override void Update()
    {
        if (!CameraHelper.Instance.CameraContainsPoint(Position, buffer: 0))
            return;
        UIManager.Instance.bossBar?.Meet(Object.Get<Energy>());
        Enabled = false;
    }
}
