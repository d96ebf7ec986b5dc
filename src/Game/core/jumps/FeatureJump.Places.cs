namespace EmberWilds;

// Features that live somewhere
public sealed partial class FeatureJump
{
    private static V_Gameing_UI_Root_2 Second => Registry.vGameingUIRoot2!;
    private static V_Gameing_UI_Root_3 Third => Registry.vGameingUIRoot3!;
    private static V_Gameing_UI_Guild_Sys Guild => Registry.vGameingGuildUIRoot!;
    private static V_Gameing_UI_Activity_About Gifts => Registry.vGameingActivityAboutUIRoot!;

    private static void Nothing() { }

    private Stop? Find(int code) =>
        code switch
        {
            FeatureKind.Archery => WorldMap(map => map.speedBattleBtnClick()),
            FeatureKind.Graveyard => WorldMap(map => map.mapMuDiBtnClick(), Consts.const_mu_di_open_level),
            FeatureKind.CoreBattle => WorldMap(map => map.mapCoreBattleBtnClick(), Consts.const_core_open_level),
            FeatureKind.MechBattle => WorldMap(map => map.mapJiJiaBattleBtnClick(), Consts.const_ji_jia_open_level),
            FeatureKind.Lighthouse => WorldMap(_ => { }),
            FeatureKind.SpecialQuests => new(
                MapId.Shelter,
                9900,
                0,
                From(Consts.active_quest_open_level, () => Second.openActiveQuest()),
                Consts.active_quest_open_level
            ),
            FeatureKind.Abyss => new(
                MapId.Shelter,
                9920,
                20,
                () => Second.openDeepHole1000(),
                Consts.deep_hole_open_level
            ),
            FeatureKind.Visits or FeatureKind.Rankings => new(MapId.Shelter, 9901, 1, hud.openRank),
            FeatureKind.Invasion => new(MapId.Shelter, 9923, 23, hud.openMonsterWave),
            FeatureKind.ShelterLevel => new(
                MapId.Shelter,
                9912,
                12,
                () =>
                {
                    Third.openMyBaseCityInfo(isNowOpen: false);
                    Third.openBaseCityLevelUp();
                }
            ),
            FeatureKind.Research => new(MapId.Shelter, 9904, 4, If(System_Name_All.science, () => Third.openScience())),
            FeatureKind.PetDraw => new(MapId.Shelter, 9916, 16, () => hud.v_PET_SYS_UI.readyOpenPet()),
            FeatureKind.PetMerge => new(MapId.Shelter, 9917, 17, () => hud.v_PET_SYS_UI.openPetMake()),
            FeatureKind.StoneDraw => new(MapId.Shelter, 9906, 6, () => hud.v_STONE_SYS_UI.readyOpenStoneGacha()),
            FeatureKind.StoneMerge => new(MapId.Shelter, 9907, 7, () => Third.openStoneLevelUp())
            {
                IsFromHubsOnly = true,
            },
            FeatureKind.GemMerge => new(
                MapId.Shelter,
                9918,
                18,
                From(Consts.rock_open_level, () => hud.v_Rock_Sys_UI.openRockLevelUp()),
                Consts.rock_open_level
            )
            {
                IsFromHubsOnly = true,
            },
            FeatureKind.Motorcycle => new(
                MapId.Shelter,
                9915,
                15,
                If(System_Name_All.motor, () => Third.showMakeSys(System_Name_All.motor_level_up))
            ),
            FeatureKind.BodoShop => new(MapId.Shelter, 9909, 9, () => hud.v_Bodo_Shop_UI.readyOpenBodoShop()),
            FeatureKind.Exploration => new(
                MapId.Shelter,
                9915,
                15,
                If(System_Name_All.motor, () => Third.openChapter(ChapterWindow.Exploration))
            ),
            FeatureKind.CoinExchange => new(MapId.Shelter, 9910, 10, hud.changeCoinNow),
            FeatureKind.Tent => new(MapId.Shelter, 9922, 22, () => hud.openTwiceOk(ConfirmKind.Rest)),
            FeatureKind.PiggyBank => new(MapId.Shelter, 9911, 11, () => hud.openTwiceOk(ConfirmKind.PiggyBank)),
            FeatureKind.Shop => new(MapId.Shelter, 9908, 8, () => Third.openShop()),
            FeatureKind.DailyQuests => new(MapId.Shelter, 9902, 2, () => Third.readyOpenQuest()),
            FeatureKind.Dispatch => new(
                MapId.Shelter,
                9913,
                13,
                If(System_Name_All.survior_quest, () => Second.openSurviorQuest())
            ),
            FeatureKind.Mail => new(MapId.Shelter, 9903, 3, () => Third.openMailReady()),
            FeatureKind.StoreRoom => new(MapId.Shelter, 9919, 19, () => Second.openStoreRoomClick()),
            FeatureKind.Craftsman => new(MapId.Shelter, 9905, 5, () => Third.openNpcMaker()),
            FeatureKind.Chapters => IsAt(MapId.Camp)
                ? new(MapId.Camp, 0, 7, () => Third.openChapter(ChapterWindow.Select))
                : new(MapId.Shelter, 9914, 14, () => Third.openChapter(ChapterWindow.Select)),
            FeatureKind.Skins => AnySkinSource(),

            FeatureKind.SecretRealm => new(
                MapId.Camp,
                9980,
                0,
                From(Consts.mi_jing_open_level, () => Second.openMiJing()),
                Consts.mi_jing_open_level
            ),
            FeatureKind.LimitChallenge => new(
                MapId.Camp,
                9981,
                1,
                From(Consts.const_ji_xian_sys_open_level, () => Second.readyOpenJiXian()),
                Consts.const_ji_xian_sys_open_level
            ),
            FeatureKind.Harvest => new(MapId.Camp, 9982, 2, Nothing),
            FeatureKind.DailyGift => new(MapId.Camp, 9983, 3, () => Gifts.openLoginReward()),
            FeatureKind.Television => new(MapId.Camp, 9984, 4, () => hud.v_Tv_Ad_Reward.open_tv_ad()),
            FeatureKind.Merchant => new(MapId.Camp, 9986, 6, Nothing),
            FeatureKind.FollowerCamp => new(MapId.Camp, 9985, 5, Nothing),

            FeatureKind.WorldBoss => new(MapId.WorldBoss, 0, -1, Nothing, Consts.const_world_boss_open_level),
            FeatureKind.Mine => new(
                MapId.MineEntrance,
                Landing.AtMineLift,
                1,
                () => hud.v_Gameing_UI_MAP.openKuanDong1000(),
                Consts.rock_open_level
            ),
            FeatureKind.Forest => new(
                MapId.LumberCamp,
                Landing.AtForest,
                1,
                () => hud.v_Gameing_UI_MAP.openForst(),
                Consts.fa_mu_open_level
            ),
            FeatureKind.Rescue => new(MapId.Rescue, 0, -1, Nothing, Consts.const_kit_open_level),
            FeatureKind.Drill => new(
                MapId.MineEntrance,
                1702,
                0,
                () => Third.showMakeSys(System_Name_All.kuang_zuan_jing_ji),
                Consts.rock_open_level
            ),
            FeatureKind.LumberMachine => new(
                MapId.LumberCamp,
                1602,
                0,
                () => Third.showMakeSys(System_Name_All.fa_mu_ji),
                Consts.fa_mu_open_level
            ),
            FeatureKind.Adventure => new(MapId.GameRoom, 3502, 1, OpenAdventure),
            FeatureKind.Numbers => InArcade(
                3504,
                3,
                Consts.const_game_2048_open_level,
                () => Registry.vGame2048UIRoot!.OpenGame()
            ),
            FeatureKind.Jewels => InArcade(
                3501,
                0,
                Consts.const_game_jewel_open_level,
                () => Registry.vGameJewelUIRoot!.OpenGame()
            ),
            FeatureKind.SpaceShooter => InArcade(
                3503,
                2,
                Consts.const_game_air_plane_open_level,
                () => hud.v_Game_Space_Enter.openSpace()
            ),
            _ => null,
        };

    private Stop WorldMap(Action<V_Gameing_UI_MAP> press, int level = 0) =>
        new(
            MapId.Shelter,
            9921,
            21,
            () =>
            {
                hud.v_Gameing_UI_MAP.openMapMain();
                hud.timeCanOpenWindow = 0;
                press(hud.v_Gameing_UI_MAP);
            },
            level
        );

    private Stop InArcade(int landing, int point, int level, Action open) =>
        new(MapId.GameRoom, landing, point, From(level, open), level);

    private Stop AnySkinSource()
    {
        var (landing, point, tab) = World.Current.Chance.Pick([
            (9912, 12, 5),
            (9904, 4, 1),
            (9907, 7, 7),
            (9915, 15, 2),
            (9922, 22, 8),
        ]);
        return new(MapId.Shelter, landing, point, () => Third.openSkin(tab));
    }

    public static void OpenAdventure()
    {
        var game = Registry.vGameAdventureUIRoot is { IsAlive: true } known
            ? known
            : UILoadRoot.Instance!.LoadUIView<V_Game_Adventure_UI>("UI/UI_Gamedventure");
        GameLoadScene.Instance?.AddUIGameObject(game.Object);
        game.OpenGame();
    }
}
