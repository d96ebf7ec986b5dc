namespace EmberWilds.KorruEngine;

public partial class KorruActor
{
    public virtual void OnAttackStarted(Attack attack) { }

    public virtual void OnAttackComplete(Attack attack) => slots.controller?.OnAttackComplete(attack);

    public virtual void OnStateChanged(KorruState state) { }

    public virtual void OnStateEntered(KorruState state) { }

    public virtual void OnStateExited(KorruState? state) { }

    public virtual void OnDamagedOtherActor(KorruActor other, int amount) { }

    /// <summary><paramref name="jumpNumber"/> counts the actor's jumps since he last stood on the ground.</summary>
    public virtual void NotifyOfControllerJumping(int jumpNumber) { }

    /// <summary>Called when the actor has jumped and no longer rises.</summary>
    public virtual void NotifyOfControllerJumpCresting() { }

    public virtual void OnBouncedOn(Collider by) { }

    public virtual void OnControllerChanged(KorruController now, KorruController before) { }

    public virtual void OnAIRoutineChanged(KorruAIRoutine now, KorruAIRoutine? before) { }

    public virtual void OnEnterWater() { }

    public virtual void OnExitWater() { }

    public virtual void OnHit(int amount, Collider by) { }
}
