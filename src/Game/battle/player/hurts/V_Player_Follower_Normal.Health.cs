/*
 * Decides how much of a hit gets through and takes it from the fighter's health. The method hurt
 * first calls Protect, which rewrites the kind and amount of the DamageObj in place, and calls
 * LoseHealth unless the kind has become a miss, a block or an absorbed hit. LoseHealth then passes
 * the same object to the method for the kind of fighter. Since the object is shared, the number
 * shown afterwards is the reduced one.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float TintSeconds = 1,
        SavedHealthPercent = 30;
    private static readonly Colour HeroTint = new(221 / 255f, 125 / 255f, 60 / 255f),
        CompanionTint = new(188 / 255f, 61 / 255f, 61 / 255f);

    /// <summary>How many more hits do the fighter no harm, because his shield blocks them wholly.</summary>
    public int blockHasCount;
    public ref int BlocksLeft => ref blockHasCount;

    /// <summary>While the player practises in the tutorial, hits take no health.</summary>
    private static bool IsTutorialPractice => Registry.InControl == Guide.Practice;

    /// <summary>
    /// The order matters: a sure dodge comes first and so works even against hurts that pass
    /// protection, while invincibility, blocks and shield don't.
    /// </summary>
    private void Protect(int hurtType, DamageObj damage)
    {
        if (AsFollower != null && Buffs.getOneBuff(BuffKind.SureDodge) != null)
            damage.damageType = HitKind.Miss;
        if (damage.damageType == HitKind.Miss)
            return;
        if (HurtType.PassesProtection(hurtType))
        {
            if (AsHero is { SkillShieldLeft: > 0 })
                Registry.Hud?.ShowHint(LangUtil.getStr("这个护盾挡不住，快躲开！"), seconds: 3);
            return;
        }
        if (Buffs.getOneBuff(BuffKind.Invincible) != null)
        {
            (damage.damageType, damage.damage) = (HitKind.Invincible, 0);
            return;
        }
        if (BlocksLeft > 0)
        {
            if (--BlocksLeft == 0)
                closeBlockEffect();
            (damage.damageType, damage.damage) = (HitKind.BlockedByPlayersSide, 0);
        }
        if (AsHero is { SkillShieldLeft: > 0 })
        {
            // The bonus is added here because an absorbed hit doesn't reach LoseHealth, where
            // other hits get it.
            AsHero.DrainShield(InMechBattle(damage.damage));
            (damage.damageType, damage.damage) = (HitKind.Absorbed, 0);
        }
    }

    private void LoseHealth(int hurtType, DamageObj damage)
    {
        damage.damage = InMechBattle(damage.damage);
        if (AsHero != null)
            WoundHero(AsHero, hurtType, damage);
        else if (AsFollower != null)
            WoundFollower(AsFollower, damage);
        else if (AsOtherPlayer != null)
            WoundOtherPlayer(AsOtherPlayer, damage);
    }

    private void WoundFollower(V_FollowerFight follower, DamageObj damage)
    {
        FlashTint(sp, CompanionTint);
        if (!IsTutorialPractice)
        {
            // Whole-number halving drops the remainder: outside the realm, 101 becomes 50 with
            // this buff, and 25 is then handed to changeHp.
            if (Buffs.getOneBuff(BuffKind.HalfDamageTaken) != null)
                damage.damage /= 2;
            // A follower takes only a quarter of the damage: it is halved here, and once more in changeHp
            damage.damage = InRealm(damage.damage) / 2;
            follower.Fighter.changeHp(-damage.damage, showsGainInHud: false);
        }
        if (follower.Fighter.curHp <= 0)
            follower.playDead();
    }

    private void WoundOtherPlayer(V_OtherPlayer other, DamageObj damage)
    {
        FlashTint(sp, CompanionTint);
        if (!IsTutorialPractice)
            other.Fighter.changeHp(-damage.damage, showsGainInHud: false);
        other.updateHpBar();
        if (other.Fighter.curHp <= 0)
            other.playDead();
    }

    private void FlashTint(Drawable? part, Colour tint)
    {
        if (part == null)
            return;
        // An earlier fade that still ran would go on changing the same tint, so it is ended before
        // the new flash starts.
        World.Tweens.Kill(part);
        part.Tint = tint;
        World.Tweens.Tint(part, Colour.White, TintSeconds);
    }

    /// <summary>
    /// Outside the secret realm the share is null and the amount stays as it is.
    /// </summary>
    private static long InRealm(long amount) =>
        ShareInSecretRealm is { } rate ? RoundUp.Share(rate, amount) : amount;

    private static long InMechBattle(long amount)
    {
        float rate = Registry.MechBattleMonsterDamageBonus;
        return Registry.IsInMechBattle ? RoundUp.WithBonus(amount, rate) : amount;
    }
}
