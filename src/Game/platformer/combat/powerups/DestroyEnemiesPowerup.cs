/*
 * Each actor passed to TriggerEffect dies through KillImmediately rather than by an amount of
 * damage; AnimateIn adds a short screen flash.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A whistle that kills everybody whom it affects.</summary>
public sealed class DestroyEnemiesPowerup : Powerup
{
    protected override void Awake()
    {
        base.Awake();
        idString = "DestroyEnemies";
    }

    public override void TriggerEffect(KorruActor actor) => actor.KillImmediately();

    public override void AnimateIn() => ScreenFlash.Instance.Flash(ScreenFlash.FlashDuration.Short);
}
