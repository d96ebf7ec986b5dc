/*
 * Starts a monster's attack and chooses its form. attackNow tries an assault first, then the
 * boss's attack order, and otherwise plays the usual attack with its lunge and summons. The damage
 * comes later, when a clip calls a blow or shot method, which for a boss or elite may also release
 * skills through checkCastSomeSkill. isAttacking is shared by all these steps: it keeps walking
 * and idling from replacing the attack's pose until the attack ends.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// float.MinValue lies before any game time and stands for no attack yet.
    /// </summary>
    public float lastAttackAt = float.MinValue;
    public float waitedForTurnAt = float.MinValue;

    /// <summary>Whether the monster has called its helpers.</summary>
    public bool is_spawn_for_sp;

    public bool NeverWalks => Kind is Kind.flower or Kind.fort;

    private bool MayChangePose => !IsFrozenOrDizzy && !isDead && !isAttacking && !IsInvulnerable;

    /// <summary>
    /// The checks run from left to right, and the first true one ends the call before isAttacking
    /// or lastAttackAt changes.
    /// </summary>
    public void attackNow()
    {
        if (IsBusy || checkDefNow() || checkSetBoomNow() || checkFenLie())
            return;
        FaceTarget();
        isAttacking = true;
        Figure.Speed = 1;
        if (BeginAssault())
        {
            if (IsBossOrElite())
                ReadyBlowOfAssault();
            if (isBigBoss())
                curAttackOrderIdx++; // the assault takes the place of an attack that didn't reach the player
        }
        else if (FollowsAttackOrder)
            AttackByOrder();
        else
        {
            Act(MonsterState.Attack);
            HoldBackBlow();
            TakeAim();
            BeginLunge();
            if (!is_spawn_for_sp && Special is MonsterSpecial.Summons or MonsterSpecial.SummonsTwo)
                Summon();
        }
        // lastAttackAt stays as it was, though AttackByOrder has already moved curAttackOrderIdx
        // on.
        if (!isAttacking)
            return; // the monster couldn't use its skill now, so this doesn't count as an attack
        lastAttackAt = Clock.Now;
        PlayWindUpSound();
    }

    public void checkCastSomeSkill()
    {
        // The list is emptied without cancelling, so marks of an earlier cast run on and
        // CloseWeapons can no longer cancel them.
        _marksOfCast.Clear();
        playBossSkill_flyBall_cast();
        CastSkillToLay();
        playBossSkill_lineBall_cast();
        playSkill_7_cast(); // calls lightning down
        playSkill_9_cast(); // drops beetles
        playBossSkill_113_cast(); // summons
        playSkill_105_cast(); // heals completely
        playSkill_107_cast(); // breathes fire
        playSkill_130_cast(); // heals
    }

    public void ReleaseReadiedSkills() => checkCastSomeSkill();

    public void playMoveAnim()
    {
        if (!MayChangePose)
            return;
        Figure.Play(MonsterState.Move);
        Figure.WalkAt(pathAgent.MaxSpeed);
    }

    public void playIdleAnim()
    {
        if (!MayChangePose)
            return;
        Figure.Play(MonsterState.Idle);
        // Undoes the pace that walking gave the figure.
        Figure.Speed = 1;
    }

    public float getMoveSpeed(float variation) => KindProfile!.moveSpeed + variation;

    /// <summary>
    /// Puts the attack state back to its start: the order begins again at 0 and the monster may
    /// summon once more.
    /// </summary>
    private void ResetAttacks()
    {
        curAttackOrderIdx = 0;
        lastAttackAt = waitedForTurnAt = _guardLoweredAt = float.MinValue;
        AttackDamage = null;
        is_spawn_for_sp = false;
        CloseWeapons();
        (_assault, _lunge, _isItsTurn) = (null, null, false);
        Figure.DrawnAside = _shownNudge = default;
        _nudgeEnds = _looksAheadFrom = 0;
        EmptyHand(false);
    }

    private void Summon()
    {
        // Set before anything is made, so attackNow summons only once until ResetAttacks.
        is_spawn_for_sp = true;
        bool isHarder = Registry.Player.getCurDifficult() is >= Difficulty.Hard and <= Difficulty.Purgatory;
        // SummonsTwo gives 2 on any difficulty; Summons gives 2 from Hard to Purgatory and
        // otherwise 1.
        int count = isHarder || Special == MonsterSpecial.SummonsTwo ? 2 : 1;
        // SpecialText has to name a member of Kind, or Enum.Parse throws.
        var kind = Enum.Parse<Kind>(SpecialText);
        for (int i = 0; i < count; i++)
        {
            var before = getFootPos() - new Vector2(0, Util.rndFloat(0.1f, 0.3f));
            MakeOffspring(kind, World.Paths.LastWalkable(Position, before), Stats.Record.level, isAwake: true)
                ?.ShowSummoned();
        }
        ShowSummoning();
    }

    private void PlayWindUpSound()
    {
        // Ranged is tested first, so a ranged yi_xing2 cries before its shot and doesn't play its
        // own sound.
        if (attackType == Ranged)
            EventSounds.CryBeforeShot(Kind, Object);
        else if (Kind == Kind.womanB)
            Audio_Util.Play("womanB_attack", Object);
        else if (Kind is Kind.yi_xing2 or Kind.boss5)
            Audio_Util.Play("yi_xing2_attack", Object);
        else if (Kind == Kind.firemen)
            Audio_Util.Play("monster_attack_ren", Object);
    }
}
