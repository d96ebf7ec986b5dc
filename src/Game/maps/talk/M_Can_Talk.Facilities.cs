using static EmberWilds.System_Name_All;

namespace EmberWilds;

// What the key does at a working facility
public partial class M_Can_Talk
{
    private const int LastLevelWithNewMap = 30;
    private const string MapUsed = "SysIsUse_bigMap";

    /// <summary>The mark in the save that the player has used the gem bench.</summary>
    private const string GemsUsed = "SysIsUse_RockLevelUp";

    /// <summary>Up to this level of the player the gem bench is marked as new.</summary>
    private const int LastLevelWithNewGems = Consts.GemsOpenAt + 5;
    private static int PlayerLevel => Registry.Player.curLevel;

    /// <summary>The list of quests that this person hands out, at once or when his story ends.</summary>
    private int? NpcQuests =>
        Facility switch
        {
            r_od_azev => GiverKind.Adventure,
            v_av_ived_orod => GiverKind.Archery,
            d_id_ere => GiverKind.Forest,
            d_oro_zid => GiverKind.Headquarters,
            d_ad_ivor => GiverKind.Mine,
            live_chapter_quest => GiverKind.Survival,
            _ when talkType == m_can_talk_type.story_talk => StoryEnding.QuestsOf(story_id),
            _ => null,
        };

    /// <summary>Which of the New Year's quest givers it is; null for all others.</summary>
    private int? NewYearQuests =>
        Facility is >= new_year_npc_1 and <= new_year_npc_8 ? Facility - new_year_npc : null;

    private static void Nothing() { }

    /// <summary>What the key does where it only says a line.</summary>
    private static Action Saying(string text, float seconds) => () => Announce.Toast(text, seconds);

    /// <summary>What the key does where it asks something, by its <see cref="ConfirmKind"/>.</summary>
    private static Action Asking(int question) => () => Registry.Hud.Confirm(question);

    private static Action From(int level, string refusal, float seconds, Action open) =>
        PlayerLevel >= level ? open : Saying(LangUtil.getStr(refusal, $"{level}"), seconds);

    /// <param name="isSwitchedOn">The update that brought the machine is out; each came with something bigger.</param>
    private static Action Arcade(bool isSwitchedOn, int level, Action open)
    {
        if (!isSwitchedOn)
            return Nothing;
        return PlayerLevel >= level ? open : Saying($"等级达到{level}级开启", seconds: 2);
    }

    private static Action Both(Action first, Action open) =>
        () =>
        {
            first();
            Announce.To(open);
        };

    private static void TellWhereMerchantIs()
    {
        string text = LangUtil.getStr("游荡商人似乎离开了");
        if (SavedTime(SaveUtil.getTripShopTime()) is { } arrival)
        {
            double seconds = Math.Abs((arrival - Registry.ServerNow).TotalSeconds);
            text += LangUtil.getStr("（预计") + ClacUtil.DurationText(seconds) + LangUtil.getStr("后抵达）");
        }
        Announce.Toast(text, seconds: 3);
    }

    /// <summary>Where nothing works, the icon says that something is still to be had there today.</summary>
    private Action HidingTodaysSign(Action open) => Both(() => ShowWorkOrCallSign(false), open);

    private Action OnceForVisitors(Action open) => Registry.IsVisiting ? HidingTodaysSign(open) : open;

    /// <summary>The shine of a new facility goes with its first use.</summary>
    private Action FirstUse(int lastLevel, string onceKey, Action open) =>
        PlayerLevel > lastLevel
            ? open
            : Both(
                () =>
                {
                    NewShine?.Active = false;
                    Util.MarkAsHappened(onceKey);
                    if (Facility == map)
                        Registry.IsWorldMapShining = false;
                    else
                        Registry.IsGemBenchNew = false;
                },
                open
            );

    /// <summary>What the key does here.</summary>
    private Action UseOfFacility() => UseInShelter() ?? UseInCamp() ?? UseElsewhere() ?? Nothing;

