/*
 * Adds the special effects of a monster's kind to its blow. checkAtkSpRoot sorts out blows that
 * bring none and passes the kind's two extras, each with its value, to checkOneSp, which gives a
 * buff, heals the monster or changes the hero's rage.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    /// <summary>Applies what is special to the monster's kind, such as poisoning the fighter or healing the monster.</summary>
    public void checkAtkSpRoot(V_Monster monster, DamageObj damageObj)
    {
        if (monster.IsBossOrElite() || damageObj.damageType is HitKind.Miss or HitKind.BlockedByPlayersSide)
            return;
        var profile = monster.KindProfile!;
        checkOneSp(monster, damageObj, profile.attack_sp, profile.attack_sp_value);
        checkOneSp(monster, damageObj, profile.attack_sp_2, profile.attack_sp_value_2);
    }

    /// <summary>
    /// An extra whose text contains "buff" is itself the key of the buff, and the damage of the
    /// blow goes along as the source of its strength.
    /// </summary>
    public void checkOneSp(V_Monster monster, DamageObj damageObj, string extra, string rageChange)
    {
        if (extra.Contains("buff", StringComparison.Ordinal))
            addBuff(new BuffObj(extra, BuffObj.SecondsOfRecord, damageObj.damage));
        else if (extra == MonsterSpecial.DrainsHealth && !monster.isDead)
            monster.suck_blood_now();
        else if (extra == MonsterSpecial.DrainsRage)
            ChangeRage(Impacts.ParseNumber(rageChange));
    }

    private void ChangeRage(float points)
    {
        // Only the hero has rage, so the extra does nothing to his companions.
        if (AsHero == null)
            return;
        AsHero.GainRage(points);
        Registry.Hud?.showPowerChangeNum(points.ToString(System.Globalization.CultureInfo.InvariantCulture));
    }
}
