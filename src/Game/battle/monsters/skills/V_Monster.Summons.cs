/*
 * Lets the boss bring other monsters into the fight, by summoning a group or throwing a single
 * one. playBossSkill_113 settles the number and shows the warning, and playBossSkill_113_cast
 * later makes the helpers. The count is kept between casts, so summons grow until it passes 2.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    private static readonly Vector2[] PlacesOfSummoned = SkillPlaces.EvenlySpread(
        count: 8,
        nearest: 1,
        farthest: 2.2f
    );

    /// <summary>How many monsters each skill calls the next time.</summary>
    public int skill_9_spawn_monster_count = 1,
        skill_113_spawn_monster_count = 1,
        skill_14_spawn_monster_count = 2;

    /// <summary>Whether the boss has prepared to drop beetles (9), or to summon other helpers (113).</summary>
    public bool is_boss_skill_9_cast,
        is_boss_skill_113_cast;

    /// <summary>
    /// Has to parse as a Monster_All_Pb; otherwise the cast uses up its flag and makes nothing.
    /// </summary>
    public string skill_113_spawn_monster_pb = "";

    /// <summary>Begins <see cref="MonsterSkill.Summon"/> or <see cref="MonsterSkill.SummonOne"/>.</summary>
    public void playBossSkill_113(int skillId)
    {
        is_boss_skill_113_cast = true;
        TurnAndAct(CastState);
        // Starting from 1, the first two ordinary summons call 1 and 2 helpers. The count is then
        // 3, so from there it is drawn by chance.
        if (skill_113_spawn_monster_count > 2)
            skill_113_spawn_monster_count = World.Chance.Range(2, 4);
        if (skillId == MonsterSkill.SummonOne)
            skill_113_spawn_monster_count = 1;
        else if (Kind == Kind.world_boss_1)
            skill_113_spawn_monster_count = 3;
        ShowSummoning();
    }

    public void playBossSkill_113_cast()
    {
        // The flag lets one preparation lead to one cast; further calls do nothing until the skill
        // begins again.
        if (!is_boss_skill_113_cast)
            return;
        is_boss_skill_113_cast = false;
        if (!Enum.TryParse(skill_113_spawn_monster_pb, out Kind kind))
            return;
        // The old count is used and then raised, so a cast of 1 leaves 2 for the next.
        foreach (var place in DrawDropPlaces(skill_113_spawn_monster_count++))
        {
            if (MakeOffspring(kind, place, Stats.Record.level) is not { } helper)
                continue;
            helper.ShowSummoned();
            // Random delays keep the helpers from all waking at the same moment.
            helper.After(Util.rndFloat(0, 0.6f), helper.Wake);
            if (kind == Kind.boss8_for_spawn)
                helper.IfAliveAfter(seconds: 15, () => UltimatePool.despawn(helper.Object));
        }
    }

    /// <summary>Called by the boss's clips.</summary>
    public void enableThrowMonster()
    {
        string[] names = (Registry.AreaRecord?.pb_monster_key ?? Noted.Null).Split('|');
        if (Enum.TryParse(World.Chance.Pick(names), out Kind kind))
        {
            Audio_Util.Play("flybat_shoot", Object);
            // Aims 1.4 units from the boss towards the player, then moves to the nearest point the
            // paths allow.
            var landing = World.Paths.Nearest(Position + Bursts.DirectionFromTo(Position, PlayersFeet) * 1.4f);
            MakeOffspring(kind, Middle.Position, LevelOfArea)?.HopTo(landing);
        }
        // Runs even if no monster could be thrown, so that other skills readied for this moment
        // still go off.
        ReleaseReadiedSkills();
    }

    /// <summary>
    /// Each candidate is the last walkable point on the way from the boss to a spawn position,
    /// which keeps helpers within reach.
    /// </summary>
    private Vector2[] DrawDropPlaces(int count)
    {
        initSpawnPosArr();
        Vector2[] places =
        [
            .. spawnEndPosArr.Select(place => World.Paths.LastWalkable(Position, place.Position)),
        ];
        return SkillPlaces.Draw(places, count);
    }
}
