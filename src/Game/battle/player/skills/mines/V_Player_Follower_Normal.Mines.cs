/*
 * Lays land mines for a fighter. setLandBoom settles the damage, the place and whether there are
 * two mines, then LayMine casts each one and gives it a lightning or frost charge. Talents count
 * only for the hero's mines at his own feet outside survival, so hasTalents is worked out once and
 * passed along.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private static readonly Vector2 BelowTheFeet = new(0, -0.08f),
        Aside = new(0.2f, 0);

    /// <param name="isByStone">Whether an accessory in the fighter's gear lays the mine.</param>
    /// <param name="monster">
    /// The monster at whose feet the mine lies; null for a mine at the fighter's own feet.
    /// </param>
    public void setLandBoom(float shareOfAttack, bool isByStone = false, V_Monster? monster = null)
    {
        if (Registry.Player.Equipment.LandMineSetStep == SetStep.AllFivePieces)
            ProfitFromMineSet();
        bool hasTalents = IsHero && monster == null && !Registry.IsInSurvival;
        float chanceOfSecond = Registry.Player.Talents.skill1_up_rate;
        // The roll is compared with <=, so without the test for 0 a roll of exactly 0 would lay a
        // pair for a player who lacks the talent.
        bool isPair = hasTalents && !isByStone && chanceOfSecond != 0 && World.Chance.Next() <= chanceOfSecond;
        var damage = MineDamage(shareOfAttack);
        // Raised before laying, because both mines of a pair get this same damage object.
        if (hasTalents)
            damage.damage = RoundUp.WithBonus(damage.damage, Registry.Player.Cores.MineDamageBonus);

        var place = (monster?.Feet ?? Feet).Position + BelowTheFeet;
        // Set after the cast because OnSpawned clears the flag. The second mine needs none: a pair
        // is possible only when monster is null.
        LayMine(isPair ? place - Aside : place, damage, hasTalents)?.isSubForEqGroup = monster != null;
        if (isPair)
            LayMine(place + Aside, damage, hasTalents);
    }

    private static void ProfitFromMineSet()
    {
        Registry.Player.addBuff(new BuffObj(BuffKey.GearSetCriticalUp, BuffObj.SecondsOfRecord));
        // A reload already under way is left alone rather than started over.
        if (!Registry.Hero.IsReloading)
            Registry.Player.Weapons.InHand?.Reload();
    }

    private DamageObj MineDamage(float shareOfAttack) =>
        IsHero ? DamageUtil.DamageOfHeroSkill(shareOfAttack)
        : AsFollower != null ? DamageUtil.clacFollowerSkill(shareOfAttack, AsFollower.Fighter)
        : DamageUtil.clacOtherPlayerSkill(shareOfAttack);

    private land_boom? LayMine(Vector2 at, DamageObj damage, bool hasTalents)
    {
        if (SkillCasts.Cast(Registry.OwnMine, at, caster: OwnId, damage, AllyBox.Mine) is not { } record)
            return null;
        SkillCasts.LayOnFloor(record.Object);
        var mine = record.Object.Get<land_boom>();
        var talents = Registry.Player.Talents;
        // With both talents, lightning wins and the mine gets no frost.
        if (hasTalents && talents.skill1_dianqiu_count > 0)
            mine.ChargeWithLightning(balls: talents.skill1_dianqiu_count);
        else if (hasTalents && talents.MineFrostSeconds > 0)
            mine.ChargeWithFrost(talents.MineFrostSeconds);
        return mine;
    }
}
