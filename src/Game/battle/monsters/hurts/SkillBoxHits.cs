/*
 * Decides what a skill's hit box does to a monster or a V_Destroy besides the damage: bursts,
 * sounds, buffs, splinters, fire on the floor or a mine. Both Strike methods choose by
 * box.HitBoxKind, and a kind without a case adds nothing and lets the damage follow.
 * V_Monster.Deliver calls the one for monsters and drops the hit when it returns false. The
 * DamageObj is the caller's own object, so a case may rewrite it in place, as QuarterOfHealth
 * does.
 */
namespace EmberWilds;

/// <summary>What the skills of the player and his allies do to a monster besides their damage.</summary>
public static class SkillBoxHits
{
    /// <summary>The limit for the damage of a blow that takes a quarter of a monster's health.</summary>
    private const long StrongestQuarter = 2_147_483_640;

    /// <summary>
    /// Lets a skill's hit box act on a monster that it has touched. Returns false when no damage follows.
    /// </summary>
    public static bool Strike(V_Monster monster, boss_skill_one_ball box, DamageObj damage)
    {
        var chance = monster.World.Chance;
        switch (box.HitBoxKind)
        {
            case AllyBox.LightningBall:
                Burst(box, Registry.LightningBallHit, "dian_boom_hurt");
                break;
            case AllyBox.FireBall:
                Burst(box, Registry.FireHit, "fire_boom_1");
                monster.Afflict(BuffKey.MonsterBleeding, blow: damage.damage);
                break;
            case AllyBox.IceBall:
                Burst(box, Registry.IceHit, "ice_boom");
                monster.Afflict(BuffKey.Freeze);
                break;
            case AllyBox.Splinter:
                // A splinter ends at the first monster it hits instead of flying on to the end of
                // its tween.
                UltimatePool.despawn(box.Object);
                break;
            case AllyBox.SplittingBlade:
                Split(box, damage, share: 0.5);
                break;
            case AllyBox.RevolverBlast:
                // For 0.2 s after a revolver's bullet has burst on this monster, the blast does it
                // no damage, so one shot doesn't hurt it twice.
                return !monster.isByNormalShooting;
            case AllyBox.StaggeringShot:
                EndIn(monster, box);
                break;
            case AllyBox.Chill:
                // The box does no damage whether or not the freeze comes, unlike Frost, which
                // hurts a monster in either case.
                if (chance.Percent(2))
                    monster.Afflict(BuffKey.Freeze);
                return false;
            case AllyBox.Frost:
                if (chance.Percent(49))
                    monster.Afflict(BuffKey.Freeze);
                break;
            case AllyBox.StunningShot:
                EndIn(monster, box);
                if (chance.Percent(19))
                    monster.Afflict(BuffKey.Stun);
                break;
            case AllyBox.FuryBlast:
                // The chance is drawn only when the set has its three pieces.
                if (Registry.Player.Equipment.FurySetStep >= SetStep.ThreePieces && chance.Percent(50))
                    LightFloor(monster);
                break;
            case AllyBox.QuarterOfHealth:
                Bursts.Play(Registry.PlainHit, monster.Middle.Position);
                // The weapon's result is overwritten, type included, so a critical hit turns plain
                // here. A maxHp of 1000 gives 250. Dividing by 4.0 keeps the fraction for
                // Math.Round, which takes halves to the even number: 10 / 4.0 = 2.5 gives 2.
                damage.damageType = HitKind.Plain;
                damage.damage = Math.Min(StrongestQuarter, (long)Math.Round(monster.Stats.maxHp / 4.0));
                break;
            case AllyBox.BlastThatLaysMine:
                if (Registry.Player.Equipment.LandMineSetStep >= SetStep.ThreePieces && chance.Percent(25))
                    LayMine(monster);
                break;
        }
        return true;
    }

