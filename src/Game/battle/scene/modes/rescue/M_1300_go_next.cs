namespace EmberWilds;

/// <summary>The latch of a gate on the rescue map. The gate opens for good when few monsters are left.</summary>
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
