namespace EmberWilds.KorruEngine;

/// <summary>Something that carries, drags or otherwise moves everybody who stands on it.</summary>
public abstract class PhysicsMover : Stepped
{
    /// <summary>For how many time steps (0.02 s) the mover still moves a body whose feet have left it.</summary>
    public int framesBeforeRemoval;

    public virtual void NotifyOfObjectOnTop(KorruPhysics body) { }

    public virtual void MovePhysics(KorruPhysics body) { }

    /// <summary>Called when the body has left the mover, or when the mover is destroyed.</summary>
    public virtual void OnRemove(KorruPhysics body) { }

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
