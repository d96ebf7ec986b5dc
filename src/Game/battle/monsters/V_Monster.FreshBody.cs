/*
 * ResetBody puts back look, pose, path agent and hit boxes for a new life and plans ShowBody for a
 * little later, while CryOut is planned by reset.
 */
namespace EmberWilds;

// Makes the body of a monster that comes out of the pool visible again, and lets it be hit
public partial class V_Monster
{
    private const float ShownAfterSeconds = 0.6f,
        LatestCrySeconds = 1.5f;

    private void ResetBody()
    {
        (Figure.Tint, Figure.Flash, Figure.Paused) = (initColor, 0, false);
        // Only a corpse changes its layer at once; a figure on another layer keeps it until
        // ShowBody runs.
        if (Figure.Layer == GameWorld.CorpseLayer)
            Figure.Layer = GameWorld.StandingLayer;
        After(ShownAfterSeconds, ShowBody);
        Act(MonsterState.Idle);
        isDeadAnimPlayOver = _isBurrowing = _wasCorpseTimeUp = false;
        (checkFlipTimeTip, lastX) = (FirstFacingCheckSeconds, NoLastPlace);
        (pathAgent.Suspended, pathAgent.AvoidRadius) = (false, initAvoidRadius);
        SetCanBeHit(true);
        HideBars();
        _hasGlow = false;
        Glow(false);
        ShieldEffect?.Object.Active = false;
    }

    private void ShowBody()
    {
        // The monster may have died again during the delay, and then its layer must stay as it is.
        if (!isDead)
            Figure.Layer = GameWorld.StandingLayer;
    }

    private void SetCanBeHit(bool isOn) => hurtBox.Enabled = aimBox.Enabled = footBox.Enabled = isOn;

    private void CryOut()
    {
        const float heardWhileDriving = 0.1f;
        if (IsSwitchedOn && !isDead && (!Registry.IsDriving || World.Chance.Next() < heardWhileDriving))
            EventSounds.monsterCallPlay(Kind, Object);
    }
}
