using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// What it may do instead of an attack: guard, lay a mine, split
public partial class V_Monster
{
    private const int MostGuards = 2,
        MostMines = 5,
        MostMinesOfABoss = 15;
    private const float GuardPercent = 30,
        GuardSeconds = 3,
        MinePercent = 50,
        MinePercentInSecretRealm = 5,
        MineBeforeFeet = 0.08f;

    /// <summary>How often it has guarded in this life.</summary>
    public int hasDefCount;

    /// <inheritdoc cref="hasDefCount"/>
    public ref int TimesGuarded => ref hasDefCount;

    /// <summary>How many mines it has laid in this life.</summary>
    public int hasSetBoom;

    /// <inheritdoc cref="hasSetBoom"/>
    public ref int MinesLaid => ref hasSetBoom;

    /// <summary>The number of its next split.</summary>
    public int curFenLieIdx = 1;

    /// <inheritdoc cref="curFenLieIdx"/>
    public ref int NextSplit => ref curFenLieIdx;

    /// <summary>A <see cref="V_Monster_Def_Hurt_Box"/> that is there while it guards.</summary>
    public SceneObject? defHurtBox;
    public SceneObject? land_boom_2_pb;

    private bool _isSplitting;

    /// <summary>Not while it is held: it couldn't split, and would only lose its health point by point.</summary>
    private bool LivesToSplit =>
        Kind == Kind.yi_xing2 && Special == MonsterSpecial.SplitsOnce && NextSplit <= 1 && !IsFrozenOrDizzy;

    public static bool Guards(Kind kind) =>
        kind
            is Kind.bug_ci
                or Kind.shield_monster
                or Kind.crab
                or Kind.fort
                or Kind.boss9_for_spawn
                or Kind.crab_for_spawn
                or Kind.kuang_green_near_1
                or Kind.niao_ren
                or Kind.di_jing
                or Kind.di_jing_for_spawn;

    /// <summary>True when it guards now.</summary>
    /// <param name="isOwnSkill">A skill asks for it.</param>
    public bool checkDefNow(bool isOwnSkill = false)
    {
        if (!Guards(Kind))
            return IsInvulnerable = false;
        if (IsInvulnerable)
            return true;
        if (TimesGuarded >= MostGuards || (!isOwnSkill && (IsElite || !World.Chance.Percent(GuardPercent))))
            return false;
        TimesGuarded++;
        FaceTarget();
        Act(MonsterState.Guard);
        IsInvulnerable = true;
        defHurtBox?.Active = true;
        After(GuardSeconds, LowerGuard);
        if (Kind == Kind.fort)
            Audio_Util.Play("fort_def", Object);
        return true;
    }

    /// <inheritdoc cref="def_back_over"/>
    public void BreakGuard() => def_back_over();

    /// <summary>Called by the end of its state, and by whoever breaks the guard.</summary>
    public void def_back_over()
    {
        defHurtBox?.Active = false;
        if (!isDead)
            IsInvulnerable = IsStaggering = isAttacking = false;
    }

    /// <summary>Lays a mine instead of attacking, if its kind does so and chance wants it.</summary>
    public bool checkSetBoomNow()
    {
        if (Kind != Kind.set_boom_monster || MinesLaid >= (IsBossOrElite() ? MostMinesOfABoss : MostMines))
            return false;
        if (!World.Chance.Percent(Registry.IsInSecretRealm ? MinePercentInSecretRealm : MinePercent))
            return false;
        MinesLaid++;
        IsInvulnerable = isAttacking = true;
        Act(MonsterState.LayMine);
        if (UltimatePool.spawn(land_boom_2_pb) is { } mine)
        {
            mine.Position = getFootPos() - new Vector2(0, MineBeforeFeet);
            mine.Get<boss_skill_one_ball>().Damage = new(HitKind.MonsterMine, 2L * Stats.curAtk);
        }
        return true;
    }

    public void set_boom_over() => IsInvulnerable = IsStaggering = isAttacking = false;

    /// <summary>Splits instead of attacking, if its kind does so and it has lost enough health.</summary>
    public bool checkFenLie()
    {
        bool isDue = Special switch
        {
            // it splits so many times, after equal parts of its health
            MonsterSpecial.SplitsInSteps => (1 - HealthShare) * SpecialNumber >= NextSplit,
            // the number is the share of health at which it splits
            MonsterSpecial.SplitsOnce => NextSplit <= 1 && HealthShare <= SpecialNumber,
            _ => false,
        };
        if (isDue)
            Split();
        return isDue;
    }

    /// <summary>A player whose every hit would kill it must not have to take its health point by point.</summary>
    private void SplitIfSpared(DamageObj damage)
    {
        // resisted: the hit would have killed it, and was cut to one point
        if (damage.damageType != HitKind.Resisted || !LivesToSplit || isDead)
            return;
        Stagger();
        Split();
    }

    private void Split()
    {
        NextSplit++;
        isAttacking = _isSplitting = true;
        hurtBox.Enabled = false;
        Act(MonsterState.Split);
        Audio_Util.Play("yi_xing2_fenlie", Object);
    }

    /// <summary>Its two halves stand where the clip has left them.</summary>
    public void fenlie_over()
    {
        var kind = Special == MonsterSpecial.SplitsInSteps ? Kind.yi_xing2 : Kind.yi_xing2_for_spawn;
        MakeOffspring(kind, WalkableAt("fen_lie_end_point"), LevelOfArea, isAwake: true);
        isAttacking = _isSplitting = false;
        if (isDead)
            return;
        // the leap is no step that tells where it looks
        lastX = NoLastPlace;
        Position = WalkableAt("fen_lie_start_point");
        hurtBox.Enabled = true;
        playIdleAnim();
    }

    private Vector2 WalkableAt(string part) =>
        World.Paths.LastWalkable(Position, Figure.PlaceOf(part).Translation);

    private void LowerGuard()
    {
        if (IsInvulnerable && !isDead)
            Act(MonsterState.GuardEnd);
    }
}
