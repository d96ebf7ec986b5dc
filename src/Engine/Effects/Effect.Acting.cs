/*
 * Walks through the light and play layers of an effect in each animation step, adding lights and
 * impacts to the world. Act calls itself for effects played inside, handing down place, size and
 * times that count from the inner effect's own start. Shine then works out a single light for the
 * current moment.
 */
namespace Engine;

/// <summary>Gives the effect's light and its impact to the world around it.</summary>
public sealed partial class Effect
{
    /// <param name="at">In pixels from this effect's place.</param>
    private void Act(
        EffectKind kind,
        string? ramp,
        float before,
        float time,
        Vector2 at,
        float size,
        int depth
    )
    {
        // The stop is checked against the outermost effect's time, so it ends the lights of inner
        // effects too. The depth limit also ends effects that play each other in a circle.
        if (time <= 0 || _time > _stoppedAt || depth > DeepestInner)
            return;
        size *= kind.Scale;
        // True only in the step that crosses the start: an inner effect starting at 0.2 sees -0.01
        // and 0.01 when the time goes from 0.19 to 0.21.
        if (before <= 0)
            World.Effects.AddImpact(InWorld(at), kind);
        foreach (var layer in kind.ActingLayers)
        {
            var place =
                at + Vector2.Transform(layer.At, Matrix3x2.CreateRotation(Turn * (MathF.PI / 180))) * size;
            // An inner effect gets only the ramp its layer names; otherwise it falls back to its
            // own kind's ramp, not to the outer one.
            string? own = layer.Ramp.Length > 0 ? layer.Ramp : null;
            if (layer.Shape == EffectShape.Light)
                Shine(
                    layer,
                    own ?? ramp ?? kind.Ramp,
                    kind.Loops,
                    time - layer.StartSeconds,
                    InWorld(place),
                    size
                );
            else if (World.Effects.Find(layer.Name) is { } inner)
                Act(
                    inner,
                    own,
                    before - layer.StartSeconds,
                    time - layer.StartSeconds,
                    place,
                    size * layer.Get(EffectWord.Scale, otherwise: 1),
                    depth + 1
                );
        }
    }

    /// <summary>
    /// Pixels count down and the world counts up, so 313 right and 156.5 down become 2 and -1.
    /// </summary>
    private Vector2 InWorld(Vector2 pixels) =>
        Position + pixels * new Vector2(1, -1) / Units.PixelsPerWorldUnit;

    private void Shine(EffectLayer light, string ramp, bool loops, float time, Vector2 at, float size)
    {
        // A light repeats after its own life, not after the kind's length: with a life of 0.5,
        // time 1.2 becomes 0.2, which is 40 percent. The check for a life above 0 keeps the
        // remainder from being NaN.
        if (loops && light.LifeSeconds > 0 && time > 0)
            time %= light.LifeSeconds;
        if (time < 0 || time >= light.LifeSeconds)
            return;
        float percent = time / light.LifeSeconds * 100;
        // Only the first colour counts. A tone below 0 means the layer's own colour; others are
        // places in the ramp.
        var colour = light.Colours is [var key, ..]
            ? key.Tone < 0
                ? key.Own
                : World.Effects.Tones(ramp)[key.Tone]
            : Colour.White;
        World.Lights.Add(
            new(
                at,
                light.Get(EffectWord.Radius, otherwise: 0)
                    * light.Get(EffectWord.Scale, otherwise: 1, percent)
                    * size
                    / Units.PixelsPerWorldUnit,
                colour,
                light.Get(EffectWord.Power, otherwise: 0.5f)
                    * light.Get(EffectWord.Fade, otherwise: 1, percent)
            )
        );
    }
}
