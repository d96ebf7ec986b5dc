/*
 * Tells where on the maps a feature is found and what happens there. Find answers with a Stop: the
 * map, the landing point on it, the action to run there and, for some features, an opening level.
 * Building a Stop opens nothing, since the windows sit in its action. WorldMap and InArcade build
 * stops that share a map and a pattern, and AnySkinSource draws one of several. Chapters lies in
 * the camp if IsAt says so when Find runs, otherwise in the shelter.
 */
namespace EmberWilds;

public sealed partial class FeatureJump
{
    /// <summary>
    /// Serves as the action of stops that open no window: the harvest, the merchant, the follower
    /// camp, the world boss and the rescue.
    /// </summary>
    private static void Nothing() { }

    /// <summary>The place on a map where a feature is found; null when it has none.</summary>
    private Stop? Find(int code) =>
        code switch
        {
            FeatureKind.Archery => WorldMap(map => map.speedBattleBtnClick()),
            FeatureKind.Graveyard => WorldMap(map => map.mapMuDiBtnClick(), Consts.GraveyardOpensAt),
            FeatureKind.CoreBattle => WorldMap(map => map.mapCoreBattleBtnClick(), Consts.CoresOpenAt),
            FeatureKind.MechBattle => WorldMap(map => map.mapJiJiaBattleBtnClick(), Consts.MechOpensAt),
            FeatureKind.MapSupplies => WorldMap(_ => { }),
            FeatureKind.SpecialQuests => new(
                MapId.Shelter,
                LandingPoint: 0,
                From(Consts.SpecialQuestsOpenAt, () => Registry.RewardWindows.openActiveQuest()),
                Consts.SpecialQuestsOpenAt
            ),
            FeatureKind.Abyss => new(
                MapId.Shelter,
                LandingPoint: 20,
                () => Registry.RewardWindows.OpenOrCloseAbyss(),
                Consts.AbyssOpensAt
            ),
            FeatureKind.Visits or FeatureKind.Rankings => new(MapId.Shelter, LandingPoint: 1, hud.openRank),
            FeatureKind.ShelterRaid => new(MapId.Shelter, LandingPoint: 23, hud.openMonsterWave),
            FeatureKind.ShelterLevel => new(
                MapId.Shelter,
                LandingPoint: 12,
                () =>
                {
                    Registry.ShelterWindows.openMyBaseCityInfo(evenRightAfterAnother: false);
                    Registry.ShelterWindows.openBaseCityLevelUp();
                }
            ),
            FeatureKind.Research => new(
                MapId.Shelter,
                LandingPoint: 4,
                If(System_Name_All.science, () => Registry.ShelterWindows.openScience())
            ),
            FeatureKind.PetDraw => new(MapId.Shelter, LandingPoint: 16, () => hud.PetCentre.OpenDraws()),
            FeatureKind.PetMerge => new(MapId.Shelter, LandingPoint: 17, () => hud.PetCentre.openPetMake()),
            FeatureKind.StoneDraw => new(
                MapId.Shelter,
                LandingPoint: 6,
                () => hud.AccessoryCentre.readyOpenStoneGacha()
            ),
            FeatureKind.StoneMerge => new(
                MapId.Shelter,
                LandingPoint: 7,
                () => Registry.ShelterWindows.openStoneLevelUp()
            )
            {
                IsFromHubsOnly = true,
            },
            FeatureKind.GemMerge => new(
                MapId.Shelter,
                LandingPoint: 18,
                From(Consts.GemsOpenAt, () => hud.GemWindows.openRockLevelUp()),
                Consts.GemsOpenAt
            )
            {
                // In this switch only the stone and gem merges set this; the other stops keep the
                // default of Stop.
                IsFromHubsOnly = true,
            },
            FeatureKind.Motorcycle => new(
                MapId.Shelter,
                LandingPoint: 15,
                If(
                    System_Name_All.motor,
                    () => Registry.ShelterWindows.OpenWorks(System_Name_All.motor_level_up)
                )
            ),
            FeatureKind.BodoShop => new(
                MapId.Shelter,
                LandingPoint: 9,
                () => hud.BodoShopWindow.readyOpenBodoShop()
            ),
            FeatureKind.ChapterSweep => new(
                MapId.Shelter,
                LandingPoint: 15,
                If(System_Name_All.motor, () => Registry.ShelterWindows.openChapter(ChapterWindow.Sweep))
            ),
            FeatureKind.CoinExchange => new(MapId.Shelter, LandingPoint: 10, hud.OfferCoins),
            FeatureKind.Tent => new(MapId.Shelter, LandingPoint: 22, () => hud.Confirm(ConfirmKind.Rest)),
            FeatureKind.PiggyBank => new(
                MapId.Shelter,
                LandingPoint: 11,
                () => hud.Confirm(ConfirmKind.PiggyBank)
            ),
            FeatureKind.Shop => new(MapId.Shelter, LandingPoint: 8, () => Registry.ShelterWindows.openShop()),
            FeatureKind.DailyQuests => new(
                MapId.Shelter,
                LandingPoint: 2,
                () => Registry.ShelterWindows.readyOpenQuest()
            ),
            FeatureKind.Dispatch => new(
                MapId.Shelter,
                LandingPoint: 13,
                If(System_Name_All.survior_quest, () => Registry.RewardWindows.openSurviorQuest())
            ),
            FeatureKind.Mail => new(
                MapId.Shelter,
                LandingPoint: 3,
                () => Registry.ShelterWindows.openMailReady()
            ),
            FeatureKind.StoreRoom => new(
                MapId.Shelter,
                LandingPoint: 19,
                () => Registry.RewardWindows.openStoreRoomClick()
            ),
            FeatureKind.Craftsman => new(
                MapId.Shelter,
                LandingPoint: 5,
                () => Registry.ShelterWindows.openNpcMaker()
            ),
            FeatureKind.Chapters => IsAt(MapId.Camp)
                ? new(MapId.Camp, LandingPoint: 7, OpenChapters)
                : new(MapId.Shelter, LandingPoint: 14, OpenChapters),
            FeatureKind.Skins => AnySkinSource(),

            FeatureKind.SecretRealm => new(
                MapId.Camp,
                LandingPoint: 0,
                From(Consts.RealmsOpenAt, () => Registry.RewardWindows.openMiJing()),
                Consts.RealmsOpenAt
            ),
            FeatureKind.LimitChallenge => new(
                MapId.Camp,
                LandingPoint: 1,
                From(Consts.LimitChallengeOpensAt, () => Registry.RewardWindows.readyOpenJiXian()),
                Consts.LimitChallengeOpensAt
            ),
            FeatureKind.HarvestAll => new(MapId.Camp, LandingPoint: 2, Nothing),
            FeatureKind.DailyGift => new(
                MapId.Camp,
                LandingPoint: 3,
                () => Registry.LoginGiftWindows!.openLoginReward()
            ),
            FeatureKind.Television => new(
                MapId.Camp,
                LandingPoint: 4,
                () => hud.TelevisionWindow.open_tv_ad()
            ),
            FeatureKind.Merchant => new(MapId.Camp, LandingPoint: 6, Nothing),
            FeatureKind.FollowerCamp => new(MapId.Camp, LandingPoint: 5, Nothing),

            FeatureKind.WorldBoss => new(MapId.WorldBoss, Nowhere, Nothing, Consts.WorldBossOpensAt),
            FeatureKind.Mine => new(
                MapId.MineEntrance,
                LandingPoint: 1,
                () => hud.WorldMap.OpenMine(),
                Consts.GemsOpenAt
            ),
            FeatureKind.Forest => new(
                MapId.LumberCamp,
                LandingPoint: 1,
                () => hud.WorldMap.openForst(),
                Consts.LumberCampOpensAt
            ),
            FeatureKind.Rescue => new(MapId.Rescue, Nowhere, Nothing, Consts.RescueOpensAt),
            FeatureKind.Drill => new(
                MapId.MineEntrance,
                LandingPoint: 0,
                () => Registry.ShelterWindows.OpenWorks(System_Name_All.kuang_zuan_jing_ji),
                Consts.GemsOpenAt
            ),
            FeatureKind.LumberMachine => new(
                MapId.LumberCamp,
                LandingPoint: 0,
                () => Registry.ShelterWindows.OpenWorks(System_Name_All.fa_mu_ji),
                Consts.LumberCampOpensAt
            ),
            FeatureKind.Adventure => new(MapId.GameRoom, LandingPoint: 1, OpenAdventure),
            FeatureKind.Numbers => InArcade(
                point: 3,
                Consts.NumberGameOpensAt,
                () => Registry.NumberGameWindow!.OpenGame()
            ),
            FeatureKind.Jewels => InArcade(
                point: 0,
                Consts.JewelGameOpensAt,
                () => Registry.JewelGameWindow!.OpenGame()
            ),
            FeatureKind.SpaceShooter => InArcade(
                point: 2,
                Consts.SpaceGameOpensAt,
                () => hud.SpaceGameEntry.openSpace()
            ),
            _ => null,
        };

