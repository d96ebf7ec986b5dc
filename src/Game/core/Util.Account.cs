namespace EmberWilds;

public static partial class Util
{
    /// <summary>
    /// A player who has paid more than the first of these totals, in yuan, has VIP level 3. Each further total brings
    /// one more level.
    /// </summary>
    private static readonly int[] VipTotals = [6, 60, 98, 198, 328, 648, 1296, 2592, 3888, 5184, 6480];

    public static int getCurPlayerVip()
    {
        int total = Registry.Account.YuanPaid;
        return total == 0 ? 1 : 2 + VipTotals.Count(t => total > t);
    }

    public static int clacPower(int attack, int defence, int health) =>
        health + RoundUp.Share(rate: 3.75f, attack) + RoundUp.Share(rate: 37.5f, defence);

    /// <summary>Sends the letter that belongs to a skin of the shelter's letter box.</summary>
    /// <param name="skinEffectType">A <see cref="SkinGift"/>.</param>
    public static void sendSkinMail(int skinEffectType)
    {
        var mail = new MailInfoData(
            genMailLocalKey(),
            LangUtil.getStr("邮箱外观奖励"),
            LangUtil.getStr("今日的外观奖励，请查收！")
        );
        (string Key, int Count)[] gifts = skinEffectType switch
        {
            SkinGift.Remedies => [(ItemKey.Bandage, 5), (ItemKey.Painkiller, 5), (ItemKey.FirstAidKit, 2)],
            SkinGift.Ammunition =>
            [
                (ItemKey.HandgunBullets, 150),
                (ItemKey.RifleBullets, 150),
                (ItemKey.Arrows, 50),
            ],
            SkinGift.Boxes =>
            [
                (ItemKey.WhiteStoneBox, 10),
                (ItemKey.GreenStoneBox, 5),
                (ItemKey.BlueStoneBox, 1),
            ],
            SkinGift.Mixed =>
            [
                (ItemKey.Coins, 2500),
                (ItemKey.RifleBullets, 200),
                (ItemKey.GreenStoneBox, 10),
            ],
            SkinGift.Ultimate =>
            [
                (ItemKey.Coins, 3000),
                (ItemKey.RifleBullets, 250),
                (ItemKey.GreenStoneBox, 12),
            ],
            _ => [],
        };
        foreach (var (key, count) in gifts)
            mail.rewardList.Add(new CollectObj(key, count));
        SaveUtil.saveOneMail(mail);
    }
}
