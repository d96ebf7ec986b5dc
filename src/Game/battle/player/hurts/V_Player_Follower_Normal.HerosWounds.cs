/*
 * Takes a hit's damage from the player and settles whether he dies of it. WoundHero shows the hit,
 * shrinks the damage in the secret realm, lowers the health and lets the hero remark on it. At
 * zero health CheatsDeath gets a last say before playDead.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    /// <summary>Whether the talent that saves the player from death has been used up in this life.</summary>
    public bool isNoDead;
    public ref bool HasCheatedDeath => ref isNoDead;

    private void WoundHero(V_Player hero, int hurtType, DamageObj damage)
    {
        EventSounds.PlayFightMusic();
        if (Registry.IsInGuildMine && Registry.MiningSecondsLeft > 0)
        {
            Registry.MiningSecondsLeft = 0;
            hero.Movement.playIdleAnim();
        }
        if (!Registry.IsDriving && !hero.IsGiant)
        {
            foreach (
                var part in (ReadOnlySpan<Drawable?>)
                    [sp, hero.playerHandSp, hero.playerHand_A_Sp, hero.playerHand_B_Sp]
            )
                FlashTint(part, HeroTint);
            hero.Movement.Flinch();
        }
        // Done before the cry, so that its strength follows the reduced damage.
        if (!IsTutorialPractice)
            damage.damage = InRealm(damage.damage);
        hero.Wounds.Cry(Object, (float)damage.damage / Registry.Player.maxHp, Clock.Now);
        if (!IsTutorialPractice)
        {
            Registry.Player.changeHp(-damage.damage);
            // Must follow changeHp, since the remark depends on the health that is left.
            RemarkOnWound(damage.damage);
        }
        if (Registry.Player.Health == 0 && !CheatsDeath(hurtType))
            hero.playDead();
    }

    private static void RemarkOnWound(long damage)
    {
        const float Grave = 0.15f,
            Little = 0.25f;
        // With 1000 maxHp, health below 250 brings the near-death remark, even after a small hit.
        // Otherwise the hit must take more than 150 to be remarked on.
        if (Registry.Player.Health < Registry.Player.maxHp * Little)
            HeroWords.RemarkOn(HeroMoment.NearDeath);
        else if (damage > Registry.Player.maxHp * Grave)
            HeroWords.RemarkOn(HeroMoment.Wounded);
    }

    /// <summary>
    /// Call it only at zero health, because success uses up the talent and heals. HasCheatedDeath
    /// then blocks a second rescue until reset clears it.
    /// </summary>
    private bool CheatsDeath(int hurtType)
    {
        float rate = Registry.Player.Talents.noDeadRate;
        if (Registry.IsInSurvival || rate == 0 || hurtType == HurtType.TimeIsUp || HasCheatedDeath)
            return false;
        if (World.Chance.Next() >= rate)
            return false;
        HasCheatedDeath = true;
        Audio_Util.Play("player_heal", Object);
        Registry.Player.ApplyEffect(ItemEffect.Heal, SavedHealthPercent, withoutHealBonus: true);
        return true;
    }
}
