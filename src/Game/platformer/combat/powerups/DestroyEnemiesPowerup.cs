namespace EmberWilds.KorruEngine;

/// <summary>A whistle: the end of whoever it affects.</summary>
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
