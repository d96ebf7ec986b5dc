using System.Globalization;
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// What it lays on the ground around it: pools, rows and lightning.
// Numbers in names are mostly those of MonsterSkill.
public partial class V_Monster
{
    private const float PlaceStepSeconds = 0.2f,
        ChainStepSeconds = 0.3f;

    /// <summary>How long a mark on the ground is seen before it hurts.</summary>
    private const float GroundWarningSeconds = 0.6f;

    private static readonly Vector2[] PlacesToLay = SkillPlaces.EvenlySpread(
            count: 12,
            nearest: 0.9f,
            farthest: 2.7f
        ),
        PlacesWhenHurt = SkillPlaces.EvenlySpread(count: 6, nearest: 1.2f, farthest: 2.6f, firstDegrees: 40);

    /// <summary>The id of the skill that waits for the blow; 0 when none does.</summary>
    public int is_boss_skill_place_ball_cast,
        is_boss_skill_line_ball_cast;

    /// <inheritdoc cref="is_boss_skill_place_ball_cast"/>
    public ref int SkillToLay => ref is_boss_skill_place_ball_cast;

    /// <inheritdoc cref="is_boss_skill_line_ball_cast"/>
    public ref int SkillToLayInRows => ref is_boss_skill_line_ball_cast;

    /// <summary>How many things it lays the next time: one more after each.</summary>
    public int skill_placeBall_count;
    public SceneObject? skill_placeBall_pb,
        skill_lineBall_pb;

    /// <summary>What is seen of a <see cref="MonsterSkill.LightningChain"/> on the boss itself.</summary>
    public SceneObject? skill_11_shine;

    private Vector2[][] _rows = [];
    private float _rowStepSeconds;

    // ---- placed things

    /// <summary>Begins a skill that lays things around it, such as pools and webs.</summary>
    public void playBossSkill_placeBall(int skillId)
    {
        SkillToLay = skillId;
        FaceTarget();
        if (skillId != Skill.LightningChain)
            WindUp(CastState);
        (int first, int most, skill_placeBall_pb, string? sound) = skillId switch
        {
            Skill.BlackPools => (6, 10, Registry.BlackPool, "black_ball_open"),
            Skill.FirePools => (6, 10, Registry.FirePool, "posion_fire_1"),
            Skill.Swarms => (3, 5, Registry.Swarm, "chong_qun"),
            Skill.SlowingWells => (6, 10, Registry.SlowingWell, "black_ball_open"),
            Skill.Webs => (4, 7, Registry.Web, "cast_web"),
            Skill.StunningPools => (4, 8, Registry.StunningPool, "gold_ball_2"),
            Skill.Curses => (4, 8, Registry.CursedPool, "skill_125_black_ball_4"),
            Skill.MissileStrikes => (4, CountToLay > 10 ? 7 : 10, null, null), // after ten it goes on with seven
            Skill.PoisonDrops => (5, 8, null, null),
            Skill.WindBlades => (4, 8, null, null),
            _ => (6, 10, (SceneObject?)null, (string?)null),
        };
        CountToLay = CountToLay == 0 ? first : Math.Min(CountToLay, most);
        if (sound != null)
            Audio_Util.Play(sound, Object);
        if (skillId is not (Skill.LightningChain or Skill.LittleLightningChain or Skill.WindBlades))
            return;
        _ballWays = [.. SkillPlaces.Draw(PlacesToLay, CountToLay).Select(Vector2.Normalize)];
        float seconds = skillId == Skill.LightningChain ? SecondsTo(nameof(fire_skill_11)) : SecondsUntilHit;
        if (skillId == Skill.WindBlades)
            WarnOfBalls(Position, seconds, PlaceStepSeconds);
        else
            WarnOfBalls(Middle.Position, seconds, ChainStepSeconds);
    }

    /// <summary>They are laid, if the skill is readied.</summary>
    public void playBossSkill_placeBall_cast()
    {
        int skillId = SkillToLay;
        if (skillId == 0)
            return;
        SkillToLay = 0;
        var damage = CopyDamage();
        var places = AroundMe(SkillPlaces.Draw(PlacesToLay, CountToLay++));
        switch (skillId)
        {
            case Skill.LightningChain or Skill.LittleLightningChain:
                Audio_Util.Play("dian_shandianlian", Object);
                InTurn(
                    _ballWays,
                    ChainStepSeconds,
                    way => Throw(Registry.ThrownLightningBall, Middle.Position, way, seconds: 3, damage)
                );
                break;
            case Skill.WindBlades:
                Audio_Util.Play("boss_6_skill_feng", Object);
                InTurn(
                    _ballWays,
                    PlaceStepSeconds,
                    way => Throw(Registry.WindBlade, getFootPos(), way, seconds: 6, damage)
                );
                break;
            case Skill.MissileStrikes:
                InTurn(places, PlaceStepSeconds, place => StrikeWithMissile(place, damage));
                break;
            case Skill.PoisonDrops:
                string healthShare = (AttackDamage?.LeastShareOfPlayersHealth ?? 0).ToString(
                    CultureInfo.InvariantCulture
                );
                InTurn(places, PlaceStepSeconds, place => DropPoison(place, healthShare));
                break;
            default:
                var template = skill_placeBall_pb;
                InTurn(
                    places,
                    PlaceStepSeconds,
                    place => Warnings.Circle(LayFlat(template, place, damage), place, GroundWarningSeconds)
                );
                break;
        }
    }

