/*
 * Sets the rhythm of the gun and its trigger sounds. WaitForNextShot moves NextAttackAt, which
 * swings and reloads set as well.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <summary>If a shot comes no more than this many seconds late, the next one makes up for the delay.</summary>
    private const float LongestDelay = 0.07f;

    private const float DryClickSeconds = 0.4f;

    private float _nextDryClick;
    /// <summary>
    /// Reads GunInHand only when it runs, so one kept action serves every gun.
    /// </summary>
    private Action? _lateTrigger;

    private void PullTrigger()
    {
        var gun = GunInHand;
        if (gun.TriggerDelay > 0)
            After(gun.TriggerDelay, _lateTrigger ??= () => Sound(GunInHand.Trigger));
        else
            Sound(gun.Trigger);
    }

    private void WaitForNextShot()
    {
        var record = Registry.Player;
        bool firesFurtherVolleys =
            FiresVolleys && WeaponFamily.IsCrossbow(FamilyInHand) && record.RunBuffs.FurtherVolleys >= 1;
        float wait = Registry.Player.Weapons.InHand!.SecondsBetweenAttacks;
        float interval = GunInHand.Interval(
            wait,
            record.IsRaging,
            firesFurtherVolleys,
            record.curAtkSpeedRateAdd
        );
        // A shot due at 10.00 but fired at 10.05 counts the interval from 10.00, which keeps the
        // rate steady; fired at 10.20, it counts from 10.20, so a pause saves up no shots.
        float dueAt = Clock.Now - NextAttackAt <= LongestDelay ? NextAttackAt : Clock.Now;
        NextAttackAt = dueAt + Math.Max(interval, Gun.ShortestInterval);
    }

    private void ClickDry()
    {
        if (Clock.Now < _nextDryClick)
            return;
        _nextDryClick = Clock.Now + DryClickSeconds;
        Audio_Util.Play("nullBullet");
    }
}
