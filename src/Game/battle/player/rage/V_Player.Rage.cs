/*
 * Changes the player's rage and shows when it reaches either end. Hits come in through v_getPower,
 * which works out the gain, while checkPowerChange takes points away as time passes. Both go
 * through getPower, which writes to the player's record and plays the sound of empty rage or the
 * burst of full rage.
 */
namespace EmberWilds;

// Rage grows with hits, bursts when it is full, and runs out again
public partial class V_Player
{
    private const float SecondsForRagePoint = 1,
        BurstEffectSeconds = 3.5f,
        BurstToastSeconds = 6;
    private const int BurstToasts = 2;

    public SceneObject power_boom_effect;

    /// <summary>Real seconds until the next point of rage runs out.</summary>
    public float checkPowerChangeTip = SecondsForRagePoint;

    public void GainRage(float change) => getPower(change);

    public void getPower(float change)
    {
        // ChangeRage reports which end this change reached; any other result passes without sound
        // or picture.
        var reached = Registry.Player.ChangeRage(change);
        if (reached == PoewrType.zero)
            Sound("power_down");
        else if (reached == PoewrType.hundred)
            ShowBurst();
    }

    /// <param name="target">What was hit: <see cref="RageGain.Monster"/> or <see cref="RageGain.Destructible"/>.</param>
    public void ChangeRageForHit(string target, int damageType) => v_getPower(target, damageType);

    public void v_getPower(string target, int damageType)
    {
        var record = Registry.Player;
        // While the player rages, a hit costs rage instead of bringing it.
        float gain = RageGain.OfHit(target, record.IsRaging, IsInLimitOrArchery);
        if (!Registry.IsInSurvival)
        {
            var talents = record.Talents;
            bool isCritical = damageType == HitKind.Critical;
            // Talents raise only gains, the critical rate on top of the other: a critical hit
            // worth 4 with both rates at 0.5 gives 6, then 9. In survival mode they don't count.
            gain = RageGain.WithTalents(
                gain,
                isCritical,
                talents.getPowerSpeedRate,
                talents.crticalGetOtherPowerRate
            );
        }
        if (gain != 0)
            GainRage(gain);
    }

    public void checkPowerChange()
    {
        // At a time scale of 0 the countdown isn't even called, so a pause uses up none of the
        // second.
        if (Clock.Scale == 0 || !CountDown(ref checkPowerChangeTip, SecondsForRagePoint))
            return;
        var record = Registry.Player;
        // Raging costs a point even in a fight; otherwise rage drains only outside fights and
        // stops at 0.
        if (record.IsRaging || (!isFighting && record.Rage > 0))
            GainRage(change: -1);
    }

    private void ShowBurst()
    {
        ShowFor(power_boom_effect, BurstEffectSeconds);
        Sound("power_up_2");
        Sound("power_up");
        bool isInTutorial = Guide.Leads(Registry.InControl);
        // The tutorial is tested first, so a burst there doesn't ask for one of the two toasts.
        if (!isInTutorial && Util.HappensAtMost("power_up_alert", BurstToasts, countsAsUse: true))
            Announce.Toast("怒气爆发！能力大幅提升！", BurstToastSeconds);
    }
}
