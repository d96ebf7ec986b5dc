/*
 * Builds the ways to texts, lists of rewards and the panels behind the pause menu. Stories,
 * papers, help and rewards are opened by direct calls through the small helpers below, whereas the
 * pause panels are mostly reached by taps along ToAccountTab. Windows that close with a button of
 * their own name it in CloseKey.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string NightResearchSpeedUp = "other11",
        AttackBooster = "gem1";

    private static Way[] Reading =>
        [
            Story("other", StoryId.Quests),
            Story("hero", StoryId.Policeman, "storyUiGoOnBtn"),
            Story("question", StoryId.PostFarmer),
            new(
                "note",
                Step.Call(() => Read("paper_notes", "map1_note_1", V_Gameing_UI_Root.HandwrittenPaper))
            )
            {
                // Handwritten and printed paper have separate sets of close buttons, so this key
                // and the one of "notice" must match the kind passed to Read.
                CloseKey = "paperCloseBtnArr[0]",
            },
            new("notice", Step.Call(() => Read("help_texts", "light_sword", V_Gameing_UI_Root.PrintedPaper)))
            {
                CloseKey = "paperCloseBtnArr_2[1]",
            },
            Help("season", HelpTopic.SeasonPass),
            Help("pets", HelpTopic.PetMerge),
        ];

    /// <summary>
    /// "many" lists 16 rewards: six named ones and the ten of SpeedUpKeys. In "use_several" a
    /// mission must be running before the list opens, because the speed-up button is tapped in its
    /// first row.
    /// </summary>
    private static Way[] Gains =>
        [
            Rewards("few", ItemKey.Gold, ItemKey.Coins, NightResearchSpeedUp),
            Rewards(
                "many",
                [
                    ItemKey.Gold,
                    ItemKey.Coins,
                    ItemKey.FirstPistol,
                    PetKey.First,
                    AttackBooster,
                    ItemKey.MeetingNotes,
                    .. SpeedUpKeys,
                ]
            ),
            new(
                "use_several",
                Step.Call(SendSomebody),
                Missions,
                "UI_SurviorQuestItem[0]/speedUpBtn",
                "UI_TimerItem[0]/useMoreBtn"
            )
            {
                Account = Account.Mid,
                Needs = Having(GiveSpeedUps),
            },
        ];

    /// <summary>
    /// The two ways to "cloud_copies" tap the same buttons. The second uploads a save beforehand,
    /// so that there is a copy in the cloud next to the local one.
    /// </summary>
    private static Way[] PausePanels =>
        [
            new("gift_code", [.. ToAccountTab, "uiPauseCodeBtn"]),
            new("cloud", [.. ToAccountTab, "uiPauseSaveBtn"]),
            new("cloud_copies", [.. ToAccountTab, "uiPauseSaveBtn", "uiPauseSaveUpBtn", "uiPauseSaveDownBtn"]),
            new(
                "cloud_copies",
                [
                    Step.Call(() => MyHttpUtil.UploadSave(resultCallback: () => { })),
                    .. ToAccountTab,
                    "uiPauseSaveBtn",
                    "uiPauseSaveUpBtn",
                    "uiPauseSaveDownBtn",
                ]
            )
            {
                Page = "both",
            },
            new("console", [.. ToAccountTab, "uiPauseTestBtn"]) { IsQa = true },
            new("exit", Step.Call(() => Registry.Hud.openExitWin())),
            new("rating", Step.Call(AskForReviewAsAScriptWould)) { CloseKey = "GoRateCloseBtn" },
        ];

    /// <summary>
    /// The wait has to stand first: a tap on UI_PAUSE before NoPauseUntil would come too early, and
    /// the tab after it wouldn't be found.
    /// </summary>
    private static Step[] ToAccountTab => [new(WaitForPauseKey), "UI_PAUSE", "uiPauseTabBtn2"];

    /// <summary>The items that shorten a wait: other8 to other16, and the largest one for buildings.</summary>
    private static IEnumerable<string> SpeedUpKeys =>
        [.. Enumerable.Range(8, 9).Select(number => $"other{number}"), "other40"];

    /// <summary>
    /// Ends at once if the moment has already passed; the exact moment counts as passed, too.
    /// </summary>
    private static void WaitForPauseKey(Session session) =>
        session.RunUntil(() => session.World.Clock.Now >= Registry.NoPauseUntil);

    /// <summary>
    /// The story starts by its number, and further steps go on from its first words, as "hero" does
    /// with one tap.
    /// </summary>
    private static Way Story(string page, int story, params Step[] steps) =>
        new("story", [Step.Call(() => Registry.Hud.playStory(story)), .. steps])
        {
            Page = page,
            ClosingIsntTried = true,
        };

    private static Way Help(string page, int topic) =>
        new("help", Step.Call(() => Registry.RewardWindows.ShowHelp(topic))) { Page = page };

    /// <summary>
    /// Both callers pass at least three keys, which suits a method that lists rewards if there are
    /// several.
    /// </summary>
    private static Way Rewards(string page, params string[] keys) =>
        new("rewards", Step.Call(() => Registry.RewardWindows.ListRewardsIfSeveral([.. keys.Select(Some)])))
        {
            Page = page,
            CloseKey = "getRewardShowOkBtn",
        };

    /// <summary>
    /// Coins come in a large sum and everything else in threes: "few" shows 3 gold, 128,000 coins
    /// and 3 of "other11".
    /// </summary>
    private static CollectObj Some(string key) => new(key, key == ItemKey.Coins ? 128_000 : 3);

    /// <summary>
    /// Takes the text from the first row under the key, so the key must exist in the table and have
    /// a row. The HUD is moved aside before the paper opens.
    /// </summary>
    private static void Read(string table, string key, int paperKind)
    {
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        Registry.Hud.openPaperMsg(
            TextTable.Of(table)[key][0]["text"],
            wordsAfter: "",
            wordSeconds: 0,
            paperKind
        );
    }

    /// <summary>
    /// Switches the window on by hand, so its close handler has to be added to OpenWindows here as
    /// well. Without that entry the window would show but not be listed as open.
    /// </summary>
    private static void AskForReviewAsAScriptWould()
    {
        var root = Registry.RewardWindows;
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        root.GoRateMain.Active = true;
        OpenWindows.Add(root.GoRateCloseBtnClick);
    }
}
