/*
 * Plays the chain of explosions shared by the motorbike and the bomber. Explode leaves its effects
 * active, so Hide has to run before the chain can be shown again.
 */
namespace EmberWilds;

internal static class Crash
{
    public const string Bang = "fire_ball_bone";

    private const float FirstSeconds = 0.01f,
        ChainSeconds = 0.12f;

    public static void Shake() => Util.shakeCamera(ShakeKind.Crash, jolts: 2);

    public static IEnumerator<float> Explode(SceneObject[] effects, bool shakesEachTime)
    {
        // Three effects start after 0.01, 0.13 and 0.25 s.
        yield return FirstSeconds;
        foreach (var effect in effects)
        {
            effect.Active = true;
            Audio_Util.Play(Bang, effect);
            if (shakesEachTime)
                Shake();
            yield return ChainSeconds;
        }
    }

    public static void Hide(SceneObject[] effects)
    {
        foreach (var effect in effects)
            effect.Active = false;
    }
}
