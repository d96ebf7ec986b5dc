/*
 * Compares records with their exact text and checks how SaveUtil reads, extends and repairs them.
 * Each_record_has_its_exact_text empties a key, runs one action from Written and compares what was
 * stored. The other tests follow a record through several calls, some of them starting from a text
 * that is too short or damaged. The expected times rest on the server time of the test game, which
 * stands at 12:00:00.
 */
namespace EmberWilds.Tests;

/// <summary>Tests the exact text of records, since the server and other versions of the game read them.</summary>
public sealed class RecordTests : AccountGame
{
    /// <summary>
    /// Holds a key, the text expected under it and the action that writes it. Some entries show
    /// when nothing is written: map 101 isn't noted as progress, and a research time without a
    /// running research leaves the record empty. In game_set_about the eight arguments fill the
    /// first eight fields in order, and six further fields stay 0.
    /// </summary>
    public static TheoryData<string, string, Action> Written =>
        new()
        {
            {
                "save_last_chapter_progress",
                "2_7_area3_1",
                () =>
                    SaveUtil.saveLastChapterProgress(
                        Difficulty.Hard,
                        mapId: MapId.DarkMaze,
                        Player_in_area_id.area3,
                        savePoint: 1
                    )
            },
            {
                "save_last_chapter_progress",
                "",
                () =>
                    SaveUtil.saveLastChapterProgress(
                        Difficulty.Hard,
                        mapId: 101,
                        Player_in_area_id.area3,
                        savePoint: 1
                    )
            },
            {
                "game_set_about",
                "1|0|3|0|1|1|0|1|0|0|0|0|0|0",
                () =>
                    SaveUtil.saveGameSet(
                        musicOpen: true,
                        soundEffectOpen: false,
                        frameRateChoice: 3,
                        isStickFixed: false,
                        showsNotices: true,
                        showsDamage: true,
                        showsEffects: false,
                        wayArrow: true
                    )
            },
            {
                "gift_Ad_About",
                "True|False|2026-03-02 12:00:00|90|4",
                () =>
                    SaveUtil.saveGiftAdAbout(
                        isSeen: true,
                        isTaken: false,
                        Registry.LastServerTime,
                        secondsLeft: 90,
                        parcel: 4
                    )
            },
            { "guild_signin", "11", () => SaveUtil.saveGuildSignInData(isSignSilver: true, isSignGold: true) },
            { "guild_donate_today", "3_7_", () => SaveUtil.saveGuildDonateToday([3, 7]) },
            {
                "server_mail_stats_list",
                "0|a|b",
                () =>
                {
                    SaveUtil.NoteSettled("a");
                    SaveUtil.NoteSettled("b");
                }
            },
            {
                "unlocal_all_diary",
                "101|102",
                () =>
                {
                    SaveUtil.saveNewDiary("101");
                    SaveUtil.saveNewDiary("102", isNoNews: true);
                }
            },
            {
                "science_work_ing_key",
                "science1_2|2026-03-02 12:00:00",
                () =>
                {
                    SaveUtil.saveWorkScience("science1_2", overTime: default);
                    // Sets the time of the research named just before; called alone, as in the
                    // next entry, it writes nothing.
                    SaveUtil.saveWorkScienceTime(Registry.LastServerTime);
                }
            },
            { "science_work_ing_key", "", () => SaveUtil.saveWorkScienceTime(Registry.LastServerTime) },
            { "Player_Daily_Skin_Material_About", "", () => SaveUtil.saveDailySkinMCount(count: 1) },
            { "pass_change_once_item_list", "null|c_1", () => SaveUtil.savePassChangeOnce("c_1") },
            {
                "Player_Week_Bonus_About",
                "1,a|12,c",
                () =>
                {
                    SaveUtil.saveWeekBonusAbout("1,a|2,b||12,c");
                    // Groups are compared as whole numbers, so clearing 2 leaves 12 in place. The
                    // empty entry between the two bars disappears as well.
                    SaveUtil.clearWeekBonusByGroup(group: 2);
                }
            },
            {
                "Player_Daily_Visit_Count_Str",
                "1,-1#77|1,-1#8|29,-1",
                () =>
                {
                    // The two rankings have a part of their own between the bars and note the
                    // userid behind "#". The slot of rewarded visitors keeps no id, so "9" doesn't
                    // appear.
                    SaveUtil.saveDailyVisitNumByOnce(RankType.ShelterLevel, userid: "77");
                    SaveUtil.saveDailyVisitNumByOnce(RankType.ClosestInLevel, userid: "8");
                    SaveUtil.saveDailyVisitNumByOnce(SaveUtil.SlotOfRewardedVisitors, userid: "9");
                }
            },
            {
                "Player_Achieve_For_Pet_Progress",
                "pet1|pet2",
                () =>
                {
                    SaveUtil.saveAchievePetAbout("pet1");
                    // Repeated on purpose: a pet that is already noted must not be added twice.
                    SaveUtil.saveAchievePetAbout("pet1");
                    SaveUtil.saveAchievePetAbout("pet2");
                }
            },
            {
                "activity_update_time_data",
                "5_1_1772467200",
                () =>
                {
                    // The id becomes the first field of the record, so it has to be set before the
                    // tries are saved.
                    Registry.StageChallengeId = "5";
                    SaveUtil.SaveStageChallengeTries(triesLeft: "1", endsToday: true);
                }
            },
        };

