/*
 * Sets off the accessories fixed in an item. RollStones tries both in turn, checkCastSkillByStone
 * checks the rest and the chance, and CastStone carries out the effect and says whether there was
 * one, since only then does the rest begin. Sticky bombs go on after the call: StickBombTo sets
 * timers on the monster, and the last one calls BlowUp.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float StoneRestSeconds = 0.5f,
        StoneRestLessPerBeginnerLevel = 0.02f,
        StoneMineShareOfAttack = 0.88f,
        FuseSeconds = 2;
    private const string FuseSound = "ready_boom";

    public float nextCanFireByStoneTime;
    public float nextCanFireByStoneSkip = StoneRestSeconds;

    /// <summary>
    /// If the first accessory goes off, its rest blocks the second for the same hit.
    /// </summary>
    public void RollStones(CollectObj? item, V_Monster? monster)
    {
        checkCastSkillByStone(item?.FirstStone, monster);
        checkCastSkillByStone(item?.SecondStone, monster);
    }

    public void checkCastSkillByStone(CollectObj? stone, V_Monster? monster)
    {
        // Worked out anew at each call, so a value set from outside doesn't last. At level 10 the
        // rest is 0.5 - 0.02 * 10 = 0.3 seconds.
        nextCanFireByStoneSkip = StoneRestSeconds - StoneRestLessPerBeginnerLevel * BeginnerLevelsLeft;
        if (stone?.StoneRecord is not { } record || Clock.Now < nextCanFireByStoneTime)
            return;
        // CastStone must stay on the right of &&, as it runs the effect and not just a test.
        if (World.Chance.Next() <= BeginnersLuck + record.value1_float && CastStone(record, monster))
            nextCanFireByStoneTime = Clock.Now + nextCanFireByStoneSkip;
    }

    /// <summary>Sets off the accessory's effect.</summary>
    private bool CastStone(GDEStoneRootData stone, V_Monster? monster)
    {
        int balls = (int)MathF.Ceiling(stone.value1_ps);
        switch (stone.type)
        {
            // Stands before the range below, which also covers these two kinds: they are refused
            // while the rest after invincibility lasts.
            case StoneKind.ResetAllSkills or StoneKind.ResetShield when !MayBeInvincible:
                return false;
            // The reset kinds must keep consecutive numbers, because the distance from the first
            // one is the skill to reset.
            case >= StoneKind.ResetAllSkills and <= StoneKind.ResetShield when IsHero:
                Registry.Hud?.clearSkillCd(stone.type - StoneKind.ResetAllSkills); // 0 stands for all four skills
                return true;
            case StoneKind.LayMine:
                setLandBoom(StoneMineShareOfAttack, isByStone: true);
                return true;
            case StoneKind.FireBalls:
                playSkill_cast_ball(BallKind.Fire, balls);
                return true;
            case StoneKind.LightningBalls:
                playSkill_cast_ball(BallKind.Lightning, balls);
                return true;
            case StoneKind.IceBalls:
                playSkill_cast_ball(BallKind.Ice, balls);
                return true;
            case StoneKind.StickyBomb when monster != null && !monster.isBigBoss():
                StickBombTo(monster);
                return true;
            case StoneKind.Smoke when monster != null:
                // The template comes from the hero even when a follower casts, while OwnId still
                // names the real caster.
                var smoke = Registry.Hero.player_smoke_ball_pb;
                SkillCasts.Cast(smoke, monster.Feet.Position, caster: OwnId, damage: null, AllyBox.Smoke);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Fixes a bomb to a monster.</summary>
    private void StickBombTo(V_Monster monster)
    {
        Audio_Util.Play(FuseSound, Object);
        var bomb = Bursts.Play(Registry.ReadyCharge, monster.Middle.Position, state: "ready_boom_2s");
        if (bomb?.Get<Effect>() is { } picture)
        {
            // Keeps the picture on the monster as it moves.
            picture.Follows = monster.Middle;
            picture.After(FuseSeconds, () => picture.Follows = null); // otherwise the pooled effect would follow this monster at its next use
        }
        // Plays the fuse again after 1 second; the bomb goes off after 2, even if no picture could
        // be shown.
        WhileThere(FuseSeconds / 2, () => Audio_Util.Play(FuseSound, Object));
        WhileThere(FuseSeconds, () => BlowUp(monster));

        void WhileThere(float seconds, Action call) =>
            monster.After(
                seconds,
                () =>
                {
                    // Checked when the time is up: a monster that is switched off or a fighter who
                    // is gone by then cancels the sound or blast.
                    if (monster.IsSwitchedOn && Exists)
                        call();
                }
            );
    }

    private void BlowUp(V_Monster monster)
    {
        Audio_Util.Play(FuseSound, Object);
        Audio_Util.Play("oil_dead", Object);
        var blast = Registry.Hero.player_boom_ball_pb;
        // The monster's place and the fighter's attack are read now, not when the bomb was fixed.
        SkillCasts.Cast(
            blast,
            monster.Feet.Position,
            caster: OwnId,
            SkillCasts.DamageOfShare(shareOfAttack: 1, getCurAtk())
        );
    }
}
