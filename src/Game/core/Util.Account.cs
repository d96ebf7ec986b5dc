namespace EmberWilds;

// Small rules of the account: its VIP level and the daily gift of a skin
public static partial class Util
{
    /// <summary>The highest total that still belongs to VIP level 2, 3, 4 …</summary>
    private static readonly int[] VipTotals = [6, 60, 98, 198, 328, 648, 1296, 2592, 3888, 5184, 6480];

    /// <summary>1 to 13, by all that was ever charged.</summary>
    public static int getCurPlayerVip()
    {
        int total = MyGameGolbal.sysObj!.playerChargeNum;
        return total == 0 ? 1 : 2 + VipTotals.Count(t => total > t);
    }

    /// <summary>Attack, defence and health as one number.</summary>
    public static int clacPower(int atk, int def, int hp) => hp + RoundUp.Share(3.75f, atk) + RoundUp.Share(37.5f, def);

    /// <summary>The daily gift of a worn skin.</summary>
    public static void sendSkinMail(int skinEffectType)
    {
        var mail = new MailInfoData(
            genMailLocalKey(),
            LangUtil.getStr("邮箱外观奖励"),
            LangUtil.getStr("今日的外观奖励，请查收!"),
            ""
        );
        (string Key, int Count)[] gifts = skinEffectType switch
        {
            1 => [("hp1", 5), ("hp2", 5), ("hp3", 2)],
            2 => [("bullet1", 150), ("bullet2", 150), ("bullet3", 50)],
            3 => [("other31", 10), ("other32", 5), ("other33", 1)],
            4 => [("other3", 2500), ("bullet2", 200), ("other32", 10)],
            5 => [("other3", 3000), ("bullet2", 250), ("other32", 12)],
            _ => [],
        };
        foreach (var (key, count) in gifts)
            mail.rewardList.Add(new CollectObj(key, count, null, false));
        SaveUtil.saveOneMail(mail);
    }
}
