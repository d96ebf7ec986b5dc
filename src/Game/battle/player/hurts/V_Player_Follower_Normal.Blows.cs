/*
 * Works out what a monster's blow or elemental bullet does to the fighter. TakeBlow and
 * TakeElement both get the damage from Weigh, which picks the formula for hero, follower or other
 * player, then add shake and buffs and return the damage without taking it from his health.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float IceBulletFreezePercent = 15,
        FireBulletBurnPercent = 30;

    /// <param name="brought">The damage that the collider of the monster's weapon brings.</param>
    private DamageObj TakeBlow(V_Monster monster, DamageObj? brought)
    {
        var damage = Weigh(monster);
        if (IsHero && brought != null && (brought.damage > 0 || damage.damage > 0))
        {
            // The larger amount wins, but the kind of the brought damage is kept: 50 brought and
            // 80 weighed make 80 of the brought kind. The brought object itself is changed.
            brought.damage = Math.Max(brought.damage, damage.damage);
            damage = brought;
        }
        if (!monster.isBigBoss())
            ShakeForHit();
        if (IsHero)
            RiskCurse();
        // Comes after the choice of damage, since a miss or block cancels the extras and buffs
        // take their strength from the amount.
        checkAtkSpRoot(monster, damage);
        RiskCurse();
        return damage;
    }

    private DamageObj TakeElement(V_Monster monster, int hurtType)
    {
        var damage = Weigh(monster);
        // Every hurt type but FireBullet is treated as ice here.
        bool isFire = hurtType == HurtType.FireBullet;
        if (IsHero || (isFire && AsFollower != null))
            ShakeForHit();
        if (isFire && World.Chance.Percent(FireBulletBurnPercent))
            // The player burns, no matter who of his side was hit
            Registry.Player.addBuff(
                new BuffObj(BuffKey.Burn, BuffObj.SecondsOfRecord, damage.damage),
                alwaysLands: true
            );
        else if (!isFire && World.Chance.Percent(IceBulletFreezePercent))
            addBuff(new BuffObj(BuffKey.ShortFreeze, BuffObj.SecondsOfRecord), alwaysLands: true);
        return damage;
    }

    private DamageObj Weigh(V_Monster monster) =>
        IsHero ? DamageUtil.clacMonsterAtkPlayer(monster)
        : AsFollower != null ? DamageUtil.clacMonsterAtkFollowerFight(monster, AsFollower.Fighter)
        : DamageUtil.clacMonsterAtkOtherPlayer(monster);

    private void RiskCurse()
    {
        if (Registry.Player.BodyTools.HeadquartersAddsCurse())
            GiveBuff(BuffKey.Curse);
    }

    private static void ShakeForHit() => Util.shakeCamera(ShakeKind.Hurt, jolts: 2);
}
