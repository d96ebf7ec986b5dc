/*
 * Changes the shared ScoreManager by amount, up for Increment and down for any other equation,
 * whichever actor picks it up; Start puts the collider, if there is one, on the trigger layer.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A bolt, which counts for the level's stars.</summary>
public sealed class ScorePowerup : Powerup
{
    public Equation equation;

    public int amount;

    protected override void Start()
    {
        if (slots.collider is { } touched)
            touched.Layer = Layer_name.Trigger;
    }

    public override void TriggerEffect(KorruActor actor)
    {
        if (equation == Equation.Increment)
            ScoreManager.Instance.IncrementScore(amount);
        else
            ScoreManager.Instance.DecrementScore(amount);
    }
}
