/*
 * Pays out a monster's death in two steps, which V_Monster.Kill calls in order. GivePerks handles
 * what only the player's own kill earns: a coin and two heals. Give then handles experience,
 * combo, the mode's counter, drops and the goals in KillCounts, or in survival the end of the
 * chapter. What GiveExp returns feeds both the number shown and the combo.
 */
namespace EmberWilds;

/// <summary>What the kill of a monster gives the player: heals, experience, combo, the mode's counters and drops.</summary>
public static partial class KillRewards
{
    /// <summary>
    /// The most experience that a boss gives every time. A boss that is worth more gives its own experience only for the
    /// first kill, and the usual amount afterwards.
    /// </summary>
    private const int OneTimeExp = 10_000;
    private const int ArenaExp = 10,
        FlatExp = 100,
        CoreExpPerRarity = 500;
    private const float ExpShownAfterSeconds = 0.12f;

    private static bool GivesNoExp => !ModeTraits.PaysExperience || Registry.Hero is { isDead: true };

    private static bool CountsCombos => Registry.InControl == Guide.Player && ModeTraits.HasCombos;

    public static void GivePerks(V_Monster monster, in MonsterHit hit)
    {
        if (!hit.IsByPlayer)
            return;
        float coinChance = Registry.Player.getAllStoneValFromEquipListByType(StoneKind.DropCoin);
        // The first test spares the random draw when no stone gives a chance. With a chance of
        // 0.2, a draw below 0.2 drops the coin.
        if (coinChance > 0 && coinChance > monster.World.Chance.Next())
            Util.dropOneItem(monster.Object, new CollectObj(ItemKey.Coins, 1));
        if (hit.HasTalents && !Registry.IsDriving && Registry.Player.Talents.killHealRate != 0)
            HitProcs.HealPlayer(Registry.Player.Talents.killHealRate);
        if (
            V_Player.IsInModeWithRunBuffs
            && Registry.Player.RunBuffs is { suck_blood: true, suck_blood_root: { } lifeSteal }
        )
            HitProcs.HealPlayer(share: lifeSteal.value_float);
    }

    public static void Give(V_Monster monster, in MonsterHit hit)
    {
        // Kills while driving or in a scene, and those of offspring, end here without experience
        // or counters. Only the world boss's map still gets its drop.
        if (Registry.IsDriving || Registry.InControl == Guide.Scene || monster.IsOffspring)
        {
            if (Registry.Player.getCurMapId() == MapId.WorldBoss)
                Drop(monster);
            return;
        }
        var gained = GiveExp(monster);
        if (gained.Amount > 0)
            ShowExp(monster, gained.Amount, hit.Origin);
        if (CountsCombos)
            Announce.To(() => Registry.Hud?.addOneNewComboKill(gained.WithoutBuff));
        CountForMode(monster);
        // With 2 deaths left, the first boss lowers the count to 1 and drops nothing; the second
        // lowers it to 0 and drops. At 0 the count is left alone, so a single boss drops as usual.
        if (!CountDownBosses(monster))
        {
            Drop(monster);
            if (!Registry.IsInSurvival)
                KillCounts.CountByBossKind(monster);
        }
        if (!Registry.IsInSurvival)
            KillCounts.CountGoals(monster, hit);
        else if (monster.IsBossOrElite())
            WinSurvivalChapter(monster);
    }

    private static GainedExperience GiveExp(V_Monster monster)
    {
        if (Registry.IsInSurvival)
            return default;
        // The mark for the first kill is asked for last, so a boss worth 10,000 or less doesn't
        // use it up. On a later kill the own worth is set to 0 before it reaches GainExp.
        if (
            monster.IsBossOrElite()
            && monster.OwnExperience > OneTimeExp
            && !Util.MarkFirstTime(monster.Object.Name + "_exp")
        )
            monster.OwnExperience = 0;
        if (GivesNoExp)
            return default;
        // The first rule that matches sets the amount, and these fixed amounts are paid without
        // regard to the monster's level. In a mutant fight of rarity 3 an elite gives 3 * 500 =
        // 1,500.
        if (Registry.IsInHuntingContest)
            return GiveAtAnyLevel(ArenaExp, ExperienceFrom.Kill);
        if (monster.StormsShelter || Registry.IsInLimitChallenge || Registry.IsInMine)
            return GiveAtAnyLevel(FlatExp, ExperienceFrom.Kill);
        if (Registry.IsInMutantFight && monster.IsElite)
            return GiveAtAnyLevel(Registry.Account.MutantRarity * CoreExpPerRarity, ExperienceFrom.CoreBattle);
        return Registry.Player.GainExp(
            monster.OwnExperience,
            monster.curLevel,
            monster.isBigBoss(),
            ExperienceFrom.Kill
        );
    }

    private static GainedExperience GiveAtAnyLevel(int exp, int experienceFrom) =>
        Registry.Player.GainExp(exp, experienceFrom);

    private static void ShowExp(V_Monster monster, int exp, Vector2 origin)
    {
        // Read now and not in the delayed call, so the number appears where the monster died even
        // if it moves meanwhile.
        var at = monster.Middle.Position;
        monster.After(
            ExpShownAfterSeconds,
            () => NumberUtil.showDamage(origin, new(HitKind.Experience, exp), at)
        );
    }

    /// <summary>Counts a boss's death. Returns true while another boss of the same fight has still to die.</summary>
    private static bool CountDownBosses(V_Monster monster) =>
        monster.isBigBoss() && Registry.DoubleBossDeathsLeft > 0 && --Registry.DoubleBossDeathsLeft > 0;

    private static void Drop(V_Monster monster)
    {
        // Has to run first, as the next line relies on dropSerObj not being null.
        monster.Stats.genDropObj();
        Util.dropItem(monster.Object, monster.Stats.dropSerObj!);
    }
}
