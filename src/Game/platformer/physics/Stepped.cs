namespace EmberWilds.KorruEngine;

/// <summary>
/// A component of the platformer that takes its turns at each time step. First all components read their input, then
/// all decide, then the AIs of actors think, then movement is asked for, and last the bodies move.
/// </summary>
public abstract class Stepped : Component
{
    protected override void OnEnable() => PhysicsManager.Instance.Join(this);

    protected override void OnDisable() => PhysicsManager.IfThere?.Leave(this);

    protected internal virtual void ReadInput() { }

    protected internal virtual void Decide() { }

    /// <summary>AIs think here. States, including the player's, count their time steps and cooldowns.</summary>
    protected internal virtual void StepMind() { }

    protected internal virtual void StepMovement() { }
}
