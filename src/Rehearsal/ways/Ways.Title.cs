/*
 * Leads to the windows that can be reached from the title screen, before the game is entered:
 * servers, account, news, saves and the questions about them. BeginsAtTitle is set on each of
 * these ways, and the steps then start from the title's buttons. Where a window depends on a
 * special state, either the setup is changed before the session begins, as for the news, or a step
 * changes the save or the server's answer just before the tap that reacts to it.
 */
using EmberWilds.Server;
using EmberWilds.Wire;

namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] Title =>
        [
            new("title") { BeginsAtTitle = true, ClosingIsntTried = true },
            new("servers", "mainServerBtn") { BeginsAtTitle = true },
            new("account", "ui_pause_btn") { BeginsAtTitle = true },
            new("age", "age_16_msg_btn") { BeginsAtTitle = true },
            new("news", "ui_news_btn")
            {
                BeginsAtTitle = true,
                Needs = setup => WithNews(setup, [LongNews, ShortNews]),
            },
            new("news", "ui_news_btn")
            {
                Page = "none",
                BeginsAtTitle = true,
                Needs = setup => WithNews(setup, []),
            },
            new("saves", "uiPauseSaveBtn") { Page = "none", BeginsAtTitle = true },
            new("saves", "uiPauseSaveBtn", "update_data_btn") { BeginsAtTitle = true, Account = Account.Camp },
            new("question", "uiPauseSaveBtn", "update_data_btn", "uiDownloadBtnArr[0]")
            {
                BeginsAtTitle = true,
                Account = Account.Camp,
                CloseKey = "twiceCancelBtn",
            },
            new(
                "stored_saves",
                "uiPauseSaveBtn",
                "update_data_btn",
                Step.Call(KeepOneSave),
                "update_data_btn",
                "storedSavesBtn"
            )
            {
                BeginsAtTitle = true,
                Account = Account.Camp,
            },
            new(
                "save_choice",
                "uiPauseSaveBtn",
                "update_data_btn",
                "uiSaveCloseBtn",
                new(LoseHalfTheSave),
                "enter_btn"
            )
            {
                BeginsAtTitle = true,
                Account = Account.Camp,
                ClosingIsntTried = true,
            },
            new("test_account")
            {
                BeginsAtTitle = true,
                IsQa = true,
                ClosingIsntTried = true,
            },
            new("update", new Step(AskForUpdate), "enter_btn")
            {
                BeginsAtTitle = true,
                ClosingIsntTried = true,
            },
        ];

    /// <summary>
    /// Repeats a sentence of 13 characters 20 times, which makes a text of 260 characters. Unlike
    /// ShortNews it also has a titled link.
    /// </summary>
    private static News LongNews =>
        new(
            "入冬通告",
            string.Concat(Enumerable.Repeat("夜里结冰，北门的路不要走。", 20)),
            UrlTitle: "查看详情",
            Url: "https://example.org/"
        );

    private static News ShortNews => new("末班车", "照常发车。");

    private static void KeepOneSave()
    {
        // Keeps a save only if none is stored yet, so running the way again adds no second one.
        if (!StoredSaves.All.Any())
            StoredSaves.Keep(Registry.SavePrefix);
    }

    /// <summary>
    /// Copies the setup and its settings and replaces the news alone, so the other settings stay as
    /// they were. An empty array gives the page without news.
    /// </summary>
    private static SessionSetup WithNews(SessionSetup setup, News[] news) =>
        setup with
        {
            Settings = setup.Settings with { News = news },
        };

    /// <summary>
    /// Removes no key itself: it stores under DamageKey a note made from the save's present keys.
    /// The step has to come before "enter_btn", whose tap then leads to the choice of a save.
    /// </summary>
    private static void LoseHalfTheSave(Session session)
    {
        var save = session.World.Preferences;
        save.Set(Preferences.DamageKey, Preferences.DamageNote(found: "today", save.Keys));
    }

    /// <summary>
    /// Has to run before "enter_btn", so that the login meets the refusal with GameTooOld and its
    /// address.
    /// </summary>
    private static void AskForUpdate(Session session)
    {
        session.Server.Refuse("account.ulogin", RefusalCode.GameTooOld, "https://example.org/");
    }
}
