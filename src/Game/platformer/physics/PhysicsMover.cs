namespace EmberWilds.KorruEngine;

/// <summary>Something that carries, drags or otherwise moves whoever stands on it.</summary>
public abstract class PhysicsMover : Stepped
{
    /// <summary>Steps for which a body stays its passenger after its feet last found it.</summary>
    public int framesBeforeRemoval;

    /// <summary>Somebody has stepped on it.</summary>
    public virtual void NotifyOfObjectOnTop(KorruPhysics body) { }

    /// <summary>Called in each step for everybody who stands on it.</summary>
    public virtual void MovePhysics(KorruPhysics body) { }

    /// <summary>The body has left; this may be the last call to a mover that is already destroyed.</summary>
    public virtual void OnRemove(KorruPhysics body) { }

    /// <summary>Takes a passenger as far as the platform itself has come in this step. Who is in the air stays behind.</summary>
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
