using Kind = EmberWilds.Pet_All_Pb;

namespace EmberWilds;

// What only the rarest drones and pangolins can do
public partial class V_Pet
{
    private const float CastSeconds = 0.7f,
        MineShareOfAttack = 0.5f,
        FirstBallSeconds = 0.01f,
        BallGapSeconds = 0.05f,
        BallFlightSeconds = 2;

    /// <summary>Seconds between two special skills.</summary>
    public float pet_s_skill_cd = 45;
    public float pet_s_skill_tip;

    /// <summary>The storm round the drone with the lunch box; null for other pets.</summary>
    public SceneObject? pet_s_skill;
    public float pet_s_skill_open_time;

    /// <summary>The template of the balls that the drone with the can of soda throws.</summary>
    public SceneObject? skill_flyBall_pb;
    public SceneObject[] skill_flyBall_pointArr = [];
    public bool is_boss_skill_fly_ball_cast;

    public void playBossSkill_flyBall()
    {
        is_cast_skill_ing = is_boss_skill_fly_ball_cast = true;
        Perform(Skill);
        if (HasOtherLook)
            After(CastSeconds, skill_cast_now); // only the clip of the drone's own figure calls skill_cast_now by itself
    }

    /// <summary>Called by the clip "skill".</summary>
    public void skill_cast_now()
    {
        is_cast_skill_ing = false;
        if (!is_boss_skill_fly_ball_cast)
            return;
        is_boss_skill_fly_ball_cast = false;
        for (int i = 0; i < skill_flyBall_pointArr.Length; i++)
        {
            var way = Bursts.DirectionFromTo(skill_flyBall_pointArr[i].Position, Middle.Position);
            After(FirstBallSeconds + BallGapSeconds * i, () => ThrowBall(way));
        }
    }

    public void pet21SetBoom()
    {
        var damage = DamageUtil.DamageOfHeroSkill(MineShareOfAttack);
        LayMine(Object.Child("land_1")!, damage);
        LayMine(Object.Child("land_2")!, damage);
    }

    private void CastSpecialSkill()
    {
        if (
            curPetItem is not { Record.rarity: >= Rarity.Red }
            || !CountDown(ref pet_s_skill_tip, pet_s_skill_cd)
        )
            return;
        switch (Kind)
        {
            case Kind.pet_19 when pet_s_skill != null:
                SkillCasts.ShowFor(pet_s_skill, pet_s_skill_open_time);
                break;
            case Kind.pet_20:
                playBossSkill_flyBall();
                break;
            case Kind.pet_21:
                Perform(Skill);
                After(CastSeconds, pet21SetBoom);
                break;
        }
    }

    /// <summary>Throws a ball.</summary>
    private void ThrowBall(Vector2 way)
    {
        if (SkillCasts.Cast(skill_flyBall_pb, Middle.Position, FighterId.Player, damage: null) is { } ball)
            SkillCasts.Fly(ball.Object, way, BallFlightSeconds);
    }

    private static void LayMine(SceneObject place, DamageObj damage)
    {
        var mine = SkillCasts.Cast(Registry.OwnMine, place.Position, FighterId.Player, damage, AllyBox.Mine);
        if (mine != null)
            SkillCasts.LayOnFloor(mine.Object);
    }
}
