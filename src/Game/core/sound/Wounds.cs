namespace EmberWilds;

/// <summary>The sounds of the hero's own wounds: how hard a blow was, and his heart while little health is left.</summary>
public sealed class Wounds
{
    private const float Bad = 0.15f,
        Worst = 0.3f,
        LittleHealth = 0.2f;
    private const float Softest = 0.45f,
        Loudest = 1.2f;

    private const float SecondsToCalm = 12,
        RacingGap = 0.75f,
        CalmGap = 1.9f,
        RacingVolume = 0.9f,
        CalmVolume = 0.4f;

    private float _calmAt,
        _beatsAt;

    /// <param name="share">The blow's damage as a share of the hero's full health.</param>
    public static (string Sound, float Volume) SoundOf(float share) =>
        (
            share < Bad ? "player_hurt" : "player_hurt_badly",
            float.Lerp(Softest, Loudest, Math.Clamp(share / Worst, 0, 1))
        );

    public void Cry(SceneObject hero, float share, float now)
    {
        var (sound, volume) = SoundOf(share);
        Audio_Util.Play(sound, hero, volume);
        _calmAt = now + SecondsToCalm;
    }

    /// <summary>Call this in every frame in which the hero is in danger.</summary>
    public void Beat(float healthShare, float now)
    {
        if (healthShare >= LittleHealth || now < _beatsAt)
            return;
        float calm = 1 - Math.Clamp((_calmAt - now) / SecondsToCalm, 0, 1);
        _beatsAt = now + float.Lerp(RacingGap, CalmGap, calm);
        Audio_Util.Play("heart_beat", float.Lerp(RacingVolume, CalmVolume, calm));
    }
}
