namespace EmberWilds;

/// <summary>What was earned but not taken in time comes by mail.</summary>
public static class ForgottenRewards
{
    /// <summary>A letter shows no more.</summary>
    private const int ThingsOfLetter = 3;

    /// <summary>What finished quests would still have paid, each thing once. They count as claimed: a window may still show them.</summary>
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

    /// <summary>Sends the things in as many letters as it takes; none when there is nothing.</summary>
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
