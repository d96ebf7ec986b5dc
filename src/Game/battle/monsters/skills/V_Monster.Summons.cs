using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// The monsters that a boss's skills bring into the fight.
// Numbers in names are mostly those of MonsterSkill.
public partial class V_Monster
{
    private static readonly Vector2[] PlacesOfSummoned = SkillPlaces.EvenlySpread(
        count: 8,
        nearest: 1,
        farthest: 2.2f
    );

    /// <summary>How many each skill calls the next time: one more after each, until there are so many that chance begins anew.</summary>
    public int skill_9_spawn_monster_count = 1,
        skill_113_spawn_monster_count = 1,
        skill_14_spawn_monster_count = 2;

    /// <summary>They are readied, and go off with the blow.</summary>
    public bool is_boss_skill_9_cast,
        is_boss_skill_113_cast;

    /// <summary>Whom it summons: a kind of monster by name.</summary>
    public string skill_113_spawn_monster_pb = "";

    /// <summary>The thread on which a dropped beetle hangs.</summary>
    public Sprite? spawnJiaChongLineSp;

    /// <summary>Begins <see cref="MonsterSkill.BeetleDrop"/>.</summary>
    public void playSkill_9()
    {
        is_boss_skill_9_cast = true;
        TurnAndAct(CastState);
        if (skill_9_spawn_monster_count > 4)
            skill_9_spawn_monster_count = World.Chance.Range(3, 6);
        ShowSummoning();
    }

    /// <summary>The beetles drop, if they are readied.</summary>
    public void playSkill_9_cast()
    {
        if (!is_boss_skill_9_cast)
            return;
        is_boss_skill_9_cast = false;
        foreach (var place in AroundMe(SkillPlaces.Draw(PlacesOfSummoned, skill_9_spawn_monster_count++)))
        {
            var landing = World.Paths.LastWalkable(Position, place);
            MakeOffspring(
                Kind.jia_chong_for_spawn,
                landing + Sky,
                Stats.Record.level,
                isAwake: false,
                MonsterType.Ordinary
            )
                ?.AbseilTo(landing);
        }
    }

    /// <summary>Begins <see cref="MonsterSkill.Summon"/> or <see cref="MonsterSkill.SummonOne"/>.</summary>
    public void playBossSkill_113(int skillId)
    {
        is_boss_skill_113_cast = true;
        TurnAndAct(CastState);
        if (skill_113_spawn_monster_count > 2)
            skill_113_spawn_monster_count = World.Chance.Range(2, 4);
        if (skillId == MonsterSkill.SummonOne)
            skill_113_spawn_monster_count = 1;
        else if (Kind == Kind.world_boss_1)
            skill_113_spawn_monster_count = 3;
        ShowSummoning();
    }

    /// <summary>The monsters that it summons come, if they are readied.</summary>
    public void playBossSkill_113_cast()
    {
        if (!is_boss_skill_113_cast)
            return;
        is_boss_skill_113_cast = false;
        if (!Enum.TryParse(skill_113_spawn_monster_pb, out Kind kind))
            return;
        foreach (var place in DrawDropPlaces(skill_113_spawn_monster_count++))
        {
            if (MakeOffspring(kind, place, Stats.Record.level) is not { } helper)
                continue;
            helper.ShowSummoned();
            helper.After(Util.rndFloat(0, 0.6f), helper.Wake);
            if (kind == Kind.boss8_for_spawn)
                helper.IfAliveAfter(seconds: 15, () => UltimatePool.despawn(helper.Object));
        }
    }

    /// <summary>Begins <see cref="MonsterSkill.GuardAndSummon"/>: it guards while helpers come.</summary>
    public void playSkill_14()
    {
        Act(MonsterState.Guard);
        IsInvulnerable = true;
        IfAliveAfter(seconds: 5.2f, () => Act("change_back"));
        IfAliveAfter(seconds: 6, end_skill_14);
        if (skill_14_spawn_monster_count > 3)
            skill_14_spawn_monster_count = World.Chance.Range(2, 5);
        var places = DrawDropPlaces(skill_14_spawn_monster_count++);
        IfAliveAfter(seconds: 2.2f, () => ReleaseGuards(places));
    }

    /// <summary>It can be hurt again, and is free for its next attack.</summary>
    public void end_skill_14() => IsInvulnerable = IsStaggering = isAttacking = false;

    /// <summary>Called by its clips: throws one of the area's monsters.</summary>
    public void enableThrowMonster()
    {
        string[] names = (Registry.AreaRecord?.pb_monster_key ?? Noted.Null).Split('|');
        if (Enum.TryParse(World.Chance.Pick(names), out Kind kind))
        {
            Audio_Util.Play("flybat_shoot", Object);
            var landing = World.Paths.Nearest(Position + Bursts.DirectionFromTo(Position, PlayersFeet) * 1.4f);
            MakeOffspring(kind, Middle.Position, LevelOfArea)?.HopTo(landing);
        }
        ReleaseReadiedSkills();
    }

    private Vector2[] DrawDropPlaces(int count)
    {
        initSpawnPosArr();
        Vector2[] places =
        [
            .. spawnEndPosArr.Select(place => World.Paths.LastWalkable(Position, place.Position)),
        ];
        return SkillPlaces.Draw(places, count);
    }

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
        float unfolds = 0.3f + Util.rndFloat(0.6f, 0.9f);
        IfAliveAfter(unfolds, () => Act("change_back"));
        IfAliveAfter(unfolds, ShowSummoned);
        IfAliveAfter(unfolds + 0.8f, () => hurtBox.Enabled = true);
        After(unfolds + 0.8f, Wake);
    }

    private void AbseilTo(Vector2 landing)
    {
        const float landsAfterSeconds = 1.7f;
        isJumping = true;
        var thread = spawnJiaChongLineSp ??= World.Templates.Make("monsters/line", Object)!.Get<Sprite>();
        (thread.Object.Active, thread.Tint) = (true, Colour.White);
        World.Tweens.Move(Object, landing, seconds: 1.5f).Ease(Ease.OutCubic).After(seconds: 0.2f);
        World.Tweens.Fade(thread, toAlpha: 0, seconds: 0.2f).After(landsAfterSeconds);
        After(landsAfterSeconds, () => isJumping = false);
        After(landsAfterSeconds + Util.rndFloat(0.1f, 0.3f), Wake);
    }
}
