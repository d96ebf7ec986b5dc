/*
 * Aims a fan of balls at the player and warns of it. ReadyVolley also serves the second attack,
 * and has to follow the start of the motion because SecondsUntilHit reads the current clip.
 */
namespace EmberWilds;

public partial class V_Monster
{
    public SceneObject[] skill_115_tar_pointArr = [];

    /// <summary>Begins <see cref="MonsterSkill.Volley"/>.</summary>
    public void playBossSkill_115()
    {
        TurnAndAct(Kind == Monster_All_Pb.hunter ? "attack_skill" : CastState);
        ReadyVolley();
    }

    public void initSkill115Point()
    {
        // The points are made once and then moved for later volleys.
        if (skill_115_tar_pointArr.Length == 0)
            skill_115_tar_pointArr =
            [
                .. Enumerable.Range(1, 5).Select(i => new SceneObject(World, $"point{i}", Object)),
            ];
    }

    /// <summary>Prepares the volley.</summary>
    private void ReadyVolley()
    {
        const float spreadDegrees = 18,
            distance = 4;
        IsVolleyReady = true;
        initSkill115Point();
        _ballWays = new Vector2[skill_115_tar_pointArr.Length];
        foreach (var (i, point) in skill_115_tar_pointArr.Index())
        {
            // Five points give offsets of -36, -18, 0, 18 and 36 degrees, the middle one straight
            // at the player.
            _ballWays[i] = SkillPlaces.Way(DegreesToPlayer + (i - _ballWays.Length / 2) * spreadDegrees);
            point.Position = Middle.Position + _ballWays[i] * distance;
        }
        WarnOfBalls(Middle.Position, SecondsUntilHit);
    }
}
