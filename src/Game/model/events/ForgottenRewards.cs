namespace EmberWilds;

/// <summary>Collects rewards that were earned but not claimed in time, and sends them by mail.</summary>
public static class ForgottenRewards
{
    private const int ThingsOfLetter = 3;

    /// <summary>
    /// Returns the unclaimed rewards of these quests. It marks them as claimed, since a window may still show the
    /// quests.
    /// </summary>
    public static List<CollectObj> TakeFrom(IEnumerable<TrackedQuest<GDEQuestRootData>> quests)
    {
        var unclaimed = quests.Where(quest => quest.canGetReward()).ToList();
        unclaimed.ForEach(quest => quest.RewardTaken = 1);
        return
        [
            .. unclaimed
                .Select(quest => quest.Record)
                .SelectMany(row => new[] { row.reward_1_str, row.reward_2_str, row.reward_3_str })
                .Select(EventRewards.Read)
                .OfType<CollectObj>()
                .GroupBy(thing => thing.Key)
                .Select(same => new CollectObj(same.Key, same.Sum(thing => thing.count))),
        ];
    }

    public static void Mail(string title, string text, IEnumerable<CollectObj> things)
    {
        foreach (var some in things.Chunk(ThingsOfLetter))
        {
            var mail = new MailInfoData(Util.genMailLocalKey(), LangUtil.getStr(title), LangUtil.getStr(text));
            mail.rewardList.AddRange(some);
            SaveUtil.saveOneMail(mail);
        }
    }
}
