/*
 * Gives each shelter facility the action that using it starts, mostly the opening of a window.
 * UseInShelter only picks and returns a delegate; nothing opens until a caller runs it. Helpers
 * such as Both, Asking and OnceForVisitors wrap a plain action in a further step, and the arms
 * that touch signs change the same objects that checkShowTipIcon sets.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>
    /// Null means that no arm here handles the facility, so a caller must be ready for it. The arm
    /// is chosen at the call, but most window lookups sit inside lambdas and happen when the action
    /// runs; a window that is null by then makes the action do nothing. Two things are read already
    /// at the call: AreRankingsOpen, which decides between the ranking and the toast, and
    /// Registry.Hud where its method is passed without a lambda, as for monster_wave and
    /// change_coin.
    /// </summary>
    private Action? UseInShelter() =>
        Facility switch
        {
            science => () => Registry.ShelterWindows?.openScience(),
            motor => () => Registry.ShelterWindows?.openChapter(ChapterWindow.Sweep),
            npc_maker => () => Registry.ShelterWindows?.openNpcMaker(),
            shop => OnceForVisitors(() => Registry.ShelterWindows?.openShop()),
            baseCiryInfo => () => Registry.ShelterWindows?.openMyBaseCityInfo(evenRightAfterAnother: false),
            rank => Registry.AreRankingsOpen
                ? HidingTodaysSign(() => Registry.Hud.openRank())
                : Saying("暂未开启", seconds: 2),
            mail => Both(() => showTalkIcon(false), () => Registry.ShelterWindows?.openMailReady()),
            supply_group_1 => () =>
                Registry.ShelterWindows?.openSupply(SupplyGroup.FoodAndAmmunition, isOverWindow: false),
            supply_group_2 => () =>
                Registry.ShelterWindows?.openSupply(SupplyGroup.MedicineAndMaterials, isOverWindow: false),
            quest => () => Registry.ShelterWindows?.readyOpenQuest(),
            monster_wave => Registry.Hud.openMonsterWave,
            survior_quest => Both(
                () => NewShine?.Active = false,
                () => Registry.RewardWindows?.openSurviorQuest()
            ),
            stone_level_up => () => Registry.ShelterWindows?.openStoneLevelUp(),
            sleep => Both(() => WorkOrCallSign?.Active = false, Asking(ConfirmKind.Rest)),
            piggy_bag => OnceForVisitors(Asking(ConfirmKind.PiggyBank)),
            mp3_player => () => Registry.RewardWindows?.OpenJukebox(btn: null, offersBagRecords: true),
            store_room => () => Registry.RewardWindows?.openStoreRoomClick(),
            map => FirstUse(LastLevelWithNewMap, MapUsed, () => Registry.Hud.WorldMap?.openMapMain()),
            change_coin => HidingTodaysSign(Registry.Hud.OfferCoins),
            bodo_shop => HidingTodaysSign(() => Registry.Hud.BodoShopWindow?.readyOpenBodoShop()),
            rock_level_up => From(
                Consts.GemsOpenAt,
                "{0}级开启",
                seconds: 2,
                FirstUse(LastLevelWithNewGems, GemsUsed, () => Registry.Hud.GemWindows?.openRockLevelUp())
            ),
            pet_level_up => () => Registry.Hud.PetCentre?.openPetMake(),
            pet_gacha => () => Registry.Hud.PetCentre?.OpenDraws(),
            stone_gacha => () => Registry.Hud.AccessoryCentre?.readyOpenStoneGacha(),
            cai_hong => Asking(ConfirmKind.ToRainbow),
            world_boss_rank => () => Registry.Hud.OpenRanking(ModeBoard.OfWorldBoss),
            other_baseCity_tv_ad => HidingTodaysSign(OfferVisitorsAdvert),
            new_year_npc => Asking(ConfirmKind.ToFestival),
            npc_go_live_base => Asking(ConfirmKind.ToSurvivalBase),
            m12_build => () => Registry.ElectronicsWindow?.open_m12_build(),
            _ => null,
        };
}
