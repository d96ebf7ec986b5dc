namespace EmberWilds.SpaceShooter;

/// <summary>The reward of a run, by the number of bosses that were beaten in it.</summary>
public static class SpaceReward
{
    private const int MostWingMaterial = 3,
        Bosses = 5;

    /// <summary>Makes the mail with the reward of a run; null for a run without a beaten boss.</summary>
    public static MailInfoData? Letter(int bosses, int score)
    {
        if (bosses <= 0)
            return null;
        const string text = "[4D7AFF]恭喜你在飞机大战中通过第{0}关，得到{1}分，请查收奖励！[-]";
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            LangUtil.getStr("[4D7AFF]飞机大战奖励[-]"),
            LangUtil.getStr(text, $"{bosses}", $"{score}")
        );
        foreach (var (item, count) in Of(bosses, score))
            mail.rewardList.Add(new CollectObj(item, count));
        return mail;
    }

    public static IEnumerable<(string Item, int Count)> Of(int bosses, int score)
    {
        if (bosses > 1)
            yield return (ItemKey.WingCraft, Math.Min(bosses - 1, MostWingMaterial));
        yield return (ItemKey.WingFood, bosses < Bosses ? 1 : 2);
        yield return (ItemKey.Coins, score);
    }
}
