/*
 * Rolls the super affixes of an item when a hit lands. checkCastSkillByAttack rolls once per affix
 * and then tries two ways to use it: HelpOwner, which is held back by a rest time, and
 * ActOnMonster, which isn't but needs a monster. An affix type handled in neither simply does
 * nothing. The beginner's bonus kept here also raises the chances of accessories.
 */
namespace EmberWilds;

// Super affixes are bonuses that act only on some hits
public partial class V_Player_Follower_Normal
{
    private const int LastBeginnerLevel = 20;
    private const float BoltDelaySeconds = 0.2f,
        BleedingSecondsPerPoint = 2,
        LuckPerLevel = 0.0025f;

    /// <summary>Game time after which an affix may help the fighter again.</summary>
    public float nextFireEpicTime;

    /// <summary>Seconds that an affix rests after it has helped the fighter.</summary>
    public float fireEpicSkip = 0.5f;

    /// <summary>
    /// Level 5 leaves 15 levels, which makes BeginnersLuck 0.0025 * 15 = 0.0375; from level 20 on
    /// both are 0.
    /// </summary>
    private static int BeginnerLevelsLeft => Math.Max(0, LastBeginnerLevel - Registry.Player.curLevel);

    /// <summary>A new player's bonus on the chance that an accessory or lightning goes off.</summary>
    private static float BeginnersLuck => LuckPerLevel * BeginnerLevelsLeft;

    /// <summary>
    /// One moment in Registry governs this, so invincibility from any source that calls
    /// BeginInvincibilityRest holds back the others.
    /// </summary>
    private bool MayBeInvincible => Clock.Now > Registry.InvincibleAgainAt;

    public void RollAffixes(CollectObj? item, Vector2 pos, V_Monster? monster)
    {
        checkCastSkillByAttack(item?.SuperAffix1, pos, monster);
        checkCastSkillByAttack(item?.SuperAffix2, pos, monster);
    }

    public void checkCastSkillByAttack(GDEEquipEpicRootData? affix, Vector2 hitAt, V_Monster? monster)
    {
        if (affix == null)
            return;
        // value1_float is the chance and value1_ps the strength or seconds; don't mix them up.
        float chance = affix.value1_float + (affix.type == SuperAffix.Lightning ? BeginnersLuck : 0);
        if (World.Chance.Next() > chance)
            return;
        // HelpOwner runs only after the rest is over, and returns false for affixes that it
        // doesn't handle, so those don't use up the rest.
        if (Clock.Now > nextFireEpicTime && HelpOwner(affix, hitAt))
            nextFireEpicTime = Clock.Now + fireEpicSkip;
        if (monster != null)
            ActOnMonster(affix, monster);
    }

    /// <summary>Strikes a place with a small lightning bolt.</summary>
    public void playSkill_1(float shareOfAttack, Vector2 hitAt) =>
        After(
            BoltDelaySeconds,
            () =>
            {
                // Runs after the delay: the damage is worked out at the strike, while the place is
                // still that of the hit. The sound plays only if the bolt was cast.
                if (SkillCasts.StrikeWithLightning(hitAt, DamageUtil.DamageOfHeroSkill(shareOfAttack)))
                    Audio_Util.Play(SkillCasts.BoltSound, Object);
            }
        );

    /// <summary>Sets off the affix if it is one that helps its owner.</summary>
    private bool HelpOwner(GDEEquipEpicRootData affix, Vector2 pos)
    {
        switch (affix.type)
        {
            case SuperAffix.Lightning:
                playSkill_1(shareOfAttack: affix.value1_ps, pos);
                return true;
            case SuperAffix.BlockNextHits:
                // Rounded up, so a value of 1.2 blocks 2 hits.
                openBlockEffect(blocks: (int)MathF.Ceiling(affix.value1_ps));
                return true;
            case SuperAffix.MoveSpeedUp:
                GiveBuff(BuffKey.MoveSpeedUp, seconds: affix.value1_ps);
                return true;
            case SuperAffix.Regeneration:
                GiveBuff(BuffKey.Regeneration, seconds: affix.value1_ps);
                return true;
            // During the rest this case doesn't match, PlainBuffOf finds nothing either, and the
            // affix returns false without starting the affix rest.
            case SuperAffix.Invincible when MayBeInvincible:
                GiveBuff(BuffKey.Invincible);
                SkillCasts.BeginInvincibilityRest();
                return true;
        }
        if (PlainBuffOf(affix.type) is not { } key)
            return false;
        GiveBuff(key);
        return true;
    }

    /// <summary>
    /// Lists the affixes whose buff is given without seconds of its own. Null means that the type
    /// doesn't help the owner.
    /// </summary>
    private static string? PlainBuffOf(int affixType) =>
        affixType switch
        {
            SuperAffix.BlockUp => BuffKey.BlockUp,
            SuperAffix.AttackSpeedUp => BuffKey.AttackSpeedUp,
            SuperAffix.AttackUp => BuffKey.AttackUp,
            SuperAffix.DefenceUp => BuffKey.DefenceUp,
            SuperAffix.HitRateUp => BuffKey.HitRateUp,
            SuperAffix.DodgeUp => BuffKey.DodgeUp,
            _ => null,
        };

    private void ActOnMonster(GDEEquipEpicRootData affix, V_Monster monster)
    {
        switch (affix.type)
        {
            case SuperAffix.Stun:
                monster.Afflict(BuffKey.Stun, seconds: affix.value1_ps);
                break;
            case SuperAffix.Freeze:
                monster.Afflict(BuffKey.Freeze, seconds: affix.value1_ps);
                break;
            case SuperAffix.AttackDown:
                monster.Afflict(BuffKey.AttackDown, seconds: affix.value1_ps);
                break;
            case SuperAffix.Bleeding:
                // A value of 3 bleeds for 6 seconds, based on a hero skill at the full attack.
                monster.Afflict(
                    BuffKey.MonsterBleeding,
                    BleedingSecondsPerPoint * affix.value1_ps,
                    blow: DamageUtil.DamageOfHeroSkill(shareOfAttack: 1).damage
                );
                break;
            // A second roll on top of the affix's chance: 0.2 becomes 0.1 in all. This case and
            // GainRage serve the fighter, but since they stand here they need a monster and ignore
            // the rest.
            case SuperAffix.Cleanse when World.Chance.Percent(50):
                clearAllDebuffBySkill();
                break;
            case SuperAffix.GainRage:
                ChangeRage(points: affix.value1_ps);
                break;
        }
    }
}
