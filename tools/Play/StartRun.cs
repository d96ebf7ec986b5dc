using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>An account that has never played, from the title through the tutorial and three chapters into the shelter.</summary>
internal static class StartRun
{
    private const int MostDeaths = 15,
        FirstChapterFromShelter = 4;

    private static readonly int[] Road = [1, MapId.DispatchRoom, 2, MapId.Camp, 3, MapId.Shelter];

    public static Run Of() => new("start", new SessionSetup { Account = Account.First }, Play);

    private static void Play(Trial trial)
    {
        var player = trial.Player;
        player.Dodges = Environment.GetEnvironmentVariable("DODGE") != "0"; //PROBE
        string last = ""; //PROBE
        trial.Session.BeforeFrame += () => { var r = trial.Session.Player; if (Environment.GetEnvironmentVariable("SWORD") == "1" && r.Weapons.weaponArr[0]?.data_key == "eq_near5_3_4") player.OnlySlot = 0; else player.OnlySlot = null; var b = TestPlayer.Living.FirstOrDefault(m => m.isBoss()); string now = $"map {r.getCurMapId()} {r.getCurAreaId()} lv {r.curLevel} deaths {player.Deaths} boss {b?.Object.Name} {b?.curLevel} {b?.monsterObj.maxHp} held {MyGameGolbal.isGuide == 1 && b != null} {r.Weapons.weaponArr[0]?.data_key}"; if (now != last) File.AppendAllText(Environment.GetEnvironmentVariable("LOG")!, $"{trial.Seconds:0} {last = now} hp {r.curHNew}/{r.maxHp} ammo {r.Weapons.weaponArr[1]?.bulletCount} pots {r.itemListObj.getItemCount("hp1", true)}\n"); }; //PROBE
        foreach (var (map, next) in Road.Zip(Road.Skip(1)))
        {
            player.PlayUntil(() => !IsOn(map) || player.Deaths > MostDeaths);
            if (!IsOn(next))
                throw player.Failure(
                    IsOn(map) ? "the player dies again and again" : $"map {map} doesn't lead to {next}"
                );
        }
        player.PlayUntil(() => Entrance.HasArrived && MyGameGolbal.isGuide != 1);
        var record = trial.Session.Player;
        if (!record.isOpenBaseCity || record.getChapterProcessId(0) != FirstChapterFromShelter)
            throw player.Failure("the shelter isn't his, or chapter 4 isn't the next");
    }

    private static bool IsOn(int map) => MyGameGolbal.TMP_CUR_MAP_SCENE == MapScenes.Of(map);
}
