/*
 * Takes a monster from one life to the next: init runs first and notes the template's values, and
 * reset, which init also calls, puts them back and clears the state of the last life.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private int _ownExp,
        _ownDeadSpawnCount;

    /// <summary>
    /// Notes the template's own values, to which each new life goes back. Must run before the spawner changes any of
    /// them.
    /// </summary>
    public void init()
    {
        initColor = Figure.Tint;
        Figure.Dust = "step_dust";
        // Kept without its sign, so a template mirrored with an X of -1.2 gives 1.2.
        initScale = MathF.Abs(Object.LocalScale.X);
        initAvoidRadius = pathAgent.AvoidRadius;
        if (nearWeaponBox is { Shape: ColliderShape.Circle })
            Warnings.FlattenRoundBlow(nearWeaponBox, initScale);
        (_ownExp, _ownDeadSpawnCount) = (OwnExperience, deadSpawnCount);
        initHpBar();
        reset();
    }

    public void reset()
    {
        isAttacking =
            IsStaggering =
            IsInvulnerable =
            isDead =
            isJumping =
            IsHeldOutsideRoom =
            _isHopping =
                false;
        TargetFighter = FighterId.Player;
        SmokeClouds = 0;
        StormTarget = null;
        (OwnExperience, deadSpawnCount) = (_ownExp, _ownDeadSpawnCount);
        // Killed tweens don't call their planned actions, so none from the last life reaches into
        // the new one.
        World.Tweens.Kill(Object);
        clearBuff();
        ResetBody();
        ResetHurts();
        ResetAttacks();
        ResetSkills();
        if (Registry.InControl == Guide.Scene)
            return;
        // SwitchMind(true) only enables and begins the mind, so the last life's mind has to be
        // ended here first.
        ai?.End();
        SwitchMind(ActsByItself);
        After(Util.rndFloat(0, LatestCrySeconds), CryOut);
    }
}