    /// <summary>
    /// Lets a skill's hit box act on a thing that it has touched. Returns false when no damage follows.
    /// </summary>
    public static bool Strike(V_Destroy thing, boss_skill_one_ball box, DamageObj damage)
    {
        switch (box.HitBoxKind)
        {
            case AllyBox.LightningBall:
                Burst(box, Registry.LightningBallHit, "dian_boom_hurt");
                break;
            case AllyBox.FireBall:
                Burst(box, Registry.FireHit, "fire_boom_1");
                break;
            case AllyBox.IceBall:
                Burst(box, Registry.IceHit, "ice_boom");
                break;
            case AllyBox.SplittingBlade:
                Split(box, damage, share: 0.8);
                break;
            // These end without the burst that EndIn shows on a monster.
            case AllyBox.Splinter or AllyBox.StaggeringShot or AllyBox.StunningShot:
                UltimatePool.despawn(box.Object);
                break;
            case AllyBox.RevolverBlast:
                return !thing.isByNormalShooting;
            case AllyBox.Frost:
                return false;
        }
        return true;
    }

    /// <summary>
    /// The burst takes the box's place before the box goes back to the pool.
    /// </summary>
    private static void Burst(boss_skill_one_ball box, SceneObject? burst, string sound)
    {
        Bursts.Play(burst, box.Position);
        UltimatePool.despawn(box.Object);
        Audio_Util.Play(sound, box.Object);
    }

    /// <summary>
    /// The burst appears at the monster's middle, not where the shot is.
    /// </summary>
    private static void EndIn(V_Monster monster, boss_skill_one_ball box)
    {
        Bursts.Play(Registry.PlainHit, monster.Middle.Position);
        UltimatePool.despawn(box.Object);
    }

    /// <summary>
    /// Sends out up to three splinters, each from the blade's place and away from one of its marked
    /// points. A splinter carries the given share of the damage, rounded up: 101 at a share of 0.5
    /// gives 51, so a positive damage never falls to 0.
    /// </summary>
    private static void Split(boss_skill_one_ball blade, DamageObj damage, double share)
    {
        const float distance = 5,
            seconds = 2;
        var from = blade.Position;
        foreach (string point in (ReadOnlySpan<string>)["pos_1", "pos_2", "pos_3"])
        {
            // A blade without this point, or a splinter that can't be played, only makes for fewer
            // splinters.
            if (blade.Object.Child(point) is not { } behind)
                continue;
            var way = Bursts.DirectionFromTo(behind.Position, from);
            if (Bursts.Play(Registry.Hero.SplinterTemplate, from, Bursts.Degrees(way)) is not { } splinter)
                continue;
            var box = splinter.Get<boss_skill_one_ball>();
            // With a damage of its own the splinter isn't weighed by the caster's weapon in
            // Deliver, and its kind keeps it from splitting again.
            box.Damage = new(damage.damageType, (long)Math.Ceiling(damage.damage * share));
            box.SetHitBoxKind(AllyBox.Splinter);
            blade
                .World.Tweens.Move(splinter, from + way * distance, seconds)
                .Ease(Ease.Linear)
                .Then(() => UltimatePool.despawn(splinter));
        }
        // The blade goes last, because the loop still reads its points and its World.
        UltimatePool.despawn(blade.Object);
    }

    /// <summary>
    /// Lays a fire at the monster's feet for 5 s, which hurts in the player's name with a fifth of
    /// his attack. Nothing is armed when the fire can't be laid.
    /// </summary>
    private static void LightFloor(V_Monster monster)
    {
        const float shareOfAttack = 0.2f,
            seconds = 5;
        if (SkillCasts.Lay(Registry.Hero.player_floor_fire_pb, monster.getFootPos()) is not { } fire)
            return;
        SkillCasts.LetLive(fire, seconds);
        var damage = SkillCasts.DamageOfShare(shareOfAttack, Registry.Player.Attack);
        SkillCasts.Arm(fire.Get<boss_skill_one_ball>(), FighterId.Player, damage);
    }

    private static void LayMine(V_Monster monster)
    {
        const float shareOfAttack = 1.5f;
        Registry.Hero.HitBody.setLandBoom(shareOfAttack, isByStone: false, monster);
        Audio_Util.Play("skill1", monster.Object);
    }
}
