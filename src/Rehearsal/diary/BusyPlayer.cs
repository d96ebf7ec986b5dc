using System.Diagnostics;

namespace EmberWilds.Rehearsal;

/// <summary>A test player who claims rewards, buys and fights in turn, until the game is killed.</summary>
public sealed class BusyPlayer : IDisposable
{
    private const int Chapter = 2,
        MostPurchases = 3;
    private const float FightSeconds = 4,
        AnswerSeconds = 0.5f,
        PaymentSeconds = 10;
    private const string DiaryKey = "diary",
        Trades = "trades",
        Fights = "fights";

    public const string ComesIn = "comes in";

    private readonly Session _session;
    private readonly TestPlayer _player;
    private readonly WayBack _back;
    private readonly Diary _diary;
    private readonly Random _random;
    private readonly TimeSpan _restsFor;
    private readonly Stopwatch _sinceArrival = new();
    private bool _writes;
    private string _deed = ComesIn;
    private (string Deed, Ledger Owned)? _before;

    /// <param name="diaryRests">
    /// How long the diary pauses at least after its first entry. The first claim, purchase or fight after that time
    /// continues the diary.
    /// </param>
    public BusyPlayer(World running, string diary, TimeSpan diaryRests, int seed)
    {
        (_restsFor, _random) = (diaryRests, new(seed));
        _diary = new(diary);
        _session = new(running, seed);
        _session.BeforeFrame += KeepDiary;
        _session.BeforeFrame += WatchTrades;
        _player = new(_session) { Dodges = true };
        _back = new(_session);
    }

    public void Play()
    {
        (string Name, Action Do)[] deeds =
        [
            ("claims", ClaimMail),
            ("claims", ClaimMail),
            (Trades, BuyCoins),
            (Trades, Shop),
            ("pays", Pay),
            ("pays", Pay),
            (Fights, Fight),
        ];
        _session.ComeIn();
        if (!MapId.IsHub(_session.Player.getCurMapId()))
            GoHome();
        while (true)
        {
            _random.Shuffle(deeds);
            foreach (var (name, deed) in deeds)
            {
                _back.CloseEverything();
                _deed = name;
                deed();
            }
        }
    }

    /// <summary>
    /// The entry is written at the very end of the frame, before the game is saved. So the save can be one entry behind,
    /// but never ahead.
    /// </summary>
    private void KeepDiary() =>
        Timeline.Plan(
            0, // outside of a frame the entry would be written at once
            () =>
                _session.World.Preferences.SetLater(
                    DiaryKey,
                    _ =>
                    {
                        Write();
                        return false;
                    }
                ),
            ignoreTimeScale: true
        );

    private void Write()
    {
        if (_deed == Fights)
            TakeUpDiary();
        if (!Entrance.HasArrived || (_sinceArrival.IsRunning && !_writes))
            return;
        _sinceArrival.Start();
        _diary.Write(_deed, Belongings.Of(_session.Player));
    }

    private void TakeUpDiary() => _writes |= _sinceArrival.Elapsed > _restsFor;

    /// <summary>Fails unless the price is paid and the goods come in the same frame.</summary>
    private void WatchTrades()
    {
        if (!Entrance.HasArrived)
            return;
        var owned = Ledger.Of(_session.Player);
        if (_deed == Trades && _before is (Trades, var before))
        {
            var change = owned.Since(before);
            if (change is { Paid: > 0, Gained: 0 })
                throw _session.Failure($"the goods come in another frame than the price: {change}");
        }
        _before = (_deed, owned);
    }

    /// <summary>Presses the button that pays or claims something.</summary>
    private void Decide(SceneObject key)
    {
        _session.Run(Session.GlanceSeconds);
        while (_session.IsShown("getRewardShowMain"))
        {
            _session.Back();
            _session.Run(Session.GlanceSeconds);
        }
        TakeUpDiary();
        _session.TapAtOnce(key);
    }

    private void ClaimMail()
    {
        _session.Talk(System_Name_All.mail);
        _session.Run(AnswerSeconds);
        _session.Tap("UI_MailItem[0]/getViewBtn");
        if (_session.IsShown("uiMailInfoGetBtn"))
            Decide(_session.Find("uiMailInfoGetBtn"));
        _session.Run(AnswerSeconds);
    }

    private void BuyCoins()
    {
        _session.Talk(System_Name_All.change_coin);
        SayYes();
    }

    private void Shop()
    {
        _session.Talk(System_Name_All.shop);
        _session.Run(AnswerSeconds);
        for (int i = 0; i < MostPurchases; i++)
        {
            if (Front.Keys(_session.World.Interface.Root).Find(key => key.Name == "buy_btn") is not { } key)
                return;
            Decide(key);
            SayYes();
        }
    }

    private void SayYes()
    {
        _session.Run(Session.GlanceSeconds);
        if (Registry.Hud.ConfirmKey is { IsSwitchedOn: true } yes)
            Decide(yes.Object);
        _session.Run(Session.GlanceSeconds);
    }

    private void Pay()
    {
        _session.Tap("btnCharge");
        AwaitEarlierGoods();
        int open = OpenOrders;
        Decide(_session.Find("UI_ChargeItem[0]/charge_btn"));
        SayYes();
        _session.RunUntil(() => OpenOrders <= open, PaymentSeconds, "what he has paid for comes");
    }

    private void AwaitEarlierGoods()
    {
        const float twoQuestionsSeconds = 2; // while this window is open, the game asks the server about open orders every second
        if (OpenOrders > 0)
            _session.Run(twoQuestionsSeconds);
    }

    /// <summary>When the game is killed before the server knows of an order, that order stays open for a day.</summary>
    private static int OpenOrders =>
        SaveUtil.getAllChargeOrderId().Split('|', StringSplitOptions.RemoveEmptyEntries).Length;

    private void Fight()
    {
        if (Registry.Stamina < Stamina.ChapterCost)
            return;
        _player.SetOutFor(Chapter);
        _player.PlayFor(FightSeconds);
        GoHome();
    }

    private void GoHome()
    {
        _player.PlayUntil(() => !Registry.IsPlayerDead && Entrance.HasArrived);
        _back.LeaveMap();
        _session.RunUntil(() => Entrance.HasArrived && MapId.IsHub(_session.Player.getCurMapId()));
    }

    public void Dispose()
    {
        _session.Dispose();
        _diary.Dispose();
    }
}
