using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// The radius round the boss in which the coming skill hurts, in world units; 0 for a skill that doesn't hurt around
    /// him.
    /// </summary>
    private float _outburstRadius;

    private readonly List<Playing> _marksOfCast = [];

    /// <summary>Called by the "cast" clip.</summary>
    public void castNow()
    {
        EventSounds.playMonsterAttackAudio(Kind, Object);
        Figure.Speed = 1;
        if (IsVolleyReady)
            ShootFan();
        if (_outburstRadius > 0)
        {
            OpenWeapon();
            World.Effects.Play("outburst", Position, scale: _outburstRadius, important: true);
        }
        _outburstRadius = 0;
        ReleaseReadiedSkills();
    }

    private void ReadyOutburst(int skill)
    {
        const float widest = 1.1f;
        bool isReady =
            Figure.State == MonsterState.Cast
            && nearWeaponBox != null
            && skill
                is not (
                    Skill.Pull
                    or Skill.Heal
                    or Skill.HealWhole
                    or Skill.Summon
                    or Skill.SummonOne
                    or Skill.BeetleDrop
                );
        _outburstRadius = isReady ? Math.Min(widest, MonsterReach.OfPlainAttack(this)) : 0;
        if (!isReady)
            return;
        Warnings.Cover(nearWeaponBox!, Position, _outburstRadius);
        _marksOfCast.Add(Warnings.Circle(Object, Position, _outburstRadius, SecondsUntilHit));
    }
}
