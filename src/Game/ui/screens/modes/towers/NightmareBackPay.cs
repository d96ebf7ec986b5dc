namespace EmberWilds;

/// <summary>
/// A later version of the game made the gifts for nightmare floors larger. Players who had already taken gifts get the
/// difference by mail, once for the mine and once for the abyss.
/// </summary>
public readonly record struct NightmareBackPay(string Mark, string Tower)
{
    private const int LastFloorMadeUpFor = 125,
        FloorsToGift = 5,
        GoldEach = 20;

    /// <param name="claimed">The floor of the last gift that was taken.</param>
    public void Send(int claimed)
    {
        if (SaveUtil.ReadRecord(Mark) != "")
            return;
        int gifts = Math.Min(claimed, LastFloorMadeUpFor) / FloorsToGift;
        var (mark, letter) = (Mark, gifts > 0 ? Letter(gifts) : null);
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.WriteRecord(mark, $"{Registry.LastServerTime:yyyy-MM-dd}");
            if (letter != null)
                SaveUtil.saveOneMail(letter);
        });
        if (letter != null)
            Announce.Toast("更新奖励差额已通过邮件发放！", seconds: 5);
    }

    private MailInfoData Letter(int gifts)
    {
        var letter = new MailInfoData(
            Util.genMailLocalKey(),
            $"{Tower}噩梦-奖励差额补足",
            $"亲爱的玩家:\n版本更新后，{Tower}噩梦难度层级奖励提升，现将提升后的差额补发给您！请您查收！"
        );
        letter.rewardList.Add(new CollectObj(ItemKey.Gold, gifts * GoldEach));
        letter.rewardList.Add(new CollectObj(ItemKey.FollowerBreak, gifts));
        return letter;
    }
}
