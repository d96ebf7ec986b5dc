/*
 * Leads to the challenge modes: forest, mine, abyss, limit, graveyard and archery, and to the
 * question at the rainbow. A helper for a mode joins the route with the page and, where progress
 * matters, with a setup that writes it into Registry.Account and saves it. Travel changes the map
 * for the modes whose people stand elsewhere, and CarryCrossbow arms the player for limit and
 * archery.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// A with expression replaces what a helper has set, as "veteran" does to get an account of
    /// level 100.
    /// </summary>
    private static Way[] Challenges =>
        [
            Forest("first", openDays: 1, health: []),
            Forest("half", openDays: 4, health: [0, 0, .35f]),
            Forest("won", openDays: 7, health: [0, 0, 0, 0, 0, 0, 0]),
            Mine("normal"),
            Mine("nightmare", "nightmare") with
            {
                Account = Account.Late,
            },
            new("abyss", Abyss) { Account = Account.Mid },
            new("abyss", Abyss, "nightmare") { Page = "nightmare", Account = Account.Late },
            Limit("first", level: 1, nextGift: 0),
            Limit("free", level: 41, nextGift: 45),
            Limit("veteran", level: 71, nextGift: 75) with
            {
                Account = Account.Mid with { Level = 100 },
            },
            new("graveyard", ToWorldMap, "mapMuDiBtn") { Account = Account.Mid },
            new("confirm", Step.Talk(System_Name_All.cai_hong))
            {
                Page = "rainbow",
                Account = Account.Mid,
                Needs = Having(_ => SaveUtil.OpenFacility(System_Name_All.cai_hong)),
                CloseKey = "twiceCancelBtn",
            },
            Archery("archery", "beginner", course: 1, floor: 0),
            Archery("archery", "master", course: 30, floor: 297),
            Archery(
                "archery_week",
                "third",
                course: 4,
                floor: 21,
                Step.Call(ArcheryWeek.EarnTodaysGift),
                "speed_battle_reward_btn"
            ) with
            {
                CloseKey = "speed_battle_reward_close_btn",
            },
            new("estimate", Abyss, "sweep") { Account = Account.Mid, Needs = Having(_ => GoDown(floor: 30)) },
        ];

    private static Way Forest(string page, int openDays, float[] health) =>
        new("forest", Travel(MapId.LumberCamp), Step.Talk(System_Name_All.go_forst))
        {
            Page = page,
            Account = Account.Mid with { Level = Consts.LumberCampOpensAt },
            Needs = Having(_ =>
            {
                (Registry.Account.ForestDay, Registry.Account.ForestFightsLeft) = (
                    openDays,
                    DailyTries.Forest
                );
                // Copies from index 0 and leaves the entries behind the given ones as they were.
                // For "half", the first two become 0 and the third .35; an empty array changes
                // nothing. An array longer than ForestBossHealth would throw.
                health.CopyTo(Registry.Account.ForestBossHealth, 0);
                SaveUtil.SaveForest();
            }),
        };

    /// <param name="nextGift">0 = the first gift, which is for level 1.</param>
    private static Way Limit(string page, int level, int nextGift) =>
        new("limit", Travel(MapId.Camp), Step.Talk(System_Name_All.Ji_Xian))
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(_ =>
            {
                (Registry.Account.LimitChallengeProficiency, Registry.Account.NextLimitChallengeMilestone) = (
                    level,
                    nextGift
                );
                // The row gives the bounds of the level's experience, and the account gets the
                // middle: from 1000 to 1400 it would be 1200. The best time grows with the level,
                // so level 41 gets 246 seconds.
                var row = GdeRootUtil.Needed<GDEJiXianRootData>($"ji_xian_level_{level}");
                (Registry.Account.LimitChallengeExperience, Registry.Account.BestLimitChallengeSeconds) = (
                    (row.exp + row.next_exp) / 2,
                    6 * level
                );
                SaveUtil.SaveLimitChallenge();
                CarryCrossbow();
            }),
        };

    /// <summary>Puts the crossbow into the player's hand.</summary>
    private static void CarryCrossbow()
    {
        var player = Registry.Player;
        // Comparing only the beginning of the key finds a crossbow of any level or rarity. The
        // first one in the bag is taken; without one, the weapons stay as they are.
        if (player.Bag.Items.Find(item => item.Key.StartsWith(AccountMaker.Crossbow)) is { } crossbow)
            player.UsualWeapons.changeOneWeapon(crossbow);
    }

    private static Step Abyss => Step.Talk(System_Name_All.deep_hole_1000);

    private static Way Mine(string page, params Step[] steps) =>
        new("mine", [Travel(MapId.MineEntrance), Step.Talk(System_Name_All.kuang_dong_1000), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };

    /// <summary>
    /// The setup serves two layouts. What only archery_week needs, earning today's gift and opening
    /// the rewards, comes in as further steps.
    /// </summary>
    private static Way Archery(string layout, string page, int course, int floor, params Step[] steps) =>
        new(layout, [ToWorldMap, "speedBattleBtn", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(_ =>
            {
                var account = Registry.Account;
                CarryCrossbow();
                (account.OpenArcheryCourses, account.BestArcheryFloor) = (course, floor);
                SaveUtil.SaveArchery();
                // The day is set before saveBattleSpeedRewardInfo, which follows as a save of its
                // own after the one for courses and floors.
                account.ArcheryDay = 3;
                SaveUtil.saveBattleSpeedRewardInfo();
            }),
        };

    private static void GoDown(int floor)
    {
        // PassAbyssFloors takes a number of floors, not a target. From a next floor of 12, floor:
        // 30 passes 18. The target shouldn't lie below the next floor, or the number is negative.
        Registry.Player.PassAbyssFloors(floor - Registry.Player.NextAbyssFloor);
        // The "estimate" way taps "sweep" afterwards, so a sweep has to be left.
        Registry.Account.AbyssSweepsLeft = 1;
        SaveUtil.saveDeepHoleInfo();
    }

    private static Step Travel(int map) =>
        new(session =>
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            // Asking for the map isn't enough: the steps that follow talk to people there, so this
            // one ends only when the map has changed and the entrance reports the arrival.
            session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
        });
}
