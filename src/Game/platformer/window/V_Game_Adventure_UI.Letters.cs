/*
 * Writes the reward letters for passing a level and for reaching three stars. Each public method
 * fills its translated text with the mode and level, and Send attaches the rewards and saves the
 * mail.
 */
namespace EmberWilds;

public sealed partial class V_Game_Adventure_UI
{
    /// <summary>
    /// With 2 stars or fewer the letter also urges the player on to three.
    /// </summary>
    private const int StarsWithoutMore = 2;

    public static void SendThroughRewardToMail(int level, int star, string modeName)
    {
        string text = "恭喜你通过了{0}第{1}关，这是你的[72EEFF]通关奖励[-]，请查收！";
        if (star <= StarsWithoutMore)
            text += "\n请努力达到三星，获取额外三星[FFF181]金币奖励！[-]";
        Send(
            "duzu来信-[72EEFF]通关奖励[-]",
            LangUtil.getStr(text, modeName, $"{level}"),
            (ItemKey.Coins, 1000),
            (ItemKey.Coins, 666)
        );
    }

    public static void SendStarRewardToMail(int level, string modeName)
    {
        string text = "恭喜你在{0}第{1}关获得了三颗星，这是你的[FFF181]三星奖励[-]，请查收！";
        Send(
            "duzu来信-[FFF181]三星奖励[-]",
            LangUtil.getStr(text, modeName, $"{level}"),
            (ItemKey.Gold, 10),
            (ItemKey.Gold, 5)
        );
    }

    private static void Send(string title, string text, params ReadOnlySpan<(string Item, int Count)> rewards)
    {
        // Only the title is translated here; the text arrives translated, because its placeholders
        // had to be filled by the caller.
        var mail = new MailInfoData(Util.genMailLocalKey(), LangUtil.getStr(title), text);
        foreach (var (item, count) in rewards)
            mail.rewardList.Add(new CollectObj(item, count));
        SaveUtil.saveOneMail(mail);
    }
}
