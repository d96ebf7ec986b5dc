namespace EmberWilds.KorruEngine;

/// <summary>A power-up whose effect ends after a while, or with the level.</summary>
public abstract class TemporaryPowerup : Powerup
{
    /// <summary>Seconds of the effect; 0 = until the actor dies or the level ends.</summary>
    public float durationBeforeRemoval = 5;

    public override void OnCollisionProcessed()
    {
        if (durationBeforeRemoval > 0)
            PhysicsManager.Instance.Routines.Run(this, Last());
    }

    private IEnumerator<float> Last()
    {
        yield return durationBeforeRemoval;
        RemoveFromAllAffected();
    }

    protected override void DestroyAfterPickup() { }

    protected override void OnDestroy()
    {
        foreach (var actor in affectedObjects.Where(static actor => actor.Exists).ToArray())
            RemoveEffect(actor);
    }
}
