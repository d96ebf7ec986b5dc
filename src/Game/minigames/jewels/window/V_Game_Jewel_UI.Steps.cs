/*
 * Counts the day's moves and sells more of them, or a paid finish. Both sales run alike: the click
 * handler works out a price, stores it and asks; the answer's callback takes the money and only
 * then changes the account. UseStep locks the board and the window until SaveAllJewelData finds
 * the board full again. ShowSteps and ShowDayOver derive what they show from the account.
 */
namespace EmberWilds;

// The player's moves: fifty a day
public partial class V_Game_Jewel_UI
{
    private const int StepsOfAPack = 50,
        PacksADay = 2,
        FirstPackCoins = 2100,
        SecondPackCoins = 3100,
        FinishGold = 100,
        JewelsForAGold = 3;

    public Button add_step_btn;

    public Button auto_complete_btn;

    public SceneObject day_over;
    public Label day_over_txt;

    /// <summary>
    /// Prices are fixed when the question is asked, so the callback charges the sum that the player
    /// saw.
    /// </summary>
    private int _coinsForMoves,
        _goldToFinish;

    public void add_step_btn_click(SceneObject? btn)
    {
        if (Registry.Account.JewelGame.curBuyCount >= PacksADay)
        {
            Announce.Toast("次数不足，请等待明日恢复");
            return;
        }
        _coinsForMoves = Registry.Account.JewelGame.curBuyCount == 0 ? FirstPackCoins : SecondPackCoins;
        Ask(
            LangUtil.getStr("是否花费{0}硬币，购买{1}游戏步数", $"{_coinsForMoves}", $"{StepsOfAPack}"),
            buyStepSuccess,
            new CollectObj(ItemKey.Coins, _coinsForMoves)
        );
    }

    private void buyStepSuccess()
    {
        // When the payment fails, moves and pack count stay as they were.
        if (
            !Registry.Player.Bag.useMoney(
                _coinsForMoves,
                Currency.Coins,
                purpose: "购买次数",
                offersCharge: true
            )
        )
            return;
        Registry.Account.JewelGame.MovesLeft += StepsOfAPack;
        Registry.Account.JewelGame.curBuyCount++;
        SaveUtil.saveGameJewelData();
        // A full update rather than ShowSteps, because new moves must also take away the day-over
        // sign.
        updateScore();
    }

    public void auto_complete_btn_click(SceneObject? btn)
    {
        if (Registry.Account.JewelGame.MovesLeft < 1)
        {
            Announce.Toast("步数不足", seconds: 1);
            return;
        }
        // One gold for each move left, less the bought moves, plus 100: 30 moves left after one
        // pack cost 30 - 50 + 100 = 80. With both packs bought and one move left, the price is 1,
        // so it stays positive as long as PacksADay is 2.
        _goldToFinish =
            Registry.Account.JewelGame.MovesLeft
            - StepsOfAPack * Registry.Account.JewelGame.curBuyCount
            + FinishGold;
        Ask(
            LangUtil.getStr("是否花费{0}金币一键完成", $"{_goldToFinish}"),
            buyCompleteSuccess,
            new CollectObj(ItemKey.Gold, _goldToFinish)
        );
    }

    /// <summary>
    /// Ends the day at once: the score rises to the last reward, and moves and packs are both used
    /// up, so that neither button can be used again.
    /// </summary>
    private void buyCompleteSuccess()
    {
        if (
            !Registry.Player.Bag.useMoney(
                _goldToFinish,
                Currency.Gold,
                purpose: "一键完成三消",
                offersCharge: true
            )
        )
            return;
        // Settles the jewels really broken first, so that their remainders don't add up with the
        // random ones below.
        JewelEliminateReward();
        // A score already beyond the last reward is kept.
        Registry.Account.JewelGame.curScore = Math.Max(
            Registry.Account.JewelGame.curScore,
            PointsOfLastReward
        );
        if (Registry.Account.JewelGame.ReportedScore < Registry.Account.JewelGame.curScore)
            ReportBest();
        // Counts three random jewels for each gold paid, without touching the board: 80 gold give
        // 240. They are paid by threes of a kind, so remainders are lost here too.
        for (int i = 0; i < _goldToFinish * JewelsForAGold; i++)
            JewelEliminate(World.Chance.Range(0, JewelDataObj.KindsThatMakeLines));
        JewelEliminateReward();
        (Registry.Account.JewelGame.MovesLeft, Registry.Account.JewelGame.curBuyCount) = (0, PacksADay);
        SaveUtil.saveGameJewelData();
        updateScore();
    }

    /// <summary>Takes one of the day's moves.</summary>
    public void UseStep()
    {
        Registry.Account.JewelGame.MovesLeft--;
        // Both stay false while jewels break and fall; SaveAllJewelData sets them again.
        canMove = canClose = false;
        ShowSteps();
    }

    private void ShowDayOver()
    {
        const float Small = 0.8f,
            PopSeconds = 0.3f;
        // The last move brings the count to 0 before its jewels have settled; canClose holds the
        // sign back until they have.
        bool isOver = Registry.Account.JewelGame.MovesLeft < 1 && canClose;
        // Only a change goes on, since updateScore calls this often and would otherwise replay the
        // sound and the pop.
        if (isOver == day_over.Active)
            return;
        day_over.Active = isOver;
        if (!isOver)
            return;
        day_over_txt.Text = LangUtil.getStr("今日得分:{0}", $"{Registry.Account.JewelGame.curScore}");
        Audio_Util.Play("mini_game_clear_all");
        day_over.LocalScale = new(Small);
        World.Tweens.Scale(day_over, Vector2.One, PopSeconds).Ease(Ease.OutBack);
    }

    private void ShowSteps()
    {
        step_txt.Text = LangUtil.getStr("今日剩余步数:{0}", $"{Registry.Account.JewelGame.MovesLeft}");
        // The click handlers test the same two conditions themselves and answer with a message.
        auto_complete_btn.Refuses = Registry.Account.JewelGame.MovesLeft < 1;
        add_step_btn.Refuses = Registry.Account.JewelGame.curBuyCount >= PacksADay;
        add_step_btn.Text = LangUtil.getStr(add_step_btn.Refuses ? "今日步数已买完" : "购买步数");
    }
}
