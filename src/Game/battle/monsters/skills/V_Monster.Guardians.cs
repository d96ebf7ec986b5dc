/*
 * Keeps the boss invulnerable for 6 s while helpers drop in. playSkill_14 draws their places at
 * once and plans the rest: ReleaseGuards at 2.2 s, the change back at 5.2 s and end_skill_14 at
 * the end. Each helper then runs UnfoldAt on itself.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Begins <see cref="MonsterSkill.GuardAndSummon"/>: the boss guards while helpers come.</summary>
    public void playSkill_14()
    {
        Act(MonsterState.Guard);
        IsInvulnerable = true;
        IfAliveAfter(seconds: 5.2f, () => Act("change_back"));
        IfAliveAfter(seconds: 6, end_skill_14);
        // The count grows by one after each use: 3 brings three helpers and leaves 4, so the next
        // use draws a new number.
        if (skill_14_spawn_monster_count > 3)
            skill_14_spawn_monster_count = World.Chance.Range(2, 5);
        var places = DrawDropPlaces(skill_14_spawn_monster_count++);
        IfAliveAfter(seconds: 2.2f, () => ReleaseGuards(places));
    }

    public void end_skill_14() => IsInvulnerable = IsStaggering = isAttacking = false;

    private void ReleaseGuards(Vector2[] places)
    {
        if (Registry.IsPlayerDead)
            return;
        ShowSummoning();
        Audio_Util.Play("boss_9_spawn", Object);
        After(seconds: 1, () => Audio_Util.Play("boss_9_spawn_2", Object));
        foreach (var place in places)
            MakeOffspring(Kind.boss9_for_spawn, spawnStartPos!.Position, Stats.Record.level)?.UnfoldAt(place);
    }

    private void UnfoldAt(Vector2 landing)
    {
        Act("spawn_enter_idle");
        hurtBox.Enabled = false;
        World.Tweens.Move(Object, new(landing.X, Position.Y + 0.6f), seconds: 0.4f).Ease(Ease.OutCubic);
        World.Tweens.Move(Object, landing, seconds: 0.6f).Ease(Ease.OutBounce).After(seconds: 0.3f);
        // The drop starts at 0.3 s and takes 0.6 s, so even the earliest unfolding, at 0.9 s,
        // finds the helper on the ground. It can be hurt 0.8 s later.
        float unfolds = 0.3f + Util.rndFloat(0.6f, 0.9f);
        IfAliveAfter(unfolds, () => Act("change_back"));
        IfAliveAfter(unfolds, ShowSummoned);
        IfAliveAfter(unfolds + 0.8f, () => hurtBox.Enabled = true);
        After(unfolds + 0.8f, Wake);
    }
}
