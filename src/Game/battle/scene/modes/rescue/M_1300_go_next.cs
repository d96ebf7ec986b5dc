namespace EmberWilds;

/// <summary>
/// The latch of a gate on the rescue map.
/// The gate, its parent, opens for good when fewer than three monsters are left on the whole map, and no elite or boss.
/// </summary>
public class M_1300_go_next : WayOn
{
    private const int TooManyMonsters = 3;

    protected override void TryToPass()
    {
        if (Registry.IsPlayerDead)
            return;
        if (Util.IsAreaCleared(tooManyMonsters: TooManyMonsters))
            Object.Parent!.Active = false;
        else
            Announce.Toast("消灭掉附近敌人后可营救幸存者");
    }
}
