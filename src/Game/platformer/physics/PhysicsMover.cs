namespace EmberWilds.KorruEngine;

/// <summary>Something that carries, drags or otherwise moves everybody who stands on it.</summary>
public abstract class PhysicsMover : Stepped
{
    /// <summary>For how many time steps (0.02 s) a body is still carried after its feet last touched the mover.</summary>
    public int framesBeforeRemoval;

    /// <summary>Called when somebody has stepped on the mover.</summary>
    public virtual void NotifyOfObjectOnTop(KorruPhysics body) { }

    /// <summary>Called in each time step for everybody who stands on the mover.</summary>
    public virtual void MovePhysics(KorruPhysics body) { }

    /// <summary>Called when a body has left. This may be the last call to a mover that is already destroyed.</summary>
    public virtual void OnRemove(KorruPhysics body) { }

    /// <summary>Moves a passenger as far as the platform itself has moved in this time step. A passenger in the air stays behind.</summary>
    protected static void Carry(KorruPhysics? platform, KorruPhysics rider)
    {
        if (platform != null && rider.IsOnSurface())
            rider.ApplyDirectTranslation(platform.GetPositionChangeFromLastFrame());
    }

    protected void PlaySound(string clip)
    {
        if (clip.Length > 0)
            Audio_Util.Play(clip);
    }
}
