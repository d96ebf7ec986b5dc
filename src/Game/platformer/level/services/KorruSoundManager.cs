namespace EmberWilds.KorruEngine;

/// <summary>The music of a level.</summary>
public sealed class KorruSoundManager : Component
{
    private static KorruSoundManager? instance;

    public float volume = 1;

    public static KorruSoundManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    /// <summary>Without a track it falls silent.</summary>
    public void Play(string track, bool willLoop, float volume) => NotBuilt.Yet();

    public void Pause() => NotBuilt.Yet();

    public void SetLoop(bool willLoop) => NotBuilt.Yet();
}
