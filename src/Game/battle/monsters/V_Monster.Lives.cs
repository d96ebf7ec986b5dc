namespace EmberWilds;

public partial class V_Monster
{
    private int _ownExp,
        _ownDeadSpawnCount;

    /// <summary>Remembers the template's values. This must happen before the spawner changes any of them.</summary>
    public void init()
    {
        initColor = Figure.Tint;
        Figure.Dust = "step_dust";
        initScale = MathF.Abs(Object.LocalScale.X);
        initAvoidRadius = pathAgent.AvoidRadius;
        if (nearWeaponBox is { Shape: ColliderShape.Circle })
            Warnings.FlattenRoundBlow(nearWeaponBox, initScale);
        (_ownExp, _ownDeadSpawnCount) = (OwnExperience, deadSpawnCount);
        initHpBar();
        reset();
    }

    /// <summary>Makes a monster from the pool ready for its next life.</summary>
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
        World.Tweens.Kill(Object);
        clearBuff();
        ResetBody();
        ResetHurts();
        ResetAttacks();
        ResetSkills();
        if (Registry.InControl == Guide.Scene)
            return;
        ai?.End();
        SwitchMind(ActsByItself);
        After(Util.rndFloat(0, LatestCrySeconds), CryOut);
    }
}
