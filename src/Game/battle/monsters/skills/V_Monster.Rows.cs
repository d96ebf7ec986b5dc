/*
 * Strikes along three rows that fan out from the boss towards the player. playBossSkill_lineBall
 * picks the template and the step, works out the places and marks them;
 * playBossSkill_lineBall_cast then strikes those same places, the three rows side by side. Between
 * the two, the skill waits in SkillToLayInRows, where 0 means none.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    public ref int SkillToLayInRows => ref is_boss_skill_line_ball_cast;

    private Vector2[][] _rows = [];
    /// <summary>
    /// Seconds from one place of a row to the next, used for both the marks and the strikes.
    /// </summary>
    private float _rowStepSeconds;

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
        // The straight row has to stay first, because only row 0 plays the sound.
        float[] turns = [0, spreadDegrees, -spreadDegrees];
        _rows = [.. turns.Select(RowOfStrikes)];
        // Here i counts within a row, so the third place of each row of claws is marked for 2 ×
        // 0.3 = 0.6 s longer than the first.
        foreach (var (i, place) in _rows.SelectMany(row => row.Index()))
            _marksOfCast.Add(
                Warnings.Circle(Object, skill_lineBall_pb, place, SecondsUntilHit + i * _rowStepSeconds)
            );
    }

    /// <summary>The places of one row of strikes.</summary>
    private Vector2[] RowOfStrikes(float turn)
    {
        const float besideGap = 0.42f;
        float degrees = DegreesToPlayer + turn;
        // The side rows start 0.42 out along their own direction, so that the three don't begin on
        // one spot.
        var from = turn == 0 ? Position : Position + SkillPlaces.Way(degrees) * besideGap;
        return SkillPlaces.Row(from, degrees, count: 5, step: 0.7f);
    }

    public void playBossSkill_lineBall_cast()
    {
        int skillId = SkillToLayInRows;
        if (skillId == 0)
            return;
        // Cleared before the strikes, so a repeated call does nothing.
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
        // Kept in a local, so the second claw uses the same template even if another skill has
        // been prepared meanwhile.
        var template = skill_lineBall_pb;
        // Claws strike twice, crossing: facing right, at 30 degrees and 0.16 s later at -30;
        // facing left, the other way round. The other skills strike once, without a turn.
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
}
