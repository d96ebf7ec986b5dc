namespace EmberWilds.KorruEngine;

/// <summary>An effect that shows itself, plays once and hides again.</summary>
public sealed class KorruParticle : Component
{
    private const float UsualSeconds = 1;

    /// <summary>The animation that the effect's figure plays; "" = all effects below the object play.</summary>
    public string animation = "";

    public void Play()
    {
        Object.Active = true;
        PhysicsManager.Instance.Routines.Run(this, Run());
    }

    private IEnumerator<float> Run()
    {
        if (animation.Length > 0 && Object.FindBelow<Figure>() is { } figure)
        {
            figure.Play(animation, from: 0);
            yield return figure.Seconds;
        }
        else
        {
            foreach (var effect in Object.AllBelow<Effect>())
                effect.Play();
            yield return UsualSeconds;
        }
        Object.Active = false;
    }
}
