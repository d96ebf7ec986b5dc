namespace EmberWilds;

/// <summary>What was earned and not taken while there was time comes by mail.</summary>
public static class ForgottenRewards
{
    /// <summary>A letter shows no more.</summary>
    private const int ThingsOfLetter = 3;

    public static void Mail(string title, string text, IEnumerable<CollectObj> things)
    {
        foreach (var some in things.Chunk(ThingsOfLetter))
        {
            var mail = new MailInfoData(Util.genMailLocalKey(), LangUtil.getStr(title), LangUtil.getStr(text), "");
            mail.rewardList.AddRange(some);
            SaveUtil.saveOneMail(mail);
        }
    }
}
