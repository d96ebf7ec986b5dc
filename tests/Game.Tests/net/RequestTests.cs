/*
 * Follows a request through ServerService: fields and token on the way out, then the reply as
 * data, as an error, as a refusal shown on the title, or as no answer at all. Ask sends one
 * request and writes its outcome into _heard, so a test can tell which callback ran and how often.
 * Frames run by Answer move the requests along. Registry and Request hold static state, such as
 * the server's time and the counter of unanswered requests, which the tests set and check.
 */
using EmberWilds.Wire;
using Engine;

namespace EmberWilds.Tests;

public sealed class RequestTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly FakeServer _server;
    private readonly List<string> _heard = [];

    public RequestTests() => _server = new FakeServer(_game);

    public void Dispose()
    {
        _server.Dispose();
        _game.Dispose();
    }

    /// <summary>
    /// Leaves one entry per outcome: "data " plus the member ok, which stays empty if the reply has
    /// none, the error's message with its inner one, or "nobody" if no server was reached.
    /// </summary>
    private void Ask(string name = "game.getServerTime", Dictionary<string, string>? fields = null) =>
        ServerService
            .request(name, fields)
            .Then(
                data => _heard.Add("data " + data.Text("ok")),
                error => _heard.Add($"{error.Message} {error.InnerException?.Message}")
            )
            .Unreached(() => _heard.Add("nobody"));

    [Fact]
    public void Fields_of_a_request_arrive_unchanged_and_the_login_is_added()
    {
        Request.AccessToken = "t&1";
        _server.Reply = _ => FakeServer.Ok("\"ok\":true");
        // The values hold characters with a meaning in forms, in escaping or in JSON. Had one
        // split a field, Sent would show other fields here; the token is added last.
        Ask("user.test", new() { ["a"] = "x y+%", ["b"] = "1&2=中文\"|#@\n~" });
        _server.Answer();
        Assert.Equal("a=x y+%&b=1&2=中文\"|#@\n~&token=t&1", _server.Sent("user.test"));
        Assert.Equal(["data True"], _heard);
    }

    [Fact]
    public void Every_answer_sets_the_servers_time_and_the_count_of_days()
    {
        // The days count from one and are worked out when the answer comes, so the dates are set
        // first. On 2 March a start on 1 March gives day 2, on 28 February day 3, and on the same
        // day 1.
        Registry.ServerFirstDay = new DateTime(2026, 3, 1);
        Registry.RegionOpenedAt = new DateTime(2026, 2, 28);
        Registry.PlayerFirstDay = new DateTime(2026, 3, 2);
        Ask();
        _server.Answer();
        // The time in the reply is 04:00 UTC, so the server's clock runs eight hours ahead of UTC.
        Assert.Equal(new DateTime(2026, 3, 2, 12, 0, 0), Registry.ServerNow);
        Assert.Equal((2, 3, 1), (Registry.ServerDay, Registry.RegionDay, Registry.PlayerDay));
    }

    /// <summary>
    /// A code of 0 is accepted as a number or as text, and so is a time written as digits. Any
    /// other code reaches the sender as "serverCode" and the code.
    /// </summary>
    [Theory]
    // Error 1: the data make no sense; error 2: there is no proper reply
    [InlineData("""{"code":0,"data":{"time":"1772424000"}}""", "data ")]
    [InlineData("""{"code":"-10002","data":{}}""", "serverCode -10002")]
    [InlineData("""{"code":"0","data":[]}""", "[vorn]Request callback error 1")]
    [InlineData("""{"code":"0","data":{"time":"soon"}}""", "[vorn]Request callback error 1")]
    [InlineData("""{"data":{}}""", "[vorn]Request callback error 2")]
    [InlineData("no json", "[vorn]Request callback error 2")]
    [InlineData("""{"code":"-996","data":{}}""", "serverCode -996")] // there is neither a title nor a head-up display to show this refusal, so the sender of the request hears of it
    public void Each_reply_reaches_its_callback_as_data_or_as_an_error(string reply, string heard)
    {
        _server.Reply = _ => reply;
        Ask();
        _server.Answer();
        Assert.StartsWith(heard, Assert.Single(_heard));
    }

    [Fact]
    public void A_request_that_a_server_in_trouble_refuses_is_sent_up_to_twelve_times()
    {
        _server.Status = 500;
        Ask();
        // Two tries fail while the status is 500 and the third succeeds, so the server has three
        // calls but the sender hears a single answer.
        _server.Answer(frames: 2);
        _server.Status = 200;
        _server.Answer(frames: 2);
        Assert.Equal("data ", Assert.Single(_heard));
        Assert.Equal(3, _server.Calls.Count);

        const int mostTries = 12;
        _server.Status = 500;
        Ask();
        // Twenty frames leave room for more than twelve tries, so the count proves that the game
        // gave up by itself.
        _server.Answer(frames: 20);
        Assert.Equal(3 + mostTries, _server.Calls.Count);
        Assert.StartsWith("[vorn]Request max retry end", _heard[1]);
    }

    [Fact]
    public void After_four_unanswered_requests_in_a_minute_the_server_counts_as_unreachable()
    {
        string address = Build_Set.ServerInPlay;
        // Nothing answers at this address, so the requests fail without a reply and are not
        // refused by a server.
        Build_Set.ServerInPlay = TestGame.NobodyListens;
        void Miss(int minutesLater)
        {
            // Moves the server's clock forward by hand, since no answer comes to set it.
            Registry.ServerNow = Registry.ServerNow.AddMinutes(minutesLater);
            Ask();
            _server.Answer();
        }
        // Six misses, two minutes apart, never add up: each one starts a new minute and the
        // counter ends at 2.
        for (int i = 0; i < 6; i++)
            Miss(minutesLater: 2);
        Assert.Equal(2, Request.cur_time_out_count); // the counter stands one above the number of unanswered requests in this minute
        // These are the second and third misses within the same minute, which isn't enough; the
        // fourth one sets the flag.
        Miss(minutesLater: 0);
        Miss(minutesLater: 0);
        Assert.False(Registry.IsServerUnreachable);
        Assert.All(_heard, heard => Assert.Equal("nobody", heard));
        Miss(minutesLater: 0);
        Assert.True(Registry.IsServerUnreachable);

        Build_Set.ServerInPlay = address;
        // One proper answer clears both the flag and the counter.
        Ask();
        _server.Answer();
        Assert.Equal((false, 0), (Registry.IsServerUnreachable, Request.cur_time_out_count));
    }

    /// <summary>
    /// Each case gives the code, the server's message, the line that the title shows and the
    /// buttons that vanish. A message from the server takes the place of the game's own text where
    /// it isn't empty.
    /// </summary>
    [Theory]
    // Codes that RefusalCode doesn't list come from other servers, and the game still understands them
    [InlineData("-993", "", "登录已过期，请您重新进入游戏登录。", "enter")]
    [InlineData(RefusalCode.LoginExpired, "", "登录已过期，请您重新进入游戏登录。", "enter server")]
    [InlineData(
        RefusalCode.LoginExpired,
        "您的账号已在其它设备上登录",
        "您的账号已在其它设备上登录",
        "enter server"
    )]
    [InlineData(RefusalCode.LoginBarred, "", "您的账号已被限制登录", "enter server")]
    [InlineData(RefusalCode.Closed, "back at ten", "back at ten", "enter server")]
    [InlineData(RefusalCode.NotOpenYet, "", "1月21日10:00开放，敬请期待！", "enter server")]
    [InlineData(RefusalCode.ZoneFull, "", "登录已过期，请您重新进入游戏登录。", "enter pause server")]
    [InlineData("-994", "", "waiting", "")] // the game passes over this code in silence
    public void The_title_says_why_the_player_cannot_log_in(
        string code,
        string message,
        string line,
        string gone
    )
    {
        T Widget<T>(string name)
            where T : Component, new() => _game.World.Scenes.Make(name).Add(new T());
        var buttons = new[] { "enter", "pause", "server" }.ToDictionary(name => name, Widget<Button>);
        // With a title scene in place the refusal is shown there, and the sender hears nothing.
        Registry.TitleScene = new MainGame_1
        {
            loadingTxt = Widget<Label>("line"),
            idTxt = Widget<Label>("id"),
            EnterKey = buttons["enter"],
            AccountMenuKey = buttons["pause"],
            mainServerBtn = buttons["server"],
        };
        Registry.TitleScene.loadingTxt.Text = "waiting";
        _server.Reply = _ => FakeServer.Refuse(code, message);
        Ask();
        _server.Answer();
        Assert.Empty(_heard);
        Assert.Equal(line, Registry.TitleScene.loadingTxt.Text);
        // Lists the hidden buttons in the order enter, pause, server, as the cases write them.
        Assert.Equal(gone, string.Join(' ', buttons.Where(b => !b.Value.Object.Active).Select(b => b.Key)));
    }

    /// <summary>
    /// The value is replaced and the name stays, in forms and in JSON. The third case has an
    /// escaped quote inside the value, which must not end it early; the fourth loses the spaces
    /// around its colon.
    /// </summary>
    [Theory]
    [InlineData("a=1&sdkToken=abc&token=def", "a=1&sdkToken=…&token=…")]
    [InlineData("mac=00:11&adult=1", "mac=…&adult=1")]
    [InlineData("""{"data":{"access_token":"a\"b","time":5}}""", """{"data":{"access_token":"…","time":5}}""")]
    [InlineData("""{"u8uid":"7","token" : "x"}""", """{"u8uid":"7","token":"…"}""")]
    public void Secrets_of_login_and_device_stay_out_of_the_log(string text, string logged) =>
        Assert.Equal(logged, Secrets.Hide(text));

    [Fact]
    public void The_log_of_a_login_holds_no_secret()
    {
        var lines = new List<string>();
        void Hear(Log.Level level, string line) => lines.Add(line);
        Log.Written += Hear;
        Build_Set.is_open_log = true;
        Registry.PlatformToken = Registry.imei = "hush-1";
        _server.Reply = _ => FakeServer.Ok("\"access_token\":\"hush-2\"");
        // The report is sent from the login's callback, so it already carries the new token; the
        // second frame is for this request.
        MyHttpUtil.LogInToAccount(
            _ => MyHttpUtil.ReportStep("map"),
            errorCallBack: () => _heard.Add("failed")
        );
        _server.Answer(frames: 2);
        Build_Set.is_open_log = false;
        Log.Written -= Hear;
        // Shows that the secret really was sent, and the next check that something was logged;
        // without them, a log free of secrets would prove nothing.
        Assert.Contains("token=hush-2", _server.Sent("user.mark"));
        Assert.NotEmpty(lines);
        Assert.DoesNotContain(lines, line => line.Contains("hush"));
    }
}
