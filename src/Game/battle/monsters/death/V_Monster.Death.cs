namespace EmberWilds;

public partial class V_Monster
{
    private const float CorpseSeconds = 3,
        RunOverCorpseSeconds = 2,
        CorpseFadeSeconds = 1,
        GoneAfterFadeBeginsSeconds = 2.3f,
        SettleSeconds = 0.3f,
        GoesPaleAfterSeconds = 0.35f,
        GoesPaleSeconds = 0.25f,
        DeathHeardWhileDrivingPercent = 30;

    /// <summary>The speed at which the "dead" clip plays for all monsters but big bosses; 1 = as it is drawn.</summary>
    private const float FallHaste = 1.6f;

    /// <summary>Lets the monster fall.</summary>
    public void deadNow()
    {
        isDead = true;
        if (isBigBoss())
            // the collider of the whirlwind skill
            skill_16_box?.Active = false;
        World.Tweens.Kill(Object);
        Figure.Tint = initColor;
        Sorting.StopBeingTarget();
        clearBuff();
        disableAi();
        pathAgent.AvoidRadius = 0;
        CloseWeapons();
        TakeBackThrow();
        SetCanBeHit(false);
        defHurtBox?.Active = false;
        ShieldEffect?.Object.Active = false;
        Glow(false);
        HideBars();
        Act(MonsterState.Dead);
        if (!isBigBoss())
        {
            Figure.Speed = FallHaste;
            After(GoesPaleAfterSeconds, GoPale);
        }
        HitFeel.Death(this);
        After(Registry.IsDriving ? RunOverCorpseSeconds : CorpseSeconds, EndCorpseTime);
        if (!isBigBoss())
            DeathBlasts.SetOff(this);
    }

    /// <summary>Takes the monster out of the fight without any reward.</summary>
    /// <param name="leavesPool">Whether an ordinary monster is destroyed like a boss, instead of going back to its pool.</param>
    /// <param name="comeFrom">Not used.</param>
    public void RemoveFromMap(bool leavesPool = false, string comeFrom = "") =>
        destroyMy(leavesPool, comeFrom);

    public void destroyMy(bool leavesPool = false, string comeFrom = "")
    {
        Sorting.StopBeingTarget();
        Sorting.StopBeingSorted();
        Registry.Monsters.Remove(this);
        if (!leavesPool && !IsBossOrElite() && Kind != Monster_All_Pb.flower)
        {
            UltimatePool.despawn(Object);
            return;
        }
        // A big boss isn't marked as dead here. Otherwise a change of maps would count as a kill
        isDead |= !isBigBoss();
        Object.Destroy();
    }

    /// <summary>Called by the boss's "dead" clip.</summary>
    public void boss_11_dead_play()
    {
        const float waveAfterSeconds = 0.9f;
        Figure.Show("init_shine", show: false);
        World.Effects.Play("dead_shine", Middle.Position, important: true);
        After(waveAfterSeconds, () => World.ShockWaves.Add(new ShockWave { Middle = Middle.Position }));
    }

    private void Kill(in MonsterHit hit)
    {
        deadNow();
        KillRewards.GivePerks(this, hit);
        if (!Registry.IsDriving || World.Chance.Percent(DeathHeardWhileDrivingPercent))
            EventSounds.playMonsterDeadAudio(Kind, Object);
        KillRewards.Give(this, hit);
    }
}
