namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    private const string Source = "挂机奖励";

    /// <summary>The piece of gear among the items brought home; null when there is none.</summary>
    private CollectObj? Piece =>
        rewardList.Find(reward => reward.Key is not (ItemKey.Coins or ItemKey.Experience));

    public void uiRewardBgGetBtnClick(SceneObject? btn = null)
    {
        if (!uiRewardBgMain.Active)
            return;
        uiRewardBgCloseBtnClick();
        getRewardAnim();
        var now = Registry.LastServerTime;
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.IdleSince = _paidUntil;
            var piece = Piece;
            foreach (var reward in rewardList.Where(reward => reward != piece))
                Pay(reward);
            if (piece != null)
                PayPiece(piece, now);
            SaveUtil.SaveIdleRewardAndLikes();
        });
        updateGrow();
        updateTitle();
    }

    /// <summary>
    /// Gives the player one of the rewards. Experience is paid in parts: a great sum may bring several levels, but each
    /// payment raises the level only once.
    /// </summary>
    private static void Pay(CollectObj reward)
    {
        if (reward.Key != ItemKey.Experience)
            Registry.Player.Bag.Gain(reward, Source);
        else
            for (int i = 0; i < ExperienceParts; i++)
                Registry.Player.GainExp(reward.count / ExperienceParts, ExperienceFrom.IdleReward);
    }

    private void PayPiece(CollectObj promised, DateTime now)
    {
        var piece = new CollectObj(promised.Key, promised.count);
        Registry.Player.Bag.Gain(piece, Source);
        if (piece.Record.rarity >= Rarity.Red)
            MyHttpUtil.TellEveryone(piece, NoticeKind.ItemGained, whatHappened: "在挂机中获得了");
        Registry.Account.NextIdleGear = now.AddDays(IdlePay.DaysAfter(Registry.Account.IdleGearTaken));
        Registry.Account.IdleGearTaken++;
        updateEqReward();
    }
}
