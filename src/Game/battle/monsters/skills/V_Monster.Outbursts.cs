using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// What a boss lets go when it casts, and whom that hurts
public partial class V_Monster
{
    /// <summary>0 when the coming skill hurts nobody near it.</summary>
    private float _outburstRadius;

    /// <summary>Of a skill that it hasn't let go yet: it may fall before that.</summary>
    private readonly List<Playing> _marksOfCast = [];

    /// <summary>Called by the clip "cast".</summary>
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

    /// <summary>Who leans on a boss while he gathers his strength is hurt when it is let go.</summary>
    private void ReadyOutburst(int skill)
    {
        const float widest = 1.1f; // a shooter's attack reaches much further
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
