using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// Which kinds guard, and how one splits in two instead of attacking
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

    /// <summary>The number of its next split.</summary>
    public int curFenLieIdx = 1;

    /// <inheritdoc cref="curFenLieIdx"/>
    public ref int NextSplit => ref curFenLieIdx;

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
}
