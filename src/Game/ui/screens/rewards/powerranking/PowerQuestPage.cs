/*
 * Runs one quest tab for whichever board Open receives. Open resets the labels and asks the server
 * for a ranking; Show takes the reply, finds the player's place, marks the quests reached with it
 * and then builds the rows. The free gold has a path of its own, in which a click marks the gift
 * as taken, grants it and redraws the button and the window's dots. Both paths read _board, which
 * only Open sets.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The page with the quests of one ranking of power, and the day's free gold beside them.</summary>
public sealed class PowerQuestPage : Component
{
    private const float RowHeight = 92,
        ScrollDelay = 0.3f;

    public SceneObject questPb;
    public Grid questGrid;
    public ScrollView questScroll;
    public ServerListNote questNote;
    public Label openTxt,
        promiseTxt,
        placeTxt,
        estimateTxt,
        freeTxt;
    public AttachedTween openTween;
    public Button freeBtn;
    public SceneObject freeDot;

    private readonly List<UI_PowerQuestItem> _rows = [];

    private PowerQuestBoard _board = null!;

    private static V_GUA_JI_UI Window => Registry.Hud.IdleAndPowerWindows;

    private RowList<UI_PowerQuestItem> Rows => field ??= new(questPb, questGrid, _rows);

    public void Open(PowerQuestBoard board)
    {
        _board = board;
        Rows.Clear();
        promiseTxt.Text = board.Promise;
        openTxt.Text = placeTxt.Text = estimateTxt.Text = "";
        freeTxt.Text = $"每日免费金币 x{board.FreeGold}";
        freeBtn.OnClick(TakeFreeGold);
        ShowFreeGold();
        // One place is enough, since Show reads only the player's own place from the reply and
        // lists nobody.
        questNote.Ask((hear, fail) => MyHttpUtil.getRank(hear, board.Ranking, places: 1, fail), Show);
    }

    /// <summary>
    /// Opening again redraws the gift and the countdown for the new day. A hidden page is skipped:
    /// its _board may still be null, and choosing its tab calls Open anyway.
    /// </summary>
    public void BeginDay()
    {
        if (Object.ActiveInHierarchy)
            Open(_board);
    }

    private void Show(JsonElement reply)
    {
        // A reply without a place becomes 0, and the window then keeps the place it already
        // remembers.
        int place = RankRewards.PlaceIn(reply) ?? 0;
        if (place > 0)
            Window.RememberPlace(_board, place);
        placeTxt.Text = place == 0 ? "我的排名: 未上榜" : LangUtil.getStr(_board.PlaceText, $"{place}");
        ShowOpening(place);
        // Has to come before the rows are filled, because each row decides from these marks
        // whether its reward can be claimed.
        _board.Mark(place);
        Rows.Fill(_board.Quests.Index(), (row, quest) => row.init(quest.Item, _board.Kind, quest.Index + 1));
        if (_board.FirstOfInterest() is > 0 and var first)
            Timeline.Plan(ScrollDelay, () => ScrollTo(first), ignoreTimeScale: true);
    }

    private void ShowOpening(int place)
    {
        openTween.Rewind();
        openTxt.Text = _board.IsOpen ? _board.OpenedText : $"任务将于{_board.Wait}\n后开启";
        if (_board.IsOpen)
            return;
        openTween.PlayForward();
        // Without a place the estimate is 0, and the label stays empty as Open left it.
        if (_board.Estimate(place) is > 0 and var gold)
            estimateTxt.Text = $"保持排名预计可领取:\n[FCFF3C]金币 x{gold}[-]";
    }

    /// <summary>
    /// Runs after ScrollDelay, by which time the page may be gone or hidden, hence both checks.
    /// </summary>
    private void ScrollTo(int quest)
    {
        if (Exists && Object.ActiveInHierarchy)
            Util.scroll(questScroll, firstCell: quest, RowHeight);
    }

    private void TakeFreeGold(SceneObject? btn)
    {
        if (_board.IsFreeTaken)
        {
            Announce.Toast("今日已领取");
            return;
        }
        string source = $"战力任务{_board.Kind}每日奖";
        if (_board == PowerQuestBoard.OfAllZones)
            MyHttpUtil.updateGoldLog(_board.FreeGold, source);
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            MarkFreeGold,
            [new(ItemKey.Gold, _board.FreeGold)],
            source
        );
        // Reads IsFreeTaken, so it has to follow the claim that sets it.
        ShowFreeGold();
        Announce.Toast("领取成功");
        Window.ShowPowerDots();
    }

    private void MarkFreeGold()
    {
        _board.IsFreeTaken = true;
        SaveUtil.savePowerQuestFreeInfo();
    }

    private void ShowFreeGold()
    {
        freeBtn.Usable = freeDot.Active = !_board.IsFreeTaken;
        freeBtn.Text = _board.IsFreeTaken ? "已领取" : "领取";
    }
}
