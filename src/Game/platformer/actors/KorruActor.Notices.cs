namespace EmberWilds.KorruEngine;

// What others tell an actor; each kind of actor answers where it cares
public partial class KorruActor
{
    public virtual void OnAttackStarted(Attack attack) { }

    public virtual void OnAttackComplete(Attack attack) => slots.controller?.OnAttackComplete(attack);

    public virtual void OnStateChanged(KorruState state) { }

    public virtual void OnStateEntered(KorruState state) { }

    public virtual void OnStateExited(KorruState? state) { }

    public virtual void OnDamagedOtherActor(KorruActor other, int amount) { }

    /// <summary>He jumps, for so manieth time since he last stood.</summary>
    public virtual void NotifyOfControllerJumping(int jumpNumber) { }

    /// <summary>He has jumped, and no longer rises.</summary>
    public virtual void NotifyOfControllerJumpCresting() { }

    /// <summary>Somebody has jumped on his head.</summary>
    public virtual void OnBouncedOn(Collider by) { }

    public virtual void OnControllerChanged(KorruController now, KorruController before) { }

    public virtual void OnAIRoutineChanged(KorruAIRoutine now, KorruAIRoutine? before) { }

    public virtual void OnEnterWater() { }

    public virtual void OnExitWater() { }

    public virtual void OnHit(int amount, Collider by) { }
}
