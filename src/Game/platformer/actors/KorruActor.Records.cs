namespace EmberWilds.KorruEngine;

public partial class KorruActor
{
    /// <param name="amount">The health that the actor has lost; 0 behind a shield.</param>
    /// <param name="unadjustedAmount">The damage of the blow, even if a shield takes it.</param>
    public delegate void OnDamageTakenDelegate(int amount, int unadjustedAmount, int currentHP, int totalHP);

    public delegate void OnWeaponEnergyRestoredDelegate(int amount, string energyTag, bool onlyActiveWeapons);

    public delegate void OnActorRevivedDelegate();

    public enum DestroyOnDeath
    {
        AfterDeathAnimation,
        AfterDuration,
        Never,
    }

    public enum DisableControlsType
    {
        Movement,
        Dialogue,
        Both,
    }

    public sealed class SlopeRotation
    {
        public bool rotateSpriteOnSlopes;
    }

    public sealed class DisableControls
    {
        public bool disableForMovement,
            disableForDialogue;
    }

    public sealed class WaterProperties
    {
        public bool willChangeControllerInWater;

        public KorruController? landController,
            waterController;
        public bool isInWater;
        public int waterBodiesTouched;
    }

    public sealed class Invincibility
    {
        public bool isAlwaysInvincible,
            willBlinkDuringDamagedInvincibility;

        public float damagedInvincibilityDuration = 0.15f;
        public bool preventKnockbackIfShielded,
            isDamagedInvincibilityActive,
            isPowerupInvincibilityActive,
            isShieldInvincibilityActive,
            isAttackInvincibilityActive,
            isDebugInvincibilityActive;
    }

    public sealed class DamagedProperties
    {
        public bool willFlash = true,
            willShakeScreen, // no effect: nothing shakes the adventure's screen
            willShowDamagedNumber,
            willUseHitSparks = true;
        public List<Drawable> spritesToFlash = [];
        public DamagedControllers damagedControllers = new();
    }

    /// <summary>The controllers between which an actor changes when his health gets low, or is high enough again.</summary>
    public sealed class DamagedControllers
    {
        public KorruController? regularController,
            damagedController;

        /// <summary>With this much health or less, the actor moves by <see cref="damagedController"/>.</summary>
        public int hpThreshold = 1;
    }

    public sealed class DeathProperties
    {
        public bool willShakeScreen = true; // no effect: nothing shakes the adventure's screen
        public KorruParticle? deathParticle;
        public DestroyOnDeath destroyOnDeath;

        /// <summary>Seconds from the actor's death until he disappears, unless he stays until the animation of his death is over.</summary>
        public float durationBeforeClear;
        public bool willNotifyGameManager = true;

        public bool willFreezePhysics = true;
        public bool willHideEnergyBars;

        public KorruAIRoutine? deathAIRoutine;
    }
}
