namespace EmberWilds;

// One slip, or ten. What they bring is in the bag and saved before the first one leaves the fire
public partial class V_Activity_Blessing_UI
{
    private const int ScoreOfDraw = 100;
    private const float FlightSeconds = 0.3f,
        BetweenSeconds = 0.1f,
        OneSeconds = 0.5f,
        TenSeconds = 1.5f,
        OneSize = 0.9f,
        TenSize = 0.7f,
        UpsideDown = 180;

    /// <summary>Of one draw, and of ten.</summary>
    private static readonly Price OnePrice = new(50, Currency.Gold),
        TenPrice = new(480, Currency.Gold);

    /// <summary>A ring round the fire, and two in its middle.</summary>
    private static readonly Vector2[] PlacesOfTen =
    [
        new(-88, 96),
        new(0, 128),
        new(85, 96),
        new(125, 0),
        new(85, -98),
        new(0, -118),
        new(-88, -98),
        new(-126, 0),
        new(-43, 0),
        new(40, 0),
    ];

    public Button blessing_one_btn,
        blessing_ten_btn;
    public Label free_draw_txt,
        one_draw_price_txt,
        ten_draw_price_txt;
    public SceneObject one_draw_price_obj;
    public UI_BlessingCoreItem oneGachaItem;

    /// <summary>The slips that ten draws send out of the fire.</summary>
    [Count(BlessingDraws.Ten)]
    public UI_BlessingCoreItem[] tenGachaItem;

    /// <summary>Slips are flying, and no other draw begins.</summary>
    public bool isGachaIng;

    /// <summary>Counts the draws: slips of one that was put away don't come any more.</summary>
    private int _draw;

    public void onBlessingOneBtnClick()
    {
        if (!MayDraw())
            return;
        CollectObj? result = null;
        SaveUtil.AllOrNothing(() =>
        {
            if (!TakeFreeDraw() && !PayForOne())
                return;
            Registry.BlessingEvent!.curDrawScore += ScoreOfDraw;
            result = new BlessingDraws(Registry.BlessingEvent!).One();
            Registry.Player.Bag.Gain(result, sourceInServerLog: "祈福单次");
            SaveDraws();
        });
        if (result == null)
            return;
        Begin(OneSeconds);
        Fly(oneGachaItem, result, Vector2.Zero, OneSize);
        TellScore();
        updateMainBlessingUI();
        MyHttpUtil.ReportStep("prayer_1_" + SaveUtil.loadBlessingIdInfo());
    }

    public void onBlessingTenBtnClick()
    {
        if (!MayDraw())
            return;
        List<CollectObj> results = [];
        SaveUtil.AllOrNothing(() =>
        {
            if (!Pay(TenPrice, "祈福-十次"))
                return;
            Registry.BlessingEvent!.tenDrawCount += BlessingDraws.Ten;
            Registry.BlessingEvent!.curDrawScore += BlessingDraws.Ten * ScoreOfDraw;
            results = new BlessingDraws(Registry.BlessingEvent!).TenAtOnce();
            foreach (var item in results)
                Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog);
            SaveDraws();
        });
        if (results.Count == 0)
            return;
        MyHttpUtil.updateItemListLog(results, sourceInServerLog: "祈福十次");
        Begin(TenSeconds);
        int draw = _draw;
        foreach (var (index, item) in results.Take(BlessingDraws.Ten).Index())
            After(
                index * BetweenSeconds,
                () =>
                {
                    if (draw == _draw && blessing_main.Active)
                        FlyWithSound(tenGachaItem[index], item, PlacesOfTen[index]);
                },
                realTime: true
            );
        TellScore();
        updateMainBlessingUI();
        MyHttpUtil.ReportStep("prayer_10_" + SaveUtil.loadBlessingIdInfo());
    }

    /// <summary>The ranking beside the fire shows the new place as soon as the server knows it.</summary>
    private void TellScore() =>
        MyHttpUtil.updateBlessingScoreForRank(
            Registry.BlessingEvent!.curDrawScore,
            reply =>
            {
                if (reply.Text("ok").Equals("true", StringComparison.OrdinalIgnoreCase))
                    getBlessingScoreLogData();
            }
        );

    /// <summary>Back into the fire.</summary>
    public void hideGachaCoreItem()
    {
        _draw++;
        foreach (var slip in tenGachaItem.Prepend(oneGachaItem))
        {
            World.Tweens.Kill(slip.Object);
            (slip.Object.LocalPosition, slip.Object.LocalScale) = (default, default);
            slip.Object.LocalAngle = UpsideDown;
            slip.Object.Active = false;
        }
    }

    private bool MayDraw()
    {
        if (isGachaIng)
            return false;
        // The ordinary things come with the event, and no draw uses them up
        bool isOpen =
            Registry.BlessingEvent!.IsRunning && Registry.BlessingEvent!.listBlessingNormalItem.Count > 0;
        if (!isOpen)
            Announce.Toast("活动已结束");
        return isOpen;
    }

    private static bool TakeFreeDraw()
    {
        if (Registry.BlessingEvent!.freeDrawCount < 1)
            return false;
        Registry.BlessingEvent!.freeDrawCount--;
        return true;
    }

    private static bool PayForOne()
    {
        if (!Pay(OnePrice, "祈福-单次"))
            return false;
        Registry.BlessingEvent!.oneDrawCount++;
        return true;
    }

    private static bool Pay(Price price, string purpose)
    {
        bool isPaid = price.Pay(purpose);
        if (!isPaid)
            Announce.Toast("金币不足");
        return isPaid;
    }

    private static void SaveDraws()
    {
        SaveUtil.saveBlessingDrawData();
        SaveUtil.saveBlessingPoolRewardData();
    }

    private void Begin(float seconds)
    {
        hideGachaCoreItem();
        isGachaIng = true;
        int draw = _draw;
        After(
            seconds,
            () =>
            {
                if (draw == _draw)
                    isGachaIng = false;
            },
            realTime: true
        );
    }

    private void FlyWithSound(UI_BlessingCoreItem slip, CollectObj item, Vector2 to)
    {
        Audio_Util.Play("player_pickUp_item");
        Fly(slip, item, to, TenSize);
    }

    private void Fly(UI_BlessingCoreItem slip, CollectObj item, Vector2 to, float size)
    {
        slip.Object.Active = true;
        slip.init(item);
        slip.Object.Get<Widget>().SetRestingPlace(to);
        slip.Object.LocalPosition = default;
        World.Tweens.MoveLocal(slip.Object, to, FlightSeconds).Ease(Ease.Linear).InRealTime();
        World.Tweens.Scale(slip.Object, new(size), FlightSeconds).Ease(Ease.Linear).InRealTime();
        World.Tweens.Turn(slip.Object, toDegrees: 0, FlightSeconds).Ease(Ease.Linear).InRealTime();
    }
}