    /// <summary>
    /// Leads to landing point 21 of the shelter, opens the world map there and hands it to press.
    /// Left out, level is 0, as for Archery, while Graveyard passes GraveyardOpensAt. MapSupplies
    /// presses nothing and so ends at the open map.
    /// </summary>
    private Stop WorldMap(Action<V_Gameing_UI_MAP> press, int level = 0) =>
        new(
            MapId.Shelter,
            LandingPoint: 21,
            () =>
            {
                hud.WorldMap.openMapMain();
                // Must stand between the two calls: a window that has just opened keeps the next
                // one closed for a moment, and press may open one at once.
                hud.LetNextWindowOpen();
                press(hud.WorldMap);
            },
            level
        );

    /// <summary>
    /// Both stops for Chapters, point 7 in the camp and 14 in the shelter, run this. Chapter is
    /// read when the action runs and not when the Stop is built, so a value set in between counts.
    /// </summary>
    private void OpenChapters()
    {
        // With Chapter at 3 the window opens at chapter 3; with 0 or less the selection opens
        // instead.
        if (Chapter > 0)
            Registry.ShelterWindows.OpenAtChapter(Chapter);
        else
            Registry.ShelterWindows.openChapter(ChapterWindow.Select);
    }

    /// <summary>
    /// The level is used twice, by From around the action and in the Stop itself, so both go by the
    /// same number. Numbers, for example, gives point 3 and NumberGameOpensAt.
    /// </summary>
    private Stop InArcade(int point, int level, Action open) =>
        new(MapId.GameRoom, point, From(level, open), level);

