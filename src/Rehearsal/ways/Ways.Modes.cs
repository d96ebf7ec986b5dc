using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Rehearsal;

// The windows in which a challenge begins
public static partial class Ways
{
    private static Way[] Challenges =>
        [
            Forest("first", 1, []),
            Forest("half", 4, [0, 0, .35f]),
            Forest("won", 7, [0, 0, 0, 0, 0, 0, 0]),
            Mine("normal"),
            Mine("nightmare", "nightmare") with
            {
                Account = Account.Late,
            },
            new("abyss", Abyss) { Account = Account.Mid },
            new("abyss", Abyss, "nightmare") { Page = "nightmare", Account = Account.Late },
            new("graveyard", ToWorldMap, "mapMuDiBtn") { Account = Account.Mid },
            Realms("new", 1),
            Realms("known", 12, 12),
            Realms("far", 99, 147),
            Realms("", 12, 47, "mi_jing_B_choose_floor_btn") with
            {
                Layout = "realm_floors",
                CloseKey = "mi_jing_B_close_choose_floor_btn",
            },
            new("estimate", Abyss, "sweep") { Account = Account.Mid, Needs = Having(_ => GoDown(30)) },
        ];

    private static Way Forest(string page, int openDays, float[] health) =>
        new("forest", Travel(MapId.LumberCamp), Step.Talk(System_Name_All.go_forst))
        {
            Page = page,
            Account = Account.Mid with { Level = Consts.fa_mu_open_level },
            Needs = Having(_ =>
            {
                (sysObj!.curForstOpenDay, sysObj.curForstFightCount) = (openDays, 3);
                health.CopyTo(sysObj.curForstHpArr, 0);
                SaveUtil.saveForstInfo();
            }),
        };

    /// <param name="proficiency">From the third level on, the headquarters are open too.</param>
    private static Way Realms(string page, int proficiency, int record = 4, params Step[] steps) =>
        new("realms", [Travel(MapId.Camp), Step.Talk(System_Name_All.Mi_Jing), .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(_ =>
            {
                var account = sysObj!;
                (account.curMiJingALevel, account.curMiJingBFloorLevel) = (proficiency, record);
                account.curMiJingAExp = GdeRootUtil.Needed<GDEMiJingRootData>($"mi_jing_A_level_{proficiency}").exp;
                SaveUtil.saveMiJingInfo();
                playerObj!.itemListObj.pickItem(
                    new CollectObj(ItemKey.HeadquartersMap, 3, null, false),
                    false,
                    false,
                    false,
                    "no_log"
                );
            }),
        };

    private static Step Abyss => Step.Talk(System_Name_All.deep_hole_1000);

    private static Way Mine(string page, params Step[] steps) =>
        new("mine", [Travel(MapId.MineEntrance), Step.Talk(System_Name_All.kuang_dong_1000), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };

    private static void GoDown(int floor)
    {
        playerObj!.setCurDeepHole1000ProcessId(floor - playerObj.getCurDeepHole1000ProcessId());
        sysObj!.curHasRushDeepHoleCount = 1;
        SaveUtil.saveDeepHoleInfo();
    }

    /// <summary>The road there is the world map's own.</summary>
    private static Step Travel(int map) =>
        new(session =>
        {
            Hud.goToMap(map, Player_in_area_id.area0);
            session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
        });
}