    private Action? UseInShelter() =>
        Facility switch
        {
            science => () => Registry.ShelterWindows?.openScience(),
            motor => () => Registry.ShelterWindows?.openChapter(ChapterWindow.Exploration),
            npc_maker => () => Registry.ShelterWindows?.openNpcMaker(), // the smithy, where the craftsman works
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

    private Action? UseInCamp() =>
        Facility switch
        {
            trip_shop => Registry.IsMerchantHere
                ? () => Registry.ShelterWindows?.openTripShop()
                : TellWhereMerchantIs,
            Mi_Jing => From(
                Consts.RealmsOpenAt,
                "{0}级开启讨伐怪物",
                seconds: 3,
                HidingTodaysSign(() => Registry.RewardWindows?.openMiJing())
            ),
            Ji_Xian => From(
                Consts.LimitChallengeOpensAt,
                "{0}级开启极限挑战",
                seconds: 3,
                HidingTodaysSign(() => Registry.RewardWindows?.openJiXian())
            ),
            login_reward => () => Registry.LoginGiftWindows?.openLoginReward(),
            one_key_get_food => From(
                Consts.HarvestAllOpensAt,
                "{0}级开启一键收获功能",
                seconds: 2,
                HarvestAll
            ),
            tv_ad => HidingTodaysSign(() => Registry.Hud.TelevisionWindow.open_tv_ad()),
            npc_for_998_1 => () => Registry.Hud.openChoose(ChooseKind.Dice, Choices.ChristmasDice),
            npc_for_998_2 => () => Registry.Hud.openChoose(ChooseKind.Dice, Choices.HolidayDice),
            _ => null,
        };

    private Action? UseElsewhere() =>
        Facility switch
        {
            kuang_zuan_jing_ji or fa_mu_ji => () => Registry.ShelterWindows?.OpenWorks(Facility),
            kuang_dong_1000 => () => Registry.Hud.WorldMap?.OpenMine(),
            ying_jiu or ying_jiu_shop when Registry.IsInRescue => Saying(
                "尽快将幸存者带回医疗帐篷！",
                seconds: 2
            ),
            ying_jiu => () => Registry.Hud.RescueWindow.readyOpenYingJiu(),
            ying_jiu_shop => () => Registry.Hud.RescueWindow.openYingJiuShop(),
            guild_mine_buff_add => () => Registry.GuildWindows?.BuffWindow?.openBuffChoose(BuffType.Add),
            guild_mine_buff_sub => () => Registry.GuildWindows?.BuffWindow?.openBuffChoose(BuffType.Sub),
            game_clear_three => Arcade(
                Registry.IsMechUpdateOut,
                Consts.JewelGameOpensAt,
                () => Registry.JewelGameWindow?.OpenGame()
            ),
            game_2048 => Arcade(
                Registry.IsCoreUpdateOut,
                Consts.NumberGameOpensAt,
                () => Registry.NumberGameWindow?.OpenGame()
            ),
            game_airPlane => Arcade(
                Registry.IsWingUpdateOut,
                Consts.SpaceGameOpensAt,
                () => Registry.Hud.SpaceGameEntry?.openSpace()
            ),
            game_jump => FeatureJump.OpenAdventure,
            live_chapter => () => UIManager.ShowUI(PopUp_Live_Chapter_UI.UIInfo()),
            live_chapter_help => () => Registry.RewardWindows?.ShowHelp(HelpTopic.Survival),
            live_daily_reward => () => Registry.Hud.SurvivalGiftWindow.open_live_daily_reward(),
            _ when NpcQuests is { } quests => () => Registry.MilestonesWindow?.OnOpenNpcQuest(quests),
            _ when NewYearQuests is { } quests => () => Registry.NewYearWindow?.OnOpenNpcQuest(quests),
            _ => null,
        };

    private void OfferVisitorsAdvert()
    {
        if (Registry.Account.VisitedTelevisionAdvertsLeft < 1)
        {
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
            return;
        }
        List<CollectObj> gifts =
        [
            new(ItemKey.Glue, 3),
            new(ItemKey.BuildingMaterial, 6),
            new(ItemKey.Gold, 50),
        ];
        Registry.Hud.AdvertGiftWindow.open_normal_ad(
            gifts,
            AdvertKind.VisitedTelevision,
            whenTaken: talkOverCallBack
        );
    }

    private void HarvestAll()
    {
        // Of this point it is the camp's fields
        if (Successor!.AllBelow<camp_one_food>().ToList().Sum(plot => plot.oprateNow()) == 0)
        {
            Announce.Toast("暂未有可被收获的物资");
            return;
        }
        SaveUtil.SavePlayerItemList();
        // The use of this point; the fruit was counted plot by plot
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Talk);
    }
}
