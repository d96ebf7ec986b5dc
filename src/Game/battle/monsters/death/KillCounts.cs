/*
 * Feeds a kill into achievements, daily quests, titles, the season pass, the one-day contest and
 * the new-year event. KillRewards.Give calls both public methods outside survival: CountByBossKind
 * only when no other boss of the fight has still to die, CountGoals in either case. CountGoals
 * goes through pass, titles, contest and event in that order.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>Counts a kill for achievements, quests, titles and contests.</summary>
public static class KillCounts
{
    /// <summary>The number under which the new-year event counts a kill by any means.</summary>
    public const int AnyKill = 11;

    private const int ByBlow = 12,
        ByRifle = 13,
        ByCrossbow = 14,
        ByHandgun = 15;

    public static void CountByBossKind(V_Monster monster)
    {
        if (monster.isBigBoss())
            Registry.Player.Achievements.check_Achieve_kill_boss_count();
        else if (monster.IsElite)
        {
            Registry.Player.Achievements.check_Achieve_kill_little_boss_count();
            Registry.Player.DailyQuests.CountDeed(DailyQuestKind.KillLittleBoss);
        }
        else
        {
            Registry.Player.Achievements.check_Achieve_kill_monster_count();
            Registry.Player.DailyQuests.CountDeed(DailyQuestKind.KillMonster);
        }
    }

    public static void CountGoals(V_Monster monster, in MonsterHit hit)
    {
        if (hit.IsByBystander)
            return;
        if (hit.IsByPlayer && hit.IsCritical)
            Registry.Player.Achievements.check_Achieve_crtical_kill_monster_count();
        CountForPass(monster, hit);
        if (hit.IsByPlayer)
            Registry.Player.Titles.NoteChange(TitleKind.Kills);
        // Comes before the event's check, which ends the method when the event isn't running.
        CountForContest(Registry.Account.OneDayContest);
        if (Registry.Player.NewYearEvent is not { isFire: true } newYear)
            return;
        // Counts under 11 for any kill, and a second time under 12 to 15 if the player's own
        // weapon made it. A rifle kill thus adds to 11 and 13.
        newYear.CountDeed(NewYearQuestKind.KillMonster, AnyKill);
        if (hit.CountsAsOwnWeapon && NewYearWay(hit) is { } way)
            newYear.CountDeed(NewYearQuestKind.KillMonster, way);
    }

    private static void CountForPass(V_Monster monster, in MonsterHit hit)
    {
        var pass = Registry.Account.SeasonQuests;
        pass.CountDeed(PassQuestKind.KillMonster);
        int nature = monster.KindProfile?.target_type ?? 0;
        if (nature == TargetKind.Animal)
            pass.CountDeed(PassQuestKind.KillAnimal);
        else if (nature == TargetKind.Human)
            pass.CountDeed(PassQuestKind.KillHuman);
        // Doesn't depend on the nature above, so one kill can count as monster, human, raider and
        // weapon kill together.
        if (monster.StormTarget != null)
            pass.CountDeed(PassQuestKind.KillRaider);
        if (hit.CountsAsOwnWeapon && Registry.Player.Weapons.InHand?.Record is { } weapon)
        {
            string family = weapon.sub_type.ToString(CultureInfo.InvariantCulture);
            pass.CountDeed(PassQuestKind.KillWithWeapon, count: 1, weapon.type, family);
        }
    }

    private static void CountForContest(FunRankService contest)
    {
        if (contest is not { isOpen: true, KindToday: FunContestKind.Defeating })
            return;
        // Raises the count before the test, so a report carries a total that is a multiple of
        // KillsInReport. The save below runs after each counted kill, reported or not.
        if (++contest.todayKillCount % FunRankService.KillsInReport == 0)
            MyHttpUtil.updateFunRank(contest.todayKillCount);
        SaveUtil.saveFunRankData();
    }

    private static int? NewYearWay(in MonsterHit hit)
    {
        // A blow is settled before the weapon is looked at. For other hits the weapon in hand
        // decides, and one that fits no arm, or none at all, gives null and counts under AnyKill
        // only.
        if (hit.Way == HitWay.Blow)
            return ByBlow;
        return Registry.Player.Weapons.InHand?.Record switch
        {
            { sub_type: WeaponFamily.Rifle or WeaponFamily.Carbine or WeaponFamily.MachineGun } => ByRifle,
            { sub_type: WeaponFamily.Crossbow or WeaponFamily.RepeatingCrossbow } => ByCrossbow,
            { type: EquipType.Handgun } => ByHandgun,
            _ => null,
        };
    }
}
