/*
 * Plays the game's features in turn and checks that a restart brings all progress back.
 * RestartChangesNothing takes a snapshot of the player, the account, the follower and the events,
 * restarts, takes another and lists the differences. OpenWindows runs before both snapshots, so
 * that values which are worked out only when a window opens exist on both sides. The first test
 * goes through many features on one day, where later parts use what earlier ones found; the second
 * lives thirty days with a small routine.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>
/// Follows a player through his first month. After each part the game restarts, and nothing may have changed.
/// </summary>
public class FirstMonthTests : PlayerLife
{
    /// <summary>From 10 to 16 March, which are also the player's days 10 to 16.</summary>
    private const string CandyFeast = $$"""
        {"title": "糖果节", "id": 7, "charge_type": 0, "startat": 1773072000, "endat": 1773676800, "time": 1773072000, "tasks": {"tasks": "1,2,5"},
         "gifts":     [{"key": "g1", "date": "3.12", "rewards": [{"name": "{{ItemKey.Biscuit}}", "count": "3"}]}],
         "recharges": [{"key": "r1", "charge": "35", "amount": "2", "rewards": [{"name": "{{ItemKey.AnimalHorn}}", "count": "1"}]}]}
        """;

    /// <summary>
    /// The names in passing are left out of the comparison in addition to the usual ones, for
    /// values that may rightly differ after a restart.
    /// </summary>
    private static Snapshot Everything(string[] passing)
    {
        OpenWindows();
        return new(
            [
                Registry.Player,
                Registry.Account,
                Registry.Follower,
                Registry.HolidayEvent,
                Registry.VendingMachineEvent,
                Registry.BlessingEvent,
                Registry.StageChallenge,
            ],
            [.. Snapshot.Passing, .. passing]
        );
    }

    /// <summary>Does what the windows do when they open.</summary>
    private static void OpenWindows()
    {
        // The feast's end lies 604,800 seconds after its start, which is seven days, hence days 10
        // to 16. Outside them the event isn't set up.
        if (Registry.PlayerDay is >= 10 and <= 16)
            Registry.HolidayEvent!.Init(CandyFeast);
        // A restart drops the follower object, so he is met again as soon as the save says that he
        // was unlocked.
        if (SaveUtil.HasUnlockedFollower("Cowboy"))
            MeetFollower();
        Registry.Player.GrowthGuide.MeasureAll();
        Registry.Player.Titles.initOnce();
        Registry.Player.NewServerEvent.CountReached();
        foreach (var quest in Registry.Account.SeasonQuests.weekPassQuestDict.Values.SelectMany(week => week))
            quest.EndIfDone();
        Registry.Player.GrowthQuests.checkLoginQuest(isSaveNow: true);
        Registry.Player.PurchaseGifts.checkGiftForChargeRefresh();
        Registry.Account.ZoneSupplies.SettleAndGetToday();
        Registry.Account.AdventureGame.UpdateDataStatus();
        Bag.CountCells();
        Registry.Player.SurvivalBag.updateCount();
    }

    private void RestartChangesNothing(params string[] passing)
    {
        // Everything opens the windows as well, but the stats and the health have to be settled
        // and saved before the first snapshot. Otherwise the restart would compare a wounded or
        // outdated player with a freshly computed one.
        OpenWindows();
        Registry.Player.ComputeStats();
        Registry.Player.changeHp(Registry.Player.maxHp);
        SaveUtil.savePlayerHp();
        var before = Everything(passing);
        Restart();
        // All differences are joined, one to a line, so a failure shows every value that was lost
        // and not just the first.
        string changes = string.Join('\n', before.Changes(Everything(passing)));
        Assert.True(changes.Length == 0, changes);
    }

    [Fact]
    public void On_the_first_day_every_feature_keeps_its_progress_through_a_restart()
    {
        Registry.Player.setCurAreaId(Player_in_area_id.area1, isSaveNow: true);
        RestartChangesNothing();
        // The order matters from here on: SocketAndBreak works on the hat worn here, and GrowOld
        // raises the pet, the mech part and the wing that are fitted here.
        FindGear();
        RestartChangesNothing();
        SocketAndBreak();
        RestartChangesNothing();
        Dismantle();
        GrowUp();
        RestartChangesNothing();
        Trade();
        RestartChangesNothing();
        DoDailies();
        RestartChangesNothing();
        GrowOld();
        RestartChangesNothing();
        Survive();
        RestartChangesNothing();
    }

    private static void FindGear()
    {
        Registry.Player.GainExp(99999, ExperienceFrom.Reward);
        // Taken before anything is picked up, as the base for the sum below.
        int bare = Registry.Player.Attack;
        var blade = Pick("near1_10_3");
        // The bullets come before the gun they belong to. The check below finds all 40 in the gun,
        // divided between clip and spare rounds.
        Pick(ItemKey.HandgunBullets, 40);
        Pick("usp1_10_3");
        var hat = Pick("hat_10_4");
        var red = Pick("hat_10_7");
        // Picking up was enough to put these two on, since their slots were empty. The red hat
        // found a hat in its place and has to be changed by hand.
        Assert.Equal(
            (blade, hat),
            (
                Registry.Player.UsualWeapons.Slots[EquipType.Melee]!.Item,
                Registry.Player.UsualGear.Worn(EquipType.Hat)!.Item
            )
        );
        // Only the weapon in hand counts, so the blade must be drawn before the sum is checked;
        // the handgun adds nothing to it.
        Registry.Player.UsualWeapons.setCurWeapon(EquipType.Melee);
        Assert.Equal(bare + blade.Attack + hat.Attack, Registry.Player.Attack);
        Assert.True(Registry.Player.UsualGear.changeOneEquip(red));
        Assert.Equal(
            (false, true, 40),
            (
                hat.IsWorn,
                red.IsWorn,
                Registry.Player.UsualWeapons.Slots[EquipType.Handgun]!.SpareRounds
                    + Registry.Player.UsualWeapons.Slots[EquipType.Handgun]!.RoundsInClip
            )
        );
        foreach (
            string key in (string[])
                ["pet1_0_5", "pet2_0_3", "core1_0_4", "kit1_0_5", "bodyTool1_0_6", "jijia1_1_6", "wing_1_6"]
        )
            Pick(key);
        Registry.Player.Pets.PutIntoSlot(Bag.getItem("pet1_0_5")!, slot: 0);
        Registry.Player.BodyTools.changeOneBodyTool(Bag.getItem("bodyTool1_0_6")!, slot: 1);
        Registry.Player.Kits.changeOneKit(Bag.getItem("kit1_0_5")!, slot: 0);
        Registry.Player.Mech.changeOneJiJia(Bag.getItemsByType(ItemKind.MechPart)[0]);
        Registry.Player.Wings.changeOne(slot: 0, Bag.getItemsByType(ItemKind.Wing)[0]);
    }

    private static void SocketAndBreak()
    {
        // This is the red hat, which FindGear put on last.
        var hat = Registry.Player.UsualGear.Worn(EquipType.Hat)!.Item;
        int before = Registry.Player.Defence;
        Pick(ItemKey.GoldDefenceGem, 2);
        var gem = Bag.getItem(ItemKey.GoldDefenceGem)!;
        // The two gems are one stack in the bag, and each call sets one of them. Socket 1 stays
        // empty, so the save must also keep the gap between 0 and 2.
        hat.equipRock(gem, socket: 0);
        hat.equipRock(gem, socket: 2);
        Pick("stone13_0_6");
        hat.PutIntoFirstSocket(Bag.getItem("stone13_0_6")!);
        hat.PutIntoSecondSocket(Pick("stone14_0_8"));
        Assert.True(Registry.Player.Defence >= before);
        var place = Registry.Player.GearBreaks.getEqBreakByItem(hat)!;
        // Exactly the needed experience is given, so the break uses it up: the place goes from
        // level 0 to 1 with 0 left over.
        place.getExp(place.maxExp);
        place.breakNow();
        Assert.Equal((1, 0), (place.curLevel, place.curExp));
    }

    private static void Dismantle()
    {
        const int worth = 20;
        var junk = Pick("hat_10_2");
        // Counted after the pick, so that the difference is only what dismantling brings.
        int coins = Bag.CoinsHeld;
        junk.resolveItem(callerRedrawsBag: false);
        Assert.True(Bag.delItem(junk, sourceInServerLog: "分解装备"));
        Assert.Equal(coins + worth, Bag.CoinsHeld);
    }

    private static void GrowUp()
    {
        while (Registry.Player.curLevel < 20)
            Registry.Player.GainExp(99999, ExperienceFrom.Reward);
        // Level 20 opens the sale and, below, the mail about the alliance. The health must also
        // have been filled up by the last level.
        Assert.True(Registry.Account.OfferSale(SaleKind.RedPet));
        Assert.Equal(Registry.Player.maxHp, Registry.Player.Health);
        Assert.Contains(SaveUtil.loadAllMail()!, mail => mail.title == "联盟开启！");
        // Learning a talent is done here step by step: raise it, spend the point, save the column
        // and then count its effect. Without the save the restart would bring back the old level.
        Registry.Player.Talents.FirstColumn["row_0"][0].curLevel++;
        Registry.Player.Talents.useOnePoint();
        SaveUtil.SavePlayerTalentList(Registry.Player.Talents.FirstColumn, col: 1);
        Registry.Player.Talents.updateTalentSkill();
        Registry.Player.ComputeStats();
    }

    private static void Trade()
    {
        Pick(ItemKey.Coins, 100_000);
        Pick(ItemKey.Gold, 5_000);
        Registry.Account.ShelterShop.genNewShopList(isOwn: true);
        var offer = Registry.Account.ShelterShop.curShopList[0];
        var (coins, gold) = (Bag.CoinsHeld, Bag.goldCount);
        Assert.True(offer.buyThisItem(ShopNames.Shelter));
        Registry.Account.ShelterShop.saveCurShopList();
        // The offers are drawn anew and may cost coins or gold, so the losses of both are added.
        // Only one of them changes, and the sum is the price either way.
        Assert.Equal(offer.price, coins - Bag.CoinsHeld + gold - Bag.goldCount);
        // An offer sells once, and this second try must fail although there is money left.
        Assert.False(offer.buyThisItem(ShopNames.Shelter));

        Pick(ItemKey.OrangeGearBox, 2);
        // Opening only draws the content. The box is paid and the find put into the bag by
        // separate calls, so one of two boxes remains.
        var found = DropUtil.openBox(BoxKind.OrangeGear);
        Assert.True(Bag.Spend(ItemKey.OrangeGearBox, 1));
        Bag.Gain(found, sourceInServerLog: "箱子", goesToFrontOfBag: true);
        Assert.Equal(
            (1, Rarity.Orange, ItemKind.Equipment),
            (Held(ItemKey.OrangeGearBox), found.Record.rarity, found.Record.type)
        );
    }

    private static void GrowOld()
    {
        while (Registry.Player.curLevel < 60)
            Registry.Player.levelUp(testLevels: 1); // this also gives the player the experience of the level
        // Each kind comes twice: the player gets the one ending in 7 and the follower the one
        // ending in 6, so mixed-up owners would show after the restart.
        for (int kind = 1; kind <= 3; kind++)
        {
            Pick($"core{kind}_0_7");
            Assert.True(Registry.Player.Cores.FitIntoFreeSlot(Bag.getItem($"core{kind}_0_7")!));
            Pick($"core{kind}_0_6");
            Assert.True(Registry.Account.FollowerCores.FitIntoFreeSlot(Bag.getItem($"core{kind}_0_6")!));
        }
        var gun = new CollectObj("usp1_60_6", 1);
        // The quality is rolled before the gun enters the bag, which is why it is made by hand and
        // not picked up.
        gun.RollQuality();
        Bag.Gain(gun, sourceInServerLog: "箱子", goesToFrontOfBag: true);
        Registry.Player.UsualWeapons.changeOneWeapon(gun);
        Assert.Contains(gun, Bag.Items);

        var pet = Registry.Player.Pets.InSlots[0]!;
        (pet.PetStars, Registry.Player.Pets.SlotLevels[0]) = (3, 25);
        // This saves the slot's level. The stars belong to the pet itself and are saved with the
        // item list below, as are the mech part and the wing.
        SaveUtil.savePetLvList();
        Registry.Player.Pets.getPetBreakByItem(pet)!.getExp(exp: 10);
        var part = Registry.Player.Mech.Parts[0]!.Item;
        Assert.True(part.GainMechPartExperience(exp: 500, reachedLevel: CollectObj.RecordOfMechLevel(12)));
        Assert.True(
            Registry.Player.Wings.WingArr[0]!.GainWingExperience(
                exp: 300,
                reachedLevel: CollectObj.RecordOfMechLevel(7)
            )
        );
        SaveUtil.SavePlayerItemList();

        var skin = Registry.Account.Skins.getSkinListByGroup(SkinGroup.Craftsman)[1];
        skin.OwnedStage = 1;
        Registry.Account.Skins.Wear(skin);
        Registry.Account.Skins.saveAllSkinInfo();
        var title = Registry.Player.Titles.allTitleList[0];
        (title.IsWorn, title.IsSeenByOthers, title.Earned) = (1, 1, 1);
        SaveUtil.saveTitleAbout();
        Registry.Player.Research.Columns["col0"][0].curLevel = 3;
        // The level was set directly, so the cost of the next one has to be found again to fit
        // level 3.
        Registry.Player.Research.Columns["col0"][0].FindNextCost();
        SaveUtil.SavePlayerScienceList(Registry.Player.Research.Columns);

        for (int i = 0; i < 5; i++)
            Registry.Account.addOneSurvivor();
        Registry.Player.SurvivorMissions.genNewSurviorQuestList(isFirstEver: true);
        Registry.Player.SurvivorMissions.Missions[0].startNow(Registry.LastServerTime);
        Registry.Player.SurvivorMissions.updateShowSurviorQuestList();
        Registry.Account.CountFreeSurvivors();
        Registry.Account.RaiseShelter();
        Registry.Account.RaiseDrill();
        Registry.Account.GainLimitChallengeExperience(gained: 5000);
        Registry.Account.getOneChapterReward(difficultyAndChapter: "1_2");
        Registry.Player.OpenNextChapter(upTo: 2);
        Registry.Player.setCurMapId(MapId.Camp, isSaveNow: true);
    }

    /// <summary>The survival mode has a bag and gear of its own.</summary>
    private static void Survive()
    {
        // Kept to prove at the end that the survival gear leaves no trace in the usual stats.
        int attack = Registry.Player.Attack;
        Registry.IsInSurvival = true;
        CollectObj gun = new("usp1_40_5", 1),
            vest = new("armor_40_4", 1);
        foreach (
            var found in (CollectObj[])[gun, vest, new(ItemKey.HandgunBullets, 30), new(ItemKey.Bandage, 2)]
        )
            Registry.Player.SurvivalBag.pickItem(found);
        Assert.True(Registry.Player.SurvivalWeapons.changeOneWeapon(gun));
        Assert.True(Registry.Player.SurvivalGear.changeOneEquip(vest, onlyIntoEmptySlot: false));
        Registry.Player.SurvivalWeapons.setCurWeapon(EquipType.Handgun);
        const int ownAttack = 30,
            ownHealth = 155; // every hero has these values in the survival mode, whatever his level is elsewhere
        // Neither the level 60 nor the usual blade and hat may count here: attack is 30 plus the
        // gun, health 155 plus the vest, and defence the vest alone.
        Assert.Equal(
            (ownAttack + gun.Attack, vest.Defence, ownHealth + vest.Health),
            (Registry.Player.Attack, Registry.Player.Defence, Registry.Player.maxHp)
        );
        Registry.IsInSurvival = false;
        Registry.Player.SurvivalWeapons.setCurWeapon(EquipType.Melee);
        // Turning the mode off doesn't recount by itself. Only after this do the stats come from
        // the usual gear again.
        Registry.Player.ComputeStats();
        Assert.Equal(attack, Registry.Player.Attack);
        Registry.Player.changeHp(Registry.Player.maxHp);

        SaveUtil.LoadFollowerKey();
        // From now on OpenWindows finds the follower unlocked, so he is part of the snapshots that
        // follow.
        SaveUtil.saveNewFollowerFight("Cowboy");
        MeetFollower();
        var follower = Registry.Follower!;
        follower.Talents.addOneNewTalent(col: 2);
        follower.ComputeStats();
        follower.changeHp(-100, showsGainInHud: false);
        follower.SlotBreaks.getExp(20);
        follower.SlotBreaks.breakNow();
        Assert.Equal(1, follower.SlotBreaks.curLevel);
    }

    /// <summary>Assigns the follower without making a figure of him.</summary>
    private static void MeetFollower()
    {
        // Each call makes a new object and puts it into both places, so changes to the former one
        // last only as far as they were saved. The player's stats are counted again because the
        // follower has a share in them.
        Registry.Follower = Registry.AssignedFollower = new FollowerFightObj(FollowerFight_All_Pb.Cowboy);
        Registry.Player.ComputeStatsKeepingFullHealth();
    }

    private static void DoDailies()
    {
        SaveUtil.OpenFacility(System_Name_All.baseCity);
        Registry.Player.OwnsShelter = true;
        int coins = Bag.CoinsHeld;
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.PickUpItem, count: 60);
        // One boss too few for this quest
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.KillLittleBoss, count: 7);
        var done = Assert.Single(Registry.Player.DailyQuests.rewardQuestList);
        done.getQuestReward();
        Assert.True(Bag.CoinsHeld > coins);
        Registry.Player.Achievements.check_Achieve_kill_monster_count();
    }

    [Fact]
    public void In_thirty_days_every_feature_keeps_its_progress_through_a_restart()
    {
        Registry.Player.setCurAreaId(Player_in_area_id.area1, isSaveNow: true);
        SaveUtil.OpenFacility(System_Name_All.baseCity);
        Registry.Player.OwnsShelter = true;
        while (Registry.Player.curLevel < 20)
            Registry.Player.GainExp(99999, ExperienceFrom.Reward);
        for (int day = 2; day <= 30; day++)
        {
            // On days 4, 7, 10 and so on the game keeps running past midnight; on the others it is
            // closed and opened a day later. Both ways must start the new day properly.
            if (day % 3 == 1)
                StayOverNight();
            else
                Restart(TimeSpan.FromDays(1));
            // The player began on the server's first day, so the two counts must stay equal.
            Assert.Equal((day, day), (Registry.PlayerDay, Registry.ServerDay));
            LiveOneDay();
            // Sales that were never offered get a new end date at each restart
            if (day is 4 or 8 or 15 or 22 or 30)
                RestartChangesNothing("_sale1", "_sale2");
            if (day == 16)
                LookAtCandyFeast();
        }
        // Days 2 to 30 are 29 days with one purchase of 35 yuan each, 1015 in all.
        Assert.Equal(
            (29 * 35, 29, 2),
            (Registry.Account.YuanPaid, Registry.Account.playerChargeCount, Registry.Account.SurvivalSeason)
        );
        Assert.Equal("30", SaveUtil.loadDayMailInfo());
    }

    /// <summary>The feast counts only the first two purchases.</summary>
    private static void LookAtCandyFeast()
    {
        var feast = Registry.HolidayEvent!;
        // By day 16 seven purchases fall into the feast, but the score is 2 × 35 = 70. The gift of
        // the 12th is still open, so a missed day can be made up for.
        Assert.Equal(
            (70, 2, true),
            (
                feast.CandyScore,
                feast.holidayRechargeGiftListObj[0].CountedPurchases,
                feast.holidayLoginGiftListObj[0].CanReceive()
            )
        );
    }

    private static void LiveOneDay()
    {
        for (int kill = 0; kill < 8; kill++)
            Registry.Player.GainExp(5000, ExperienceFrom.Kill);
        Pick(ItemKey.Biscuit, 3);
        // Eight kills finish the quest, and Single makes sure that it is offered anew each day and
        // that yesterday's reward isn't still there.
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.KillLittleBoss, count: 8);
        Assert.Single(Registry.Player.DailyQuests.rewardQuestList).getQuestReward();
        Registry.Player.NewServerEvent.CountDeed(questKind: EventQuestKind.StartSpecialQuest);
        // The day's theme has to begin before deeds can count towards it.
        Registry.Player.ThemeDays.BeginTodaysTheme();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.StartSpecialQuest);
        Registry.Account.HuntingContest.SettleOrOpen();
        Registry.Account.OneDayContest.SettleOrOpen();
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Archery);
        Registry.Account.BookPurchase(yuan: 35);
        // Sets up the feast on its days, and so has to come before the purchase is reported to it
        // below. BookPurchase told only the account of that purchase.
        OpenWindows();
        Pick(ItemKey.Candy, 10);
        Registry.HolidayEvent!.checkDoCharge(yuan: "35");
    }
}
