namespace EmberWilds.KorruEngine;

// Whom it hits on the way down, and the impact
public partial class GroundPoundState
{
    private void Hit()
    {
        StopRoutines();
        PlaySecondaryAnimation(animations.hitGroundAnimation);
        blockMovingStateMovement = controller.isStunned = true;
        substate = Substate.Landing;
        if (shakeScreenOnImpact)
            LevelFeedback.AskForShakeInVain();
    }

    // ---- who is below

    private bool CanDamage(Collider bouncerCol, Collider otherCol) =>
        isEnabled
        && controller.isEnabled
        && IsCurrent
        && IsColliderBelow(bouncerCol, otherCol)
        && currentStunFrame <= 1
        && otherCol.Object.Find<KorruActor>() is { canGroundPoundOn: true };

    public override bool AttemptContactEffect(Collider own, Collider other)
    {
        if (!CanDamage(own, other))
            return false;
        DoContactDamage(other);
        return true;
    }

    public override void OnDoContactDamage(KorruActor damagedActor)
    {
        damagedActor.Damage(
            damageDealt,
            willCauseKnockback: false,
            BattleEnums.DamageType.Regular,
            Actor.slots.collider
        );
        if (damagedActor is Enemy { isDead: false } && controller.bounceState is { isEnabled: true } spring)
        {
            ToDefault();
            spring.SpringOff(damagedActor); // or he would sink into somebody who hurts him
        }
        else
            // whoever still touches him hurts him again
            Actor.TouchAnew();
    }
}
