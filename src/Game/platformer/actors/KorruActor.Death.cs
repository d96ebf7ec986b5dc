/*
 * Takes an actor through death and back to life. Damage and KillImmediately call
 * SetDeathParameters, which stops what he is doing, tells the listeners and, unless he is to stay,
 * starts routines that remove him and switch off his collider. Revive clears the flags, wakes the
 * controller, the AI routine and the body, and opens the collider again. OnDeath and OnRevive are
 * the hooks for subclasses; their base versions act for the player alone.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>How an actor dies, and how he comes back to life.</summary>
public partial class KorruActor
{
    private void SetDeathParameters()
    {
        if (isDead)
            return;
        // Noted before StopAll, which ends the flash together with the actor's other routines.
        // Flash then starts it again from full strength, so the fatal blow still shows.
        bool isFlashing = _flashing is { IsOver: false };
        PhysicsManager.Instance.Routines.StopAll(this);
        // A blink that is stopped midway can leave the sprites hidden; this shows them again.
        StopBlink();
        if (isFlashing)
            Flash();
        CancelAttack();
        slots.controller?.SetToDead(); // must come before isDead is set below: a dead actor can't enter another state
        slots.aiRoutine?.Disable();
        if (deathProperties.willFreezePhysics && slots.physicsObject is { } body)
        {
            body.isEnabled = false;
            body.StopAllMovement();
        }
        if (deathProperties.willShakeScreen)
            LevelFeedback.AskForShakeInVain();
        if (deathProperties.willHideEnergyBars)
            HideEnergyBars();
        deathProperties.deathParticle?.Play();
        if (deathProperties.deathAIRoutine is { } last)
            SetAIRoutine(last);
        // Reports the whole pool as the damage, whatever the last blow took: with max 10,
        // listeners get 10, 10, 0, 10. An actor without a pool reports 1. After a fatal blow this
        // comes on top of the event that Damage has already raised.
        int all = hp?.max ?? 1;
        OnDamageTaken?.Invoke(amount: all, unadjustedAmount: all, currentHP: 0, totalHP: all);
        CancelActivePowerups();
        OnDeath();
        if (deathProperties.destroyOnDeath != DestroyOnDeath.Never)
        {
            // Both routines must start after StopAll above, or it would end them too.
            Run(ClearLater());
            Run(DisableColliderLater());
        }
        invincibility.isShieldInvincibilityActive = timeStop.isTimeStopped = false;
        isDead = true;
    }

    public virtual void OnDeath()
    {
        if (Object.Tag == Tag_Name.Player && deathProperties.willNotifyGameManager)
            GameManager.Instance.OnPlayerDeath();
    }

    private IEnumerator<float> ClearLater()
    {
        yield return StepRoutines.EndOfStep;
        string animation = slots.controller?.animations.deathAnimation ?? "";
        // Waits for the length of the death animation only if that is chosen and a clip is named.
        // With an empty clip name and durationBeforeClear 1.5, he disappears after 1.5 seconds
        // even under AfterDeathAnimation.
        yield return deathProperties.destroyOnDeath == DestroyOnDeath.AfterDeathAnimation
        && animation.Length > 0
            ? slots.anim?.SecondsOf(animation) ?? 0
            : deathProperties.durationBeforeClear;
        Clear();
    }

    private IEnumerator<float> DisableColliderLater()
    {
        yield return StepRoutines.EndOfStep;
        SwitchBox(on: false);
    }

    private void SwitchBox(bool on) => Object.Find<Collider>()?.Enabled = on;

    public void Revive()
    {
        // isDead has to be cleared before SetToAlive, because a dead actor can't enter another
        // state.
        isDead = invincibility.isShieldInvincibilityActive = timeStop.isTimeStopped = false;
        ForceDamagedStateEnd(); // otherwise an actor who disappeared right after a blow could never be hurt again
        slots.physicsObject?.ClearForces();
        if (slots.controller is { } controller)
        {
            controller.SetToAlive();
            hp?.SetToMax();
            mp?.RefillOnRevive();
            OnActorRevived?.Invoke();
            // The controller can have a collision box of its own, apart from the one that
            // SwitchBox opens below.
            if (controller.Object.Find<Collider>() is { } own)
                own.Enabled = true;
        }
        if (deathProperties.willHideEnergyBars)
            ShowEnergyBars();
        slots.aiRoutine?.Enable();
        SwitchBox(on: true);
        if (slots.physicsObject is { } body)
        {
            body.isEnabled = true;
            body.StopAllMovement();
        }
        if (slots.anim is { } anim)
            anim.Paused = false;
        OnRevive();
    }

    public virtual void OnRevive()
    {
        if (Object.Tag != Tag_Name.Player)
            return;
        if (slots.spriteHolder is { } holder)
            holder.Active = true;
        slots.physicsObject?.AnchorToFloor();
    }
}
