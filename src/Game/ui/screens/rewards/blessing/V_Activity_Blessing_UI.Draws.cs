namespace EmberWilds;

// The items of a draw are in the bag and saved before the window shows them
public partial class V_Activity_Blessing_UI
{
    private const int ScoreOfDraw = 100;

    public Button blessing_one_btn,
        blessing_ten_btn;

    /// <summary>While a draw is free, its button is the orange one.</summary>
    private AnswerKeys DrawKeys => field ??= new(blessing_ten_btn, blessing_one_btn);

    /// <summary>Whether a draw is still being shown, so that no other can begin.</summary>
    public bool isGachaIng;

    /// <summary>
    /// A number that changes with each draw, and when the window opens. A slip flies only if the number is still that
    /// of its own draw.
    /// </summary>
    private int _draw;

    public void onBlessingOneBtnClick()
    {
        if (!DemandDraw())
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
        if (!DemandDraw())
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

    private void TellScore() =>
        MyHttpUtil.updateBlessingScoreForRank(
            Registry.BlessingEvent!.curDrawScore,
            reply =>
            {
                if (reply.Text("ok").Equals("true", StringComparison.OrdinalIgnoreCase))
                    getBlessingScoreLogData();
            }
        );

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
}