    [Theory, MemberData(nameof(Written), DisableDiscoveryEnumeration = true)]
    public void Each_record_has_its_exact_text(string key, string record, Action save)
    {
        // Starts from an empty record, so that nothing stored earlier mixes into the text.
        Save(key, "");
        save();
        Assert.Equal(record, Saved(key));
    }

    [Fact]
    public void The_records_of_talents_and_research_have_room_for_later_rows()
    {
        // Only the levels are stored, with bars between rows and commas between the two places of
        // a row. A row with one talent gets a 0 for the second place: row_0 becomes "5,0".
        SaveUtil.SavePlayerTalentList(
            new()
            {
                ["row_0"] = [new("talent1_1_a", col: 1, row: 1, level: 5)],
                ["row_1"] = [new("talent1_2_a", col: 1, row: 2, level: 0)],
                ["row_2"] =
                [
                    new("talent1_3_a", col: 1, row: 3, level: 3),
                    new("talent1_3_b", col: 1, row: 3, level: 1),
                ],
            },
            col: 1
        );
        // Three rows are in use, and there is room for six more
        Assert.Equal("5,0|0,0|3,1|0,0|0,0|0,0|0,0|0,0|0,0", Saved("talent_col_1"));
        var rows = SaveUtil.LoadPlayerTalentList(col: 1, count: 10);
        Assert.Equal(10, rows.Count);
        Assert.Equal(5, rows["row_0"][0].curLevel);
        Assert.Equal([3, 1], rows["row_2"].Select(talent => talent.curLevel));

        // The second column is cut short and damaged
        Save("science_data", "1|2|3|4|5|6|0|0|0|0|0|0,7|x|-1");
        var research = new Dictionary<string, List<ScienceObj>>();
        // Columns are separated by commas, and the two compared here hold twelve levels each.
        // "7|x|-1" reads as 7, 0, 0: text and negative numbers become 0, and so do the nine
        // missing fields.
        SaveUtil.LoadPlayerScienceList(research);
        Assert.Equal(
            [1, 2, 3, 4, 5, 6, 7, 0, 0, 0, 0, 0],
            research["col0"].Concat(research["col1"]).Select(r => r.curLevel)
        );
        Assert.Equal("science4_6", research["col3"][5].Key); // keys count from 1
        // Saving writes the repaired levels back, with the second column at its full length of
        // twelve.
        SaveUtil.SavePlayerScienceList(research);
        Assert.StartsWith("1|2|3|4|5|6|0|0|0|0|0|0,7|0|0|0|0|0|0|0|0|0|0|0,", Saved("science_data"));
    }

