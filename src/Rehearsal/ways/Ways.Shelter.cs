/*
 * Builds the ways to the chapters, the motorcycle, the shelter's card and levels, the supplies and
 * the naming. Most states differ in the preparation and not in the route: the same talk shows
 * another page once the charges, the level or the name have been changed. The small methods at the
 * end make these changes and save them at once. InShelter gives the ways their common account,
 * also for the quests.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// The rankings of the chapters start from this step, too.
    /// </summary>
    private static Step OpenChapterList => Step.Talk(System_Name_All.chapter_select);

    /// <summary>The motorcycle can sweep chapters.</summary>
    private static Step Motorcycle => Step.Talk(System_Name_All.motor);

    /// <summary>The button of the tab that isn't open. The open tab has no button.</summary>
    private const string OtherSupplyTab = "SUPPLY_TAB_ARR";

    /// <summary>
    /// Leads to the card, the levels, the level-up and, for a player without a name, the naming.
    /// </summary>
    private static Step Noticeboard => Step.Talk(System_Name_All.baseCiryInfo);

    /// <summary>
    /// "food" and "ammunition" begin with the same talk, and the tap on the other tab makes the
    /// difference. "medicine" is reached through the level-up window instead. For "building", the
    /// end of the work is set 9 minutes after the server's time, so it is still going on when the
    /// card opens.
    /// </summary>
    private static Way[] Shelter =>
        [
            InShelter("chapters", "select", OpenChapterList),
            InShelter("chapters", "passed", OpenChapterList, "CHAPTER_TAB_ARR[0]", "UI_ChapterItem[1]"),
            InShelter("chapters", "locked", OpenChapterList, "UI_ChapterItem[3]"),
            InShelter("chapters", "hardest", OpenChapterList) with
            {
                Needs = Having(player =>
                {
                    // The difficulty is opened without having been earned, so no chapters have to
                    // be played for this page.
                    player.OpenDifficulty(Difficulty.Ruin, isEarned: false);
                    // Without this, the conversation that follows the ending would begin first
                    Util.MarkAsHappened("heard_back");
                }),
            },
            InShelter("chapters", "sweep", Motorcycle),
            InShelter("chapters", "no_charge", Motorcycle) with
            {
                Needs = Having(_ => ChargeMotor(charges: 0)),
            },
            InShelter("sweep", page: "", Motorcycle, MeetNoBoss, "chapterRushBtn", "twiceOkBtn") with
            {
                CloseKey = "rush_chapter_result_close_btn",
                Needs = Having(_ => ChargeMotor(charges: 9)),
            },
            InShelter("shelter_card", "idle", Noticeboard),
            InShelter("shelter_card", "building", Noticeboard) with
            {
                Needs = Having(_ =>
                    SaveUtil.saveBaseCityLevelUpEndTime(Registry.LastServerTime.AddMinutes(9))
                ),
            },
            InShelter("shelter_levels", page: "", Noticeboard, "baseCityMoreInfoBtn"),
            InShelter("shelter_level_up", "later", Noticeboard, "baseCityInfoUpBtn"),
            InShelter("shelter_level_up", "first", Noticeboard, "baseCityInfoUpBtn") with
            {
                Needs = Having(_ => BeginShelterAnew()),
            },
            InShelter(
                "supply",
                "first",
                Step.Talk(System_Name_All.supply_group_1),
                "UI_SupplyItem[0]/supply_5_Btn"
            ) with
            {
                Needs = Having(_ => BeginShelterAnew()),
            },
            InShelter("supply", "food", Step.Talk(System_Name_All.supply_group_1)),
            InShelter("supply", "ammunition", Step.Talk(System_Name_All.supply_group_1), OtherSupplyTab),
            InShelter("supply", "medicine", Noticeboard, "baseCityInfoUpBtn", "baseCityLevelUpSupplyBtn2"),
            InShelter("supply", "materials", Step.Talk(System_Name_All.supply_group_2), OtherSupplyTab),
            InShelter("parts_machine", page: "", Step.Talk(System_Name_All.m12_build)),
            InShelter("naming", page: "", Noticeboard) with
            {
                Needs = Having(ForgetName),
            },
        ];

    /// <summary>The window of a guild boss would cover the report of the sweep.</summary>
    private static Step MeetNoBoss => Step.Call(() => Registry.CanFindGuildBoss = false);

    /// <summary>
    /// Sets no Needs, so callers add them through "with". An empty page name stands for a layout
    /// with a single state here.
    /// </summary>
    private static Way InShelter(string layout, string page, params Step[] steps) =>
        new(layout, steps) { Page = page, Account = Account.Mid };

    /// <summary>
    /// The motorcycle's pages use both ends: 0 charges for "no_charge", and 9 for "sweep", which
    /// has to spend some before its report appears.
    /// </summary>
    public static void ChargeMotor(int charges)
    {
        Registry.Account.ChapterSweepsLeft = charges;
        SaveUtil.SaveChapterSweeps();
    }

    private static void BeginShelterAnew()
    {
        // Resets the level alone. The number of survivors stays as it is, although the call below
        // saves both.
        Registry.Account.ShelterLevel = 1;
        SaveUtil.SaveShelterLevelAndSurvivors();
    }

    private static void ForgetName(PlayerObj player)
    {
        // The name is cleared before the route starts, so that the talk at the noticeboard leads
        // to the naming and not to the card.
        player.playerName = PlayerName.None;
        SaveUtil.saveName();
    }
}
