/*
 * Serves as the base for tests that follow one player over several days. The constructor logs in
 * by feeding server replies for the account and the zone to the game, building the player from the
 * save and giving the clock its time. Restart repeats that login at a later moment, while
 * StayOverNight lets a day pass without leaving the game. Both move Now first, because the replies
 * are made from it.
 */
using System.Text.Json;
using Engine;

namespace EmberWilds.Tests;

/// <summary>A player who has joined a server on its first day, Sunday 1 March 2026.</summary>
public abstract class PlayerLife : IDisposable
{
    private static readonly DateTime Opening = new(2026, 3, 1, 9, 0, 0);

    /// <summary>The game saves the gifts for purchases five seconds after the login.</summary>
    private const float SecondsToSettle = 6;
    /// <summary>
    /// Set by Login, which the constructor calls, so it is filled before a derived test can use it.
    /// Each login adds a new clock to the world.
    /// </summary>
    private Front_Time _clock = null!;

    /// <summary>
    /// The save has to outlive Game.Restart, or the next login would find no progress to build the
    /// player from.
    /// </summary>
    protected TestGame Game { get; } = new(keepsSave: true);
    protected DateTime Now { get; private set; } = Opening;
    protected static PlayerItemListObj Bag => Registry.Player.Bag;

    protected PlayerLife() => Login();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    private void Login()
    {
        // Whole-number division makes days 0 to 6 week 1 and day 7 week 2.
        int week = (Now.Date - Opening.Date).Days / 7 + 1;
        AccountReply.Apply(
            Json(
                $$"""
                {"accountid":5, "dlc_05":"True", "dlc_1":"True", "dlc_2":"True", "dlc_3":"True", "live_start_time":"2026-03-01",
                 "material_warehouse_id":"4", "material_warehouse_start_time":"{{ClacUtil.timeToInt(
                    Opening
                )}}", "material_warehouse_end_time":"{{ClacUtil.timeToInt(Opening.AddDays(40))}}",
                 "event":{"seasonNo":"1", "curWeek":{{week}} } }
                """
            )
        );
        long opening = ClacUtil.timeToInt(Opening);
        ZoneReply.Apply(
            Json(
                $$"""
                {"userid":"7", "zone":"1", "download_last_count":1, "time":{{ClacUtil.timeToInt(
                    Now
                )}}, "register_time":{{opening}}, "serverStartat":{{opening}} }
                """
            )
        );
        new MainGame_1().BuildPlayerFromSave();
        _clock = new SceneObject(Game.World, "clock").Add<Front_Time>();
        Game.Run(Clock.StepSeconds);
        _clock.getTimeSucc(new GetTimeResultData(Now));
        Game.Run(SecondsToSettle);
    }

    private static JsonElement Json(string text) => JsonDocument.Parse(text).RootElement;

    protected void Restart(TimeSpan away = default)
    {
        Now += away;
        Game.Restart();
        Login();
    }

    /// <summary>
    /// Goes through the request for the server's time, so the running clock learns of the new day
    /// by its usual callback. The reply reaches it when Answer is called.
    /// </summary>
    protected void StayOverNight()
    {
        Now = Now.AddDays(1);
        using var server = new FakeServer(Game) { Reply = _ => FakeServer.Ok(time: ClacUtil.timeToInt(Now)) };
        MyHttpUtil.getServerTime(_clock.getTimeSucc, _clock.getTimeError);
        server.Answer();
    }

    protected static CollectObj Pick(string key, int count = 1)
    {
        var item = new CollectObj(key, count);
        Bag.Gain(item, sourceInServerLog: "箱子", goesToFrontOfBag: true);
        return item;
    }

    /// <summary>
    /// Adds up all stacks of the key and gives 0 if there is none.
    /// </summary>
    protected static int Held(string key) => Bag.getItemsByOneKey(key).Sum(i => i.count);
}
