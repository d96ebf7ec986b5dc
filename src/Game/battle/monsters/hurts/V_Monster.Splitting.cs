using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The number of the monster's next split, counted from 1.</summary>
    public int curFenLieIdx = 1;
    public ref int NextSplit => ref curFenLieIdx;

    private bool _isSplitting;

    /// <summary>Whether a hit must leave the monster alive, because it still has to split.</summary>
    private bool LivesToSplit =>
        Kind == Kind.yi_xing2 && Special == MonsterSpecial.SplitsOnce && NextSplit <= 1 && !IsFrozenOrDizzy;

    /// <summary>Splits the monster instead of letting it attack, if it is of a kind that splits and has lost enough health.</summary>
    public bool checkFenLie()
    {
        bool isDue = Special switch
        {
            // with a SpecialNumber of 4, the monster splits whenever it has lost a further quarter of its health
            MonsterSpecial.SplitsInSteps => (1 - HealthShare) * SpecialNumber >= NextSplit,
            MonsterSpecial.SplitsOnce => NextSplit <= 1 && HealthShare <= SpecialNumber,
            _ => false,
        };
        if (isDue)
            Split();
        return isDue;
    }

    private void SplitIfSpared(DamageObj damage)
    {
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

    /// <summary>Puts the monster's two halves where the clip has left them.</summary>
    public void fenlie_over()
    {
        var kind = Special == MonsterSpecial.SplitsInSteps ? Kind.yi_xing2 : Kind.yi_xing2_for_spawn;
        MakeOffspring(kind, WalkableAt("fen_lie_end_point"), LevelOfArea, isAwake: true);
        isAttacking = _isSplitting = false;
        if (isDead)
            return;
        // the monster is moved here without walking, so it mustn't turn to where it goes
        lastX = NoLastPlace;
        Position = WalkableAt("fen_lie_start_point");
        hurtBox.Enabled = true;
        playIdleAnim();
    }

    private Vector2 WalkableAt(string part) =>
        World.Paths.LastWalkable(Position, Figure.PlaceOf(part).Translation);
}
