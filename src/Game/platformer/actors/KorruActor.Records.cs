namespace EmberWilds.KorruEngine;

public partial class KorruActor
{
    /// <param name="amount">0 behind a shield.</param>
    /// <param name="unadjustedAmount">What the blow takes from whoever has no shield, and from the shield itself.</param>
    public delegate void OnDamageTakenDelegate(int amount, int unadjustedAmount, int currentHP, int totalHP);

    public delegate void OnWeaponEnergyRestoredDelegate(int amount, string energyTag, bool onlyActiveWeapons);

    public delegate void OnActorRevivedDelegate();

    public enum DestroyOnDeath
    {
        AfterDeathAnimation,
        AfterDuration,
        Never,
    }

    /// <summary>Why the controls are taken away. Any reason takes all of them; they come back when none is left.</summary>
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

        /// <summary>How he moves on land, and how in water.</summary>
        public KorruController? landController,
            waterController;
        public bool isInWater;
        public int waterBodiesTouched;
    }

    public sealed class Invincibility
    {
        public bool isAlwaysInvincible,
            willBlinkDuringDamagedInvincibility;

        /// <summary>Seconds after a blow in which no other hurts him.</summary>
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
            willShakeScreen, // changes nothing: the adventure's screen stays still
            willShowDamagedNumber,
            willUseHitSparks = true;
        public List<Drawable> spritesToFlash = [];
        public DamagedControllers damagedControllers = new();
    }

    /// <summary>Whoever is hurt badly enough moves in another way.</summary>
    public sealed class DamagedControllers
    {
        public KorruController? regularController,
            damagedController;

        /// <summary>With no more health than this he moves as <see cref="damagedController"/> does.</summary>
        public int hpThreshold = 1;
    }

    public sealed class DeathProperties
    {
        public bool willShakeScreen = true; // changes nothing, as above
        public KorruParticle? deathParticle;
        public DestroyOnDeath destroyOnDeath;

        /// <summary>Seconds from his death until he is taken away, unless a clip says how long.</summary>
        public float durationBeforeClear;
        public bool willNotifyGameManager = true;

        /// <summary>Dead, he stays where he is, even in the air.</summary>
        public bool willFreezePhysics = true;
        public bool willHideEnergyBars;

        /// <summary>The mind that takes over once he is dead.</summary>
        public KorruAIRoutine? deathAIRoutine;
    }
}
