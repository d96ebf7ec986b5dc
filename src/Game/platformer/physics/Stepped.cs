namespace EmberWilds.KorruEngine;

/// <summary>
/// A component of the platformer that takes its turns in the physics clock's step. All read their input first, then all decide,
/// then minds think, then movement is asked for, and last the bodies move: so play is the same at every frame rate.
/// </summary>
public abstract class Stepped : Component
{
    protected override void OnEnable() => PhysicsManager.Instance.Join(this);

    protected override void OnDisable() => PhysicsManager.IfThere?.Leave(this);

    protected internal virtual void ReadInput() { }

    /// <summary>States begin, attacks are started, platforms and timers go on.</summary>
    protected internal virtual void Decide() { }

    /// <summary>AI routines think, and states count their graces and cooldowns, the player's too.</summary>
    protected internal virtual void StepMind() { }

    protected internal virtual void StepMovement() { }
}