    /// <summary>
    /// Picks the facility at the moment the Stop is made. Calling Find again can give another
    /// place, so a caller that needs the same one has to keep the Stop.
    /// </summary>
    private Stop AnySkinSource()
    {
        // Point and group are drawn as a pair, so the player lands at the facility whose skins
        // open. The points repeat those in Find: 12 is also ShelterLevel, 4 Research, 7
        // StoneMerge, 15 Motorcycle and 22 Tent. If one moves there, change it here too.
        var (point, facility) = World.Current.Chance.Pick([
            // Each facility with its landing point in the shelter
            (12, SkinGroup.Shelter),
            (4, SkinGroup.Science),
            (7, SkinGroup.StoneBench),
            (15, SkinGroup.Motorcycle),
            (22, SkinGroup.Bed),
        ]);
        return new(MapId.Shelter, point, () => Registry.ShelterWindows.openSkin(facility));
    }

    /// <summary>
    /// Needs no FeatureJump object, so it can be called without a journey; Find also uses it as the
    /// action for point 1 of the game room.
    /// </summary>
    public static void OpenAdventure()
    {
        // The pattern fails both for null and for a window that no longer exists, and either case
        // loads a new one. UILoadRoot.Instance has to be there by then, while a window that still
        // exists does without it.
        var game = Registry.AdventureGameWindow is { Exists: true } known
            ? known
            : UILoadRoot.Instance!.LoadUIView<V_Game_Adventure_UI>("UI/UI_Gamedventure");
        // Runs for a known window as well as a new one, and is skipped when there is no
        // GameLoadScene. OpenGame comes last, after the window has been handed to the scene.
        GameLoadScene.Instance?.AddUIGameObject(game.Object);
        game.OpenGame();
    }
}
