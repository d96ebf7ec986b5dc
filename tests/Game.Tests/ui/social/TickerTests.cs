/*
 * Checks the line of rolling notices: which ones are shown, in what order and words, and where the
 * line stands on the screen. Hear hands notices to the ticker as JSON, then the session's time has
 * to run before anything appears. While a notice is on show curShowNotice is set, and it is null
 * in between, which is how Run tells one from the next. The helpers read Registry.Ticker, so a
 * session must exist before they are used.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class TickerTests
{
    /// <summary>A notice from the server itself, which runs at any time.</summary>
    private const string AnyTime = $"{SystemNotice.Always}|路灯底下不要过夜";

    /// <summary>
    /// Markup.Plain takes out working tags, so brackets that remain in the text are ones the player
    /// would really see.
    /// </summary>
    private static string Shown => Markup.Plain(Registry.Ticker!.lbl_notice_txt.Text);

    private static void Hear(params (int Type, string Message)[] notices)
    {
        var messages = notices.Select(notice => new { type = notice.Type, message = notice.Message });
        // A null entry is added after the notices, so each call also checks that the ticker bears
        // one.
        Registry.Ticker!.TakeNotices(
            JsonSerializer.SerializeToElement(new { messages = messages.Append(null) })
        );
    }

    /// <summary>
    /// Collects the texts of the next notices in the order shown, so count must not exceed the
    /// number that will appear.
    /// </summary>
    private static List<string> Run(Session session, int count)
    {
        var texts = new List<string>();
        for (int i = 0; i < count; i++)
        {
            session.RunUntil(() => Registry.Ticker!.curShowNotice != null, mostSeconds: 2);
            texts.Add(Shown);
            // Waits until the notice is gone; otherwise the next round would read the same one
            // again.
            session.RunUntil(() => Registry.Ticker!.curShowNotice == null, mostSeconds: 21);
        }
        return texts;
    }

    [Fact]
    public void Notices_take_turns_and_a_damaged_one_is_left_out()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        // Keeps the server's own notices out, so that only those given to Hear take turns.
        session.Server.Refuse("user.pullRollingNotification");
        // Times are in seconds. The Between notice ended 60 seconds ago, and Until lies 7530
        // seconds ahead, which reads as 2 hours 5 minutes. The spare 30 seconds keep the minute
        // from changing before that notice has its turn.
        long now = ClacUtil.timeToInt(Registry.ServerNow);
        // A notice about a player: kind | his id | his name | item | the item's record | words.
        // A notice from the server: Always, Until or Between | words | the times for Until and Between
        Hear(
            (NoticeKind.Feat, "4|5|[FF0000]红[-]|0|0|找到一罐[url=x]黄桃"),
            (NoticeKind.ItemGained, $"2|{Registry.UserId}|我|{ItemKey.Gold}||见过了"),
            (
                NoticeKind.ItemGained,
                $"2|5|末班乘客|{ItemKey.OrangeStoneBox}|{ItemKey.OrangeStoneBox}*1|合成了"
            ),
            (NoticeKind.ItemGained, "2|5|末班乘客|thing_of_tomorrow||合成了"),
            (NoticeKind.DifficultyCleared, $"3|5|末班乘客|0|0|{Difficulty.Ruin}"),
            (NoticeKind.Feat, "4|5"),
            (NoticeKind.System, $"{SystemNotice.Between}|过去{{0}}|{now - 90}|{now - 60}"),
            (NoticeKind.System, $"{SystemNotice.Until}|还有{{0}}开饭|{now + 125 * 60 + 30}"),
            (NoticeKind.System, AnyTime)
        );
        // Five of nine remain. Left out are the player's own gain, the unknown item, the feat with
        // too few fields and the span that is over. AnyTime was heard last but comes first, and
        // the server's notices precede those about players.
        Assert.Equal(
            [
                "路灯底下不要过夜",
                "还有2小时5分钟开饭",
                "恭喜玩家[FF0000]红[-]找到一罐[url=x]黄桃",
                "恭喜玩家末班乘客合成了【橙色配件箱】",
                "恭喜玩家末班乘客通关毁灭难度",
            ],
            Run(session, count: 5)
        );
    }

    [Fact]
    public void A_lone_player_reads_of_others_and_can_look_at_them()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        // Stops at the first notice about another player, or after 100 skips of ten minutes.
        for (int turn = 0; turn < 100 && Registry.Ticker!.vornNotices.Count == 0; turn++)
        {
            session.Skip(TimeSpan.FromMinutes(10));
            Registry.Ticker!.getNoticeTimeInterval = 0;
            session.Run(0.1f);
        }
        session.Talk(System_Name_All.rank);
        session.RunUntil(() => Registry.Ticker!.curShowNotice != null);
        session.Run(7);
        session.Tap("notice_txt_bg");
        session.RunUntil(() => Registry.ShelterWindows.ShelterCard.Active, mostSeconds: 3);
        // The card's title holds more than the bare name, so it is searched and not compared
        // whole.
        Assert.Contains(
            Registry.Ticker!.noticeGetItem!.player_name,
            Registry.ShelterWindows.ShelterCardName.Text
        );
    }

    [Theory]
    [InlineData("")]
    [InlineData("剩余时间: 3分56秒")]
    public void The_ticker_runs_below_a_modes_counters(string clock)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var hud = Registry.Hud;
        hud.MapClock.Text = clock;
        // With an empty clock the counter is hidden, and the status line stands alone.
        hud.MapClock.Object.Active = clock != "";
        hud.ShowStatusLine("已营救幸存者2/6");
        Hear((NoticeKind.System, AnyTime));
        session.Run(3);
        // Y grows upwards, so the ticker's top may at most touch the bottom of the status line.
        Assert.True(Top(Registry.Ticker!.notice_txt_bg) <= Bottom(hud.StatusLine));

        static float Top(Widget widget) => widget.Object.Position.Y + widget.Area.High.Y;
        static float Bottom(Widget widget) => widget.Object.Position.Y + widget.Area.Low.Y;
    }

    [Theory]
    [InlineData("letter.waiting")]
    [InlineData("pet_looks.empty")]
    [InlineData("rankings.hall")]
    public void The_ticker_covers_no_button(string name)
    {
        var way = Ways.Find(name)!;
        using var session = new Session(way.Setup);
        var window = way.Walk(session);
        Hear((NoticeKind.System, AnyTime));
        session.Run(3);
        // Without a visible ticker the next check would prove nothing.
        Assert.True(Registry.Ticker!.notice_txt_bg.Object.ActiveInHierarchy);
        Assert.DoesNotContain(Inspection.Of(session, window), flaw => flaw.Rule == "unreached");
    }
}