    [Fact]
    public void The_other_facilities_are_noted_as_closed_when_the_first_one_opens()
    {
        Save("is_open_sys_set", "");
        // Asking alone leaves an empty record empty; the list is written when a facility is
        // opened.
        Assert.False(SaveUtil.IsFacilityOpen(System_Name_All.make));
        Assert.Equal("", Saved("is_open_sys_set"));
        SaveUtil.OpenFacility(System_Name_All.motor, level: 3);
        Assert.Equal(
            "baseCity,0|make,0|science,0|lab,0|motor,3|quest,0|camp,0|login_reward,0",
            Saved("is_open_sys_set")
        );
        Assert.Equal(
            (3, true),
            (SaveUtil.LevelOfFacility(System_Name_All.motor), SaveUtil.IsFacilityOpen(System_Name_All.motor))
        );
        // Once the record is filled, asking for a name it lacks adds that name as closed.
        Assert.False(SaveUtil.IsFacilityOpen(System_Name_All.pet));
        Assert.EndsWith("|pet,0", Saved("is_open_sys_set"));
        Save("is_open_sys_set", "camp,-1|camp,1");
        // A name that stands twice can still be read: the camp counts as open, while its level
        // comes out as 0, neither the -1 nor the 1.
        Assert.Equal(
            (true, 0),
            (SaveUtil.IsFacilityOpen(System_Name_All.camp), SaveUtil.LevelOfFacility(System_Name_All.camp))
        );
    }

    [Fact]
    public void Supply_points_never_exceed_their_maximum()
    {
        Assert.Equal([0, 0, 0, 0], SaveUtil.getSupplyGroupPro(SupplyGroup.MedicineAndMaterials));
        // The result is the number of points that were really added. With 8 of 10 there, adding 5
        // gives only 2, and the next 5 give 0. The order of the three calls matters, since each
        // builds on the record left by the one before.
        Assert.Equal(
            (8, 2, 0),
            (
                SaveUtil.AddSupplyPoints(
                    SupplyGroup.MedicineAndMaterials,
                    slotOfGroup: 1,
                    point: 8,
                    mostPoints: 10
                ),
                SaveUtil.AddSupplyPoints(
                    SupplyGroup.MedicineAndMaterials,
                    slotOfGroup: 1,
                    point: 5,
                    mostPoints: 10
                ),
                SaveUtil.AddSupplyPoints(
                    SupplyGroup.MedicineAndMaterials,
                    slotOfGroup: 1,
                    point: 5,
                    mostPoints: 10
                )
            )
        );
        // Groups take four fields each and slots count from 0, so slot 1 of the second group is
        // the sixth field.
        Assert.Equal("0|0|0|0|0|10|0|0", Saved("supply_progress"));
    }

    [Fact]
    public void In_a_new_camp_all_plots_are_ripe()
    {
        const int plots = 22,
            firstOfApples = 14;
        SaveUtil.saveCampFoodInfo(PlotType.Apples, plot: 1);
        Assert.Equal(Enumerable.Repeat("2026-03-02 09:00:00", plots), Saved("camp_food_info").Split('|'));
        // The first call only created the record, with a time three hours back for each plot, and
        // didn't note its own plot. This second call writes the current time for apple plot 1,
        // counted from 0, at position 14 + 1 = 15.
        SaveUtil.saveCampFoodInfo(PlotType.Apples, plot: 1);
        Assert.Equal(
            firstOfApples + 1,
            Array.IndexOf(Saved("camp_food_info").Split('|'), "2026-03-02 12:00:00")
        );
    }

    [Fact]
    public void The_counts_of_sold_packs_in_an_older_save_are_continued()
    {
        Save("Player_Pack_Sell_Count", "1|0|0|0|0|0|0|0|0|0|0|2"); // this save is from a time with 12 packs, and now there are 17
        // Packs count from 1, so pack 15 is the field with index 14. The twelve old fields keep
        // their counts, and zeros fill the rest up to 17.
        SaveUtil.savePackSellCount(pack: 15, count: 3);
        Assert.Equal("1|0|0|0|0|0|0|0|0|0|0|2|0|0|3|0|0", Saved("Player_Pack_Sell_Count"));
        Assert.Equal((2, 3), (SaveUtil.loadPackSellCount(pack: 12), SaveUtil.loadPackSellCount(pack: 15)));
    }

    [Fact]
    public void At_most_twenty_visitors_are_kept_for_the_window()
    {
        // Eve has given a like in the ranking "2", whose name stands behind "@@like"
        SaveUtil.saveNewVisitList(["A,B", "Eve@@like2"]);
        // The comma separates visitors, so one inside a name becomes a full-width comma, while the
        // mark behind Eve's name stays.
        Assert.Equal("A，B,Eve@@like2", SaveUtil.getNewVisitList());
        SaveUtil.saveNewVisitList([.. Enumerable.Range(1, 25).Select(i => "n" + i)]);
        // 27 names have been saved by now, 2 and then 25, and 20 are left. Empty parts are
        // dropped, so that a stray comma isn't counted as a visitor.
        Assert.Equal(20, SaveUtil.getNewVisitList().Split(',', StringSplitOptions.RemoveEmptyEntries).Length);
    }

