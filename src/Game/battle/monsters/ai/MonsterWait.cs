using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>A monster's short pause before it moves or strikes.</summary>
public sealed class MonsterWait : TreeTask
{
    /// <summary>
    /// Each step of an attack waits for the next frame, which costs this many frames in all. The pause before the
    /// monster moves is shorter by as much.
    /// </summary>
    private const float FramesLostInARound = 3.5f;

    /// <summary>For how many seconds after a talk no monster strikes.</summary>
    public const float LeastAfterTalk = 1;

    /// <summary>For how many seconds an elite counts as waiting after it was denied its turn.</summary>
    private const float StillWaits = 0.1f;

    /// <summary>True for the pause before the monster moves, false for the pause before it strikes.</summary>
    public bool isMoveBefore;

    private V_Monster vMonster = null!;
    private float _waitsUntil;

    public static (float Least, float Most) Seconds(Kind kind, bool isFast, bool isMoveBefore)
    {
        if (isMoveBefore)
        {
            return isFast
                ? (
                    Consts.const_monster_ai_before_move_wait_start_fast,
                    Consts.const_monster_ai_before_move_wait_end_fast
                )
                : (
                    Consts.const_monster_ai_before_move_wait_start_normal,
                    Consts.const_monster_ai_before_move_wait_end_normal
                );
        }
        return kind switch
        {
            Kind.yi_xing2 or Kind.boss5 or Kind.yi_xing2_for_spawn => (2, 3),
            Kind.world_boss_1 => (0.8f, 1.2f),
            _ when isFast => (
                Consts.const_monster_ai_before_attack_wait_start_fast,
                Consts.const_monster_ai_before_attack_wait_end_fast
            ),
            _ => (
                Consts.const_monster_ai_before_attack_wait_start_normal,
                Consts.const_monster_ai_before_attack_wait_end_normal
            ),
        };
    }

    protected override void OnAwake() => vMonster = Object.Get<V_Monster>();

    protected override void OnStart()
    {
        if (!vMonster.IsStaggering)
            vMonster.playIdleAnim();
        var (least, most) = vMonster.StrikesAtOnce
            ? default
            : Seconds(
                vMonster.IsItsTurnToCome ? Kind.normal : vMonster.Kind,
                isFast: vMonster.KindProfile?.isFastAtk == 1,
                isMoveBefore
            );
        _waitsUntil =
            Clock.Now + Util.rndFloat(least, most) - (isMoveBefore ? FramesLostInARound * Clock.Delta : 0);
        if (!isMoveBefore)
            _waitsUntil = Math.Max(_waitsUntil, vMonster.strikesFrom);
    }

    protected override TaskStatus OnUpdate()
    {
        if (!isMoveBefore && Registry.InControl == Guide.Scene)
            _waitsUntil = Math.Max(_waitsUntil, Clock.Now + LeastAfterTalk);
        bool isReady =
            Clock.Now > _waitsUntil
            && vMonster is { IsBusy: false, IsHeldOutsideRoom: false, KindProfile: not null };
        return isReady && (isMoveBefore || TakeTurn()) ? TaskStatus.Success : TaskStatus.Running;
    }

    /// <summary>Lets one elite strike at a time. Returns false for whoever has to wait, and notes that he does.</summary>
    private bool TakeTurn()
    {
        if (!vMonster.IsElite || vMonster.GuardsNext)
            return true;
        float rest = SecondsBetweenElites();
        foreach (var other in Registry.Monsters)
        {
            if (other == vMonster || !other.IsElite || !GoesFirst(other, rest))
                continue;
            vMonster.waitedForTurnAt = Clock.Now;
            return false;
        }
        return true;
    }

    /// <summary>How long an elite waits after the blow of another one.</summary>
    private float SecondsBetweenElites()
    {
        const float usual = 1,
            least = 0.4f,
            ofRound = 4;
        int elites = 0;
        foreach (var monster in Registry.Monsters)
            elites += monster is { IsElite: true, IsAwake: true } ? 1 : 0;
        return Math.Min(vMonster.StrikesAtOnce ? least : usual, ofRound / elites);
    }

    private bool GoesFirst(V_Monster other, float rest) =>
        Clock.Now < other.lastAttackAt + rest
        || (Clock.Now < other.waitedForTurnAt + StillWaits && other.RestsSince < vMonster.RestsSince);
}
