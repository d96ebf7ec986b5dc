using static EmberWilds.KorruEngine.KorruObject;

namespace EmberWilds.KorruEngine;

/// <summary>Water to swim in.</summary>
public sealed class Water : Component
{
    /// <summary>How far beyond the edge of the screen a splash is still heard, in units.</summary>
    private const float Earshot = 1.5f;

    /// <summary>How far an actor must stand out of the water for a splash.</summary>
    private const float Draught = 0.3f;

    public string splashSound = "";
    public KorruPool? enterSplashPool,
        exitSplashPool;

    /// <summary>The actors who swim here.</summary>
    private readonly HashSet<Collider> _inside = [];

    private Collider Box => Object.Get<Collider>();

    protected override void OnTriggerEnter(Collider mine, Collider other) =>
        ProcessCollision(other, CollisionType.Enter);

    protected override void OnTriggerExit(Collider mine, Collider other) =>
        ProcessCollision(other, CollisionType.Exit);

    public void ProcessCollision(Collider collider, CollisionType type)
    {
        if (collider.Object.Find<KorruActor>() is not { } actor || !NoteCrossing(collider, type))
            return;
        float top = KorruEngine.Box.Of(Box).Top;
        actor.NotifyOfWaterlineContact(type);
        if (KorruEngine.Box.Of(collider).Top < top + Draught)
            return;
        if (type == CollisionType.Enter)
            GenerateEnterSplash(actor.Position.X, top, actor);
        else if (actor.waterProperties.waterBodiesTouched < 1)
            GenerateExitSplash(actor.Position.X, top, actor);
    }

    /// <summary>Returns true if something has just come into the water, or has left it.</summary>
    private bool NoteCrossing(Collider collider, CollisionType type) =>
        type == CollisionType.Enter
            ? _inside.Add(collider)
            : !World.Contacts.AreTouching(Box, collider) && _inside.Remove(collider);

    public void GenerateEnterSplash(float x, float y, KorruActor actor) =>
        Splash(enterSplashPool, new(x, y), actor);

    public void GenerateExitSplash(float x, float y, KorruActor actor) =>
        Splash(exitSplashPool, new(x, y), actor);

    private void Splash(KorruPool? pool, Vector2 place, KorruActor actor)
    {
        if (pool?.Spawn() is { } splash)
        {
            splash.Find<KorruParticle>()?.Play();
            splash.Position = place;
        }
        if (CameraHelper.Instance.CameraContainsPoint(actor.Position, Earshot))
            PlaySplashSound();
    }

    public void PlaySplashSound()
    {
        if (splashSound.Length > 0)
            Audio_Util.Play(splashSound);
    }
}
