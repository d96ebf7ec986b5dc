/*
 * Checks the mailbox, which shows two kinds of mail in one list: those stored on the device
 * through SaveUtil and those sent by the server. Mails from the server are paid after
 * "user.claimMail" is answered, and notes such as "paid_1" keep a payment from being repeated. The
 * tests disturb the answers, restart the session and compare the gold, the stored mails and the
 * rows of Registry.ShelterWindows. Letter builds stored mails and Sent builds the server's.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class MailTests
{
    private const int GoldOfWelcome = 100;
    private static int Gold => Purse.Held(Currency.Gold);
    /// <summary>
    /// Copied into a list at once, so later changes to the rows do not alter a result already
    /// taken.
    /// </summary>
    private static IEnumerable<string> Titles =>
        Registry.ShelterWindows.mailJsList.Select(row => Markup.Plain(row.mailInfoData.title)).ToList();

    /// <summary>
    /// The prepare step is handed to the session's setup, so the mails and notes it saves are there
    /// before the mailbox opens.
    /// </summary>
    private static Session AtMailbox(Action<PlayerObj>? prepare = null)
    {
        var session = new Session(new SessionSetup { Account = Account.Mid, Prepare = prepare });
        Open(session);
        return session;
    }

    private static void Open(Session session)
    {
        session.Talk(System_Name_All.mail);
        session.Run(1);
    }

    private static void Read(Session session, string title)
    {
        // The row is looked up by title at each call, because its position changes as mails
        // arrive, are claimed or are deleted.
        int row = Registry.ShelterWindows.mailJsList.FindIndex(row => row.mailInfoData.title == title);
        session.Tap($"UI_MailItem[{row}]/getViewBtn");
        session.Run(0.5f);
    }

    /// <param name="holding">The number of the contest or season whose ranking the mail rewards; 0 for any other mail.</param>
    private static MailInfoData Letter(string title, int holding, params CollectObj[] rewards) =>
        new(Util.genMailLocalKey(), title, content: "") { RankingPeriod = holding, rewardList = [.. rewards] };

    /// <summary>The player opens another mail before a late answer arrives.</summary>
    [Theory]
    [InlineData("HoldBack")]
    [InlineData("Lose")]
    [InlineData("Refuse")]
    public void A_mail_pays_once_even_if_the_server_answers_late_or_not_at_all(string trouble)
    {
        using var session = AtMailbox();
        // Both values are taken before anything is claimed: the gold, and the number of stored
        // mails, which must not shrink when a claim from the server fails.
        int before = Gold,
            local = SaveUtil.loadAllMail()!.Count;
        string other = SaveUtil.loadAllMail()![0].title;
        switch (trouble)
        {
            case "HoldBack":
                session.Server.HoldBack("user.claimMail");
                break;
            case "Lose":
                session.Server.LoseAnswers("user.claimMail");
                break;
            default:
                session.Server.Refuse("user.claimMail");
                break;
        }
        Read(session, "欢迎入住");
        session.Tap("uiMailInfoGetBtn");
        // A second click while the first claim is unanswered; it must not lead to a second
        // payment.
        Registry.ShelterWindows.uiMailInfoGetBtnClick();
        session.Run(13);
        session.Tap("uiMailInfoCloseBtn");
        // Another mail is open when the late answer comes, so the reward has to go with the mail
        // that was claimed and not with the one on show.
        Read(session, other);
        Assert.Equal((before, local), (Gold, SaveUtil.loadAllMail()!.Count));
        session.Server.Resume();
        session.Run(1);
        // Only the held answer still arrives and pays its 100 gold. A lost or refused one leaves
        // the gold as it was.
        Assert.Equal(before + (trouble == "HoldBack" ? GoldOfWelcome : 0), Gold);

        session.Restart();
        Open(session);
        Read(session, "欢迎入住");
        // After the restart the button is gone if the mail was paid, and is offered again in the
        // other two cases. Claiming it then brings each case to the same total of 100 gold.
        Assert.Equal(trouble != "HoldBack", session.IsShown("uiMailInfoGetBtn"));
        if (trouble != "HoldBack")
            session.Tap("uiMailInfoGetBtn");
        session.Run(1);
        Assert.Equal((before + GoldOfWelcome, false), (Gold, session.IsShown("uiMailInfoGetBtn")));

        // A second restart shows that the claim itself was saved, and not only the gold.
        session.Restart();
        Open(session);
        Read(session, "欢迎入住");
        Assert.Equal((before + GoldOfWelcome, false), (Gold, session.IsShown("uiMailInfoGetBtn")));
    }

    [Fact]
    public void A_claimed_mail_stays_claimed_even_if_the_server_has_forgotten_it()
    {
        // This note says that mail 1, the welcome, was paid out
        using var session = AtMailbox(_ => SaveUtil.NoteSettled("paid_1"));
        Assert.True(
            Registry
                .ShelterWindows.mailJsList.Find(row => row.mailInfoData.title == "欢迎入住")!
                .mailInfoData.claimed
        );
        // Only the note on the device recorded the payment, yet the server's notice must no longer
        // announce a mail.
        Assert.Equal("0", session.AwaitReply(tell => MyHttpUtil.getNotice(tell)).Text("mail"));
    }

    [Fact]
    public void An_open_mail_stays_the_same_when_other_mails_arrive()
    {
        // AtMailbox would open the mailbox at once, but the server has to refuse its news before
        // that.
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Server.Refuse("user.getNews");
        Open(session);
        session.Server.Resume();
        // The refusal is lifted and the news held back instead, so the retry stays unanswered
        // while the player opens the only stored mail.
        session.Server.HoldBack("user.getNews");
        session.Tap("mailAgainBtn");
        session.Run(13);
        Read(session, SaveUtil.loadAllMail()!.Single().title);
        // A stored mail is added as well, so the list changes from two sides beneath the open
        // mail.
        SaveUtil.saveOneMail(Letter("新", holding: 0, new CollectObj(ItemKey.Gold, 7)));
        session.Server.Resume();
        session.Run(1);
        Assert.Contains("欢迎入住", Titles);
        session.Tap("uiMailInfoGetBtn");
        session.Run(1);
        // The button must have claimed the mail that was open: that one is gone from the store,
        // while the new one is still there.
        Assert.Equal("新", SaveUtil.loadAllMail()!.Single().title);
        Assert.False(session.IsShown("uiMailInfoGetBtn"));
    }

    [Fact]
    public void One_button_claims_all_mails_of_the_game_itself_except_rewards_for_rankings()
    {
        // The stored mails are cleared first, so that only the three below count. Their amounts of
        // 7, 10 and 20 differ, so the sum tells which were paid.
        using var session = AtMailbox(_ =>
        {
            foreach (var mail in SaveUtil.loadAllMail() ?? [])
                SaveUtil.delOneMail(mail.id);
            SaveUtil.saveOneMail(Letter("榜", holding: 3, new CollectObj(ItemKey.Gold, 7)));
            SaveUtil.saveOneMail(Letter("甲", holding: 0, new CollectObj(ItemKey.Gold, 10)));
            SaveUtil.saveOneMail(Letter("乙", holding: 0, new CollectObj(ItemKey.Gold, 20)));
        });
        int before = Gold;
        // One mail is claimed by itself first; the button for all must not pay it again.
        Read(session, "甲");
        session.Tap("uiMailInfoGetBtn");
        session.Tap("uiMailInfoCloseBtn");
        Assert.Equal(before + 10, Gold);
        session.Tap("oneKeyGetMailBtn");
        session.Tap("oneKeyGetMailBtn");
        // 10 + 20 makes 30. A sum of 37 would mean that the ranking's reward was claimed too, and
        // 50 that the second tap paid 乙 again.
        Assert.Equal(before + 10 + 20, Gold);
        Assert.Equal(["榜"], SaveUtil.loadAllMail()!.Select(mail => mail.title).Intersect(["榜", "甲", "乙"]));
        // The server's welcome also stays in the list, since the button covers only stored mails.
        // Intersect leaves other mails out and keeps the order of the rows.
        Assert.Equal(["榜", "欢迎入住"], Titles.Intersect(["榜", "甲", "乙", "欢迎入住"]));
        // The mark goes out even though the ranking's mail still waits, because this button cannot
        // claim it.
        Assert.False(Registry.ShelterWindows.mailClaimAllPoint.Active);
    }

    /// <summary>The server gives out the vouchers once, and the first answer may never arrive.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tester_gets_the_vouchers_for_his_payments_only_once(bool isAnswerLost)
    {
        var setup = new SessionSetup
        {
            Account = Account.First,
            IsQa = true,
            StaysAtTitle = true,
            // MyHttpUtil.AccountName makes this name from the one that the session types
            Settings = new() { Testers = [new("brenmar_tester", Refund: 120)] },
        };
        // The setup keeps the session at the title, which leaves time to disturb the server before
        // Enter asks for the refund.
        using var session = new Session(setup);
        if (isAnswerLost)
            session.Server.LoseAnswers("user.updateOrderRefundStatus");
        session.Enter();
        session.Run(1);
        Assert.Equal(isAnswerLost ? 0 : 1, Refunds());
        session.Server.Resume();
        // The first restart delivers the vouchers if their answer was lost; the second shows that
        // they do not come again.
        for (int start = 0; start < 2; start++)
        {
            session.Restart();
            session.Enter();
            Assert.Equal(1, Refunds());
        }

        // Counts mails whose only reward is 120 vouchers; the pattern fails for a mail with a
        // second reward, and no stored mails count as 0.
        static int Refunds() =>
            SaveUtil
                .loadAllMail()
                ?.Count(mail => mail.rewardList is [{ Key: ItemKey.ChargeVoucher, count: 120 }])
            ?? 0;
    }

    [Fact]
    public void Claimed_mails_stand_last_and_damaged_ones_are_left_out()
    {
        using var session = AtMailbox(_ =>
        {
            // Mails 12 and 16 are noted as paid, in agreement with the claimed flag they carry
            // below.
            SaveUtil.NoteSettled("paid_12");
            SaveUtil.NoteSettled("paid_16");
        });
        session.Tap("closeMailBtn");
        session.Run(1);
        // Three of these must be left out: the bare number, the title of 5000 characters and the
        // mail with an unknown reward.
        string[] mails =
        [
            Sent(id: 11, "U1"),
            Sent(id: 12, "C1", isClaimed: true),
            "7",
            Sent(id: 13, new string('长', 5000)),
            Sent(id: 14, "newer", reward: "thing_of_tomorrow"),
            Sent(id: 15, "[url=x]U2"),
            Sent(id: 16, "C2", isClaimed: true),
        ];
        Registry.ShelterWindows.openMail(JsonDocument.Parse($"[{string.Join(',', mails)}]").RootElement);
        session.Run(1);
        string[] own = [.. SaveUtil.loadAllMail()!.Select(mail => mail.title).Reverse()];
        // Stored mails come first, in reverse order of storage. Then come the unclaimed ones from
        // the server with the higher id first, 15 before 11, and at the end the claimed ones, 12
        // before 16.
        Assert.Equal(
            [.. own, "[url=x]U2", "U1", "C1", "C2"],
            Registry.ShelterWindows.mailJsList.Select(row => Markup.Plain(row.mail_name.Text))
        );
    }

    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calc.exe", false)]
    public void A_mail_opens_only_links_to_web_pages(string address, bool opens)
    {
        // The browser is a static hook shared with other tests, so it is put back in the finally
        // block even when an assertion fails.
        var browser = WebPage.Browser;
        var opened = new List<string>();
        try
        {
            using var session = AtMailbox();
            // Addresses are collected here instead of being opened. A refused one must leave the
            // list empty, although the link is shown and tapped.
            WebPage.Browser = opened.Add;
            Registry.ShelterWindows.mailJsList[0].mailInfoData.url = address;
            Registry.ShelterWindows.mailJsList[0].mailInfoData.url_title = "公告";
            session.Tap("UI_MailItem[0]/getViewBtn");
            session.Tap("uiMailInfoUrl");
            Assert.Equal(opens ? [address] : [], opened);
        }
        finally
        {
            WebPage.Browser = browser;
        }
    }

    /// <summary>
    /// Gives the JSON of one mail from the server. The default reward is a known item, so a mail is
    /// left out only for the damage that a test puts in.
    /// </summary>
    private static string Sent(int id, string title, bool isClaimed = false, string reward = ItemKey.Coins) =>
        JsonSerializer.Serialize(
            new
            {
                id,
                title,
                content = "",
                claimed = isClaimed,
                rewards = new[] { new { name = reward, count = 1 } },
            }
        );
}