    [Fact]
    public void A_letter_may_hold_any_sign()
    {
        Save("mail_item_list", "");
        var gift = new MailInfoData(id: 7, "A|B", "1#2\n3")
        {
            rewardList = [new CollectObj(ItemKey.Gold, 100), new CollectObj(ItemKey.Biscuit, 2)],
        };
        // Signs that separate mails or fields are stored in full width, so a title such as "A|B"
        // can't end its mail early. The line break is kept.
        SaveUtil.saveOneMail(gift);
        SaveUtil.saveOneMail(new MailInfoData(id: 70, "C", content: "") { RankingPeriod = 5 });
        // Id # title # text # rewards # period # kind # contest. The last three describe the ranking that the mail pays for
        Assert.Equal(
            $"7#A｜B#1＃2\n3#{ItemKey.Gold}*100,{ItemKey.Biscuit}*2#0#0#0|70#C##null#5#0#0",
            Saved("mail_item_list")
        );
        // Ids are compared as a whole: deleting 7 must not take 70 along.
        SaveUtil.delOneMail(id: 7);
        var left = Assert.Single(SaveUtil.loadAllMail()!);
        Assert.Equivalent(
            new
            {
                id = 70,
                RankingPeriod = 5,
                Key = ItemKey.RedGearBox, // a mail without a reward brings this box as thanks
                count = 1,
            },
            new
            {
                left.id,
                left.RankingPeriod,
                left.rewardList[0].Key,
                left.rewardList[0].count,
            }
        );
        SaveUtil.delOneMail(id: 70);
        Assert.False(SaveUtil.checkHasMail());
    }

    [Fact]
    public void Open_orders_are_kept_newest_first()
    {
        string first = SaveUtil.addChargeOrderId(
            "order0",
            price: "6.00",
            kind: PurchaseKind.GrowthFund,
            detail: "gift_1"
        );
        Assert.Equal(
            ["2026-03-02 12:00:00", "order0", "6.00", $"{PurchaseKind.GrowthFund}", "gift_1"],
            SaveUtil.FieldsOfOrder(first)
        );
        const int kept = 50;
        for (int i = 1; i <= kept; i++)
            SaveUtil.addChargeOrderId("order" + i, price: "1", kind: PurchaseKind.Gold, detail: "");
        // order0 has been pushed out by the fifty later orders. The damaged entry makes 51, and
        // deleting order50 leaves 50: order49 down to order1, then the damaged one at the end.
        // That is why order1 is read with ^2.
        Save("all_my_charger_order", SaveUtil.getAllChargeOrderId() + "|damaged");
        SaveUtil.delChargeOrderId("order50");
        string[] orders = SaveUtil.getAllChargeOrderId().Split('|');
        Assert.Equal(
            (kept, "order49", "order1"),
            (
                orders.Length,
                SaveUtil.FieldsOfOrder(orders[0])[SaveUtil.IdInOrder],
                SaveUtil.FieldsOfOrder(orders[^2])[SaveUtil.IdInOrder]
            )
        );
        Assert.Empty(SaveUtil.FieldsOfOrder("damaged"));
        // With dropsOldest the last entry goes although no id is given, so an entry without a
        // readable id can be removed too.
        SaveUtil.delChargeOrderId(orderId: "", dropsOldest: true);
        Assert.DoesNotContain("damaged", SaveUtil.getAllChargeOrderId());
    }

    [Fact]
    public void An_old_save_is_brought_up_to_date_once()
    {
        SaveUtil.saveGetSunMonAbout(step: 4);
        Version_Update_Check.checkNowBegin();
        Assert.Equal(("1", ""), (Saved("version_update_for_v210_2"), SaveUtil.loadGetSunMonAbout()));
        SaveUtil.saveGetSunMonAbout(step: 2);
        // The first check cleared step 4 and left the mark "1". That mark keeps this one from
        // clearing step 2.
        Version_Update_Check.checkNowBegin();
        Assert.Equal("2", SaveUtil.loadGetSunMonAbout());
    }
}
