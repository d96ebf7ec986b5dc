/*
 * Chooses the template that a spawn point brings. spawnOneMonster calls Drawn when it gets a
 * filled list of kinds, and Own otherwise. Both steer away from kinds that IsBanned names, but
 * specialMonsterPb, mutant fights, event guests and the survival island of the boss are settled
 * before that check.
 */
namespace EmberWilds;

public partial class SpawnPoint
{
    private SceneObject? Own()
    {
        if (specialMonsterPb != null)
            return specialMonsterPb;
        string ofArea = Registry.AreaRecord?.pb_monster_key ?? Noted.Null;
        // The area's names are parsed even for a fixed monsterName, since they also supply the
        // replacement for a banned kind; an unknown name makes Enum.Parse throw.
        var kinds = Array.ConvertAll(
            ofArea == Noted.Null ? ["peopleA"] : ofArea.Split('|'),
            Enum.Parse<Monster_All_Pb>
        );
        var kind =
            monsterName != Monster_All_Pb.rnd_area_monster ? monsterName : kinds[Util.rndInt(0, kinds.Length)];
        return Registry.CurrentMap.InPlaceOf(
            Util.getMonsterPb(IsBanned(kind) ? kinds.FirstOrDefault(other => !IsBanned(other)) : kind)
        );
    }

    /// <param name="isLeader">Whether this is the first elite of its wave.</param>
    private SceneObject? Drawn(List<SceneObject> kinds, bool refusesShooters, bool isLeader)
    {
        if (Registry.IsInMutantFight)
            return kinds[Registry.Account.MutantKind - 1];
        if (isLeader && GuestOfEvent() is { } guest)
            return World.Templates.Find(guest);
        // The seasons take the first three bosses in turn: seasons 1, 2, 3 and 4 give places 0, 1,
        // 2 and 0. Adding BossesOfSurvival keeps season 0 from giving a negative index.
        if (Registry.IsInSurvival && Registry.SurvivalIsland == SurvivalIsland.OfBoss)
            return Registry.CurrentMap.monsterLittleBossPbArr[
                (Registry.Account.SurvivalSeason - 1 + BossesOfSurvival) % BossesOfSurvival
            ];
        var fit = kinds.FindAll(kind =>
            !(refusesShooters && SpawnKinds.Shoots(kind)) && !IsBanned(kind.Get<V_Monster>().Kind)
        );
        // If nothing fits, the whole list serves, so a monster still comes even where shooters
        // were refused.
        var choice = fit.Count > 0 ? fit : kinds;
        return choice[Util.rndInt(0, choice.Count)];
    }

    [TemplateName]
    private static string? GuestOfEvent()
    {
        if (Registry.IsBreakingUpMeeting && Registry.VendingMachineEvent is { IsOpen: true })
            return "LoadPrefab/monster_pb/little_boss/bigmen_little_boss";
        if (
            !(Registry.IsBreakingUpMeeting || Registry.IsVisiting)
            || Registry.HolidayEvent is not { IsOpen: true }
        )
            return null;
        return AnyUnicorn();
    }

    private static string AnyUnicorn() =>
        Util.rndInt(0, 3) switch
        {
            1 => "LoadPrefab/monster_pb/little_boss/du_jiao_shou_blue_little_boss",
            2 => "LoadPrefab/monster_pb/little_boss/du_jiao_shou_green_little_boss",
            _ => "LoadPrefab/monster_pb/little_boss/du_jiao_shou_red_little_boss",
        };
}
