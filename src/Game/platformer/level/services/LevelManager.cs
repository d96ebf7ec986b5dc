/*
 * Hands a level's settings to the shared managers at its start: it shows the score display,
 * permits or forbids pausing, and requests the looping music if a track is named.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A level's own settings.</summary>
public sealed class LevelManager : Component
{
    public bool isPauseEnabledInScene = true;
    public string musicTrack = "";

    protected override void Start() => OnLevelStart();

    public void OnLevelStart()
    {
        if (ScoreManager.Instance.text is { } display)
            display.Object.Active = true;
        PauseManager.Instance.isPauseEnabled = isPauseEnabledInScene;
        if (musicTrack.Length > 0)
            KorruSoundManager.Instance.SetMusic(musicTrack, willLoop: true, volume: 1);
    }
}