    /// <summary>Begins <see cref="MonsterSkill.LightningChain"/>.</summary>
    public void playSkill_11()
    {
        Act("skill_11");
        playBossSkill_placeBall(Skill.LightningChain);
    }

    public void fire_skill_11_start() => skill_11_shine?.Active = true;

    public void fire_skill_11()
    {
        SkillToLay = Skill.LightningChain;
        CastSkillToLay();
    }

    public void fire_skill_11_over() => skill_11_shine?.Active = false;

    public void anim_event_skill_11_end() => isAttacking = false;

    // ---- rows

    /// <summary>Begins a skill whose bites, claws or flashes come in rows towards the player.</summary>
    public void playBossSkill_lineBall(int skillId)
    {
        const float spreadDegrees = 40;
        SkillToLayInRows = skillId;
        TurnAndAct(CastState);
        (skill_lineBall_pb, _rowStepSeconds) = skillId switch
        {
            Skill.Claws => (Registry.Claws, 0.3f),
            Skill.Bites => (Registry.Jaws, 0.16f),
            _ => (Registry.EliteLightning, 0.22f),
        };
        if (skillId == Skill.Claws)
            Audio_Util.Play("zhuaji_open", Object);
        float[] turns = [0, spreadDegrees, -spreadDegrees];
        _rows = [.. turns.Select(RowOfStrikes)];
        foreach (var (i, place) in _rows.SelectMany(row => row.Index()))
            Warnings.Circle(skill_lineBall_pb, place, SecondsUntilHit + i * _rowStepSeconds);
    }

    /// <summary>The rows beside the middle one begin further out: who stands before the boss is struck by one, not by all three at once.</summary>
    private Vector2[] RowOfStrikes(float turn)
    {
        const float besideGap = 0.42f;
        float degrees = DegreesToPlayer + turn;
        var from = turn == 0 ? Position : Position + SkillPlaces.Way(degrees) * besideGap;
        return SkillPlaces.Row(from, degrees, count: 5, step: 0.7f);
    }

    /// <summary>The rows come, if the skill is readied.</summary>
    public void playBossSkill_lineBall_cast()
    {
        int skillId = SkillToLayInRows;
        if (skillId == 0)
            return;
        SkillToLayInRows = 0;
        var damage = CopyDamage();
        foreach (var (i, row) in _rows.Index())
            InTurn(
                row,
                _rowStepSeconds,
                place => playBossSkill_lineBall_One(skillId, place, isPlaySound: i == 0, damage)
            );
    }

    public void playBossSkill_lineBall_One(int skillId, Vector2 target, bool isPlaySound, DamageObj? damage)
    {
        const float clawDegrees = 30;
        string sound = skillId switch
        {
            Skill.Claws => "zhua_ji",
            Skill.Bites => "yao_ji",
            _ => "dian_line_shine",
        };
        var template = skill_lineBall_pb;
        float degrees = FacingSide == Right ? clawDegrees : -clawDegrees;
        Strike(skillId == Skill.Claws ? degrees : 0);
        if (skillId == Skill.Claws)
            IfAliveAfter(seconds: 0.16f, () => Strike(-degrees));

        void Strike(float turn)
        {
            LayFlat(template, target, damage, turn);
            if (isPlaySound)
                Audio_Util.Play(sound, Object);
        }
    }

    /// <summary>The first chapter's boss calls lightning down with his blows once he is hurt.</summary>
    public void playSkill_7_cast()
    {
        const double hurt = 0.8,
            badlyHurt = 0.5;
        if (!isBigBoss() || Kind != Monster_All_Pb.boss1 || HealthShare > hurt)
            return;
        if (HealthShare >= badlyHurt && !World.Chance.Percent(50))
            return;
        var damage = CopyDamage();
        var places = AroundMe(PlacesWhenHurt);
        InTurn(
            places,
            PlaceStepSeconds,
            place => Warnings.Circle(Registry.Lightning, place, GroundWarningSeconds)
        );
        InTurn(places, PlaceStepSeconds, Strike, GroundWarningSeconds);

        void Strike(Vector2 place)
        {
            Shake(ShakeKind.Lightning);
            LayFlat(Registry.Lightning, place, damage);
            Audio_Util.Play("dian_line_shine", Object);
        }
    }

    private void DropPoison(Vector2 place, string healthShare)
    {
        const float fallSeconds = 0.3f;
        Bursts.Play(Registry.FallingPoisonDrop, place);
        Audio_Util.Play("posion_drop", Object);
        Warnings.Circle(Registry.PoisonFloor, place, fallSeconds + GroundWarningSeconds);
        After(
            fallSeconds,
            () =>
                LayFlat(
                    Registry.PoisonFloor,
                    place,
                    damage: null
                )?.Get<boss_skill_one_ball>().ShareOfPlayersHealth = healthShare
        );
        After(fallSeconds + 0.2f, () => Audio_Util.Play("posion_floor_ground", Object));
    }
}
