/*
 * Holds the steps of a hurt that differ for the player or touch his rage, his curse and the
 * camera. SufferAsHero replaces the damage of hazards before hurt goes on to protection and health
 * loss, and Weigh picks the damage formula that fits the fighter a monster strikes.
 */
namespace EmberWilds;

// What a hurt does to the player himself: his shield, his health, rage and curses
public partial class V_Player_Follower_Normal
{
    private void SufferAsHero(int hurtType, DamageObj damage)
    {
        // A toll from LossBy replaces both kind and amount. Without one, rescue fog is worked out
        // here: a threat of 0.25 and 1000 maxHp cost 250. Math.Max keeps a kit stronger than the
        // fog from making the damage negative.
        if (
            Hazards.LossBy(
                hurtType,
                Registry.Player.Health,
                Registry.Player.maxHp,
                Registry.Player.getCurDifficult(),
                ShareInSecretRealm
            ) is
            { } toll
        )
            (damage.damageType, damage.damage) = toll;
        else if (hurtType == HurtType.RescuePoisonFog)
            (damage.damageType, damage.damage) = (
                HitKind.Skill,
                (long)(Math.Max(0, RescueThreat(kitAgainstIt: KitKind.Giant)) * Registry.Player.maxHp)
            );
        if (Hazards.Shake(hurtType) is var (preset, count))
            Util.shakeCamera(preset, jolts: count);
        if (hurtType == HurtType.PoisonFog)
            openPosionBuffBoomEffect();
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

    private void ChangeRage(float points)
    {
        if (AsHero == null)
            return;
        AsHero.GainRage(points);
        Registry.Hud?.showPowerChangeNum(points.ToString(System.Globalization.CultureInfo.InvariantCulture));
    }

    private static void ShakeForHit() => Util.shakeCamera(ShakeKind.Hurt, jolts: 2);
}
