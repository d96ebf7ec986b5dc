/*
 * Writes letters with rewards into the save, for gifts of friends and for guild bosses that others
 * have killed. Both kinds have a limit, whose count is kept in the save or the account and is not
 * set back by this class. Map_99X_Load calls both inside one AllOrNothing step, so that letters
 * and counts are stored together.
 */
namespace EmberWilds;

/// <summary>The letters that tell what friends and guild members have done while the player was away.</summary>
public static class HubMails
{
    private const int FriendGiftsADay = 20,
        ItemsOfAGift = 2,
        MostBossShares = 10,
        StandInNames = 50;

    /// <summary>How many coins a member gets for each piece of gold in his reward for a guild boss.</summary>
    public const int CoinsOfAShare = 100;

    public static void ThankFriends(IEnumerable<FriendPlayer> givers)
    {
        int left = SaveUtil.LoadFriendMailCount().ToWhole(otherwise: FriendGiftsADay);
        // Take reads left once, so lowering it in the loop doesn't cut the list short. With 3 left
        // and 5 givers, the first three get a letter and 0 is saved.
        foreach (var giver in givers.Take(left))
        {
            SaveUtil.saveOneMail(GiftOf(giver));
            left--;
        }
        SaveUtil.saveFriendMailCount(left);
    }

    private static MailInfoData GiftOf(FriendPlayer giver)
    {
        string name = ShownName.Of(giver.displayName, otherwise: "神秘组织");
        var gift = new MailInfoData(
            Util.genMailLocalKey(),
            LangUtil.getStr("【{0}】的赠送", name),
            LangUtil.getStr("来自远方幸存者【{0}】的祝福。\n这些物资希望能帮到你，愿你永怀希望！", name)
        );
        for (int i = 0; i < ItemsOfAGift; i++)
            gift.rewardList.Add(AnySupplies());
        return gift;
    }

    public static void ShareGuildBoss(GuildBossKillData kill)
    {
        var account = Registry.Account;
        // The player who killed the boss gets no share, and after ten shares further kills bring
        // no letter.
        if (kill.kill_userid == Registry.UserId || account.BossSharesReceivedToday >= MostBossShares)
            return;
        // A boss that the table doesn't know brings no letter and doesn't use up a share.
        if (!GuildConst.dictOperateBossData.TryGetValue(kill.boss_id, out var boss))
            return;
        string text = LangUtil.getStr(
            "恭喜[FCFF3C]【{0}】[-]在联盟首领作战中击败了[44FF45]【{1}】[-]发现的首领{2}[-]，为你分得一份奖励，请查收！",
            NameOrStandIn(kill.kill_username),
            NameOrStandIn(kill.find_username),
            $"{Util.getColorByRarity(boss.rarity)}【{LangUtil.getStr(boss.name)}】"
        );
        // For boss "5" the share is 4, which makes 4 gold, 400 coins and 4 painkillers.
        int share = ShareOf(kill.boss_id);
        var mail = new MailInfoData(Util.genMailLocalKey(), LangUtil.getStr("[FFF809]联盟首领分红[-]"), text);
        mail.rewardList.Add(new(ItemKey.Gold, share));
        mail.rewardList.Add(new(ItemKey.Coins, CoinsOfAShare * share));
        mail.rewardList.Add(new(ItemKey.Painkiller, share));
        SaveUtil.saveOneMail(mail);
        account.BossSharesReceivedToday++;
        SaveUtil.saveGuildBossShareData();
    }

    /// <summary>Returns the size of a member's reward for a boss.</summary>
    public static int ShareOf(string bossId) =>
        bossId switch
        {
            "4" => 3,
            "5" => 4,
            _ => 2,
        };

    /// <summary>
    /// The text around the name holds colour marks in square brackets, so a player's own name is
    /// quoted before it goes in. A missing name is replaced by a random one.
    /// </summary>
    private static string NameOrStandIn(string name) =>
        PlayerName.IsMissing(name)
            ? LangUtil.getOneEnName(Util.rndInt(0, StandInNames))
            : Engine.Markup.Quoted(name);

    private static CollectObj AnySupplies()
    {
        // One index reads both lists, so their entries must stay in step.
        int drawn = Util.rndInt(0, Consts.base_drop_key_list.Length);
        float count = Consts.base_drop_count_list[drawn] * Util.rndFloat(0.5f, 0.8f);
        // Rounding up keeps a small gift from becoming nothing: a base count of 10 gives 5 to 8,
        // and a base count of 1 still gives 1.
        return new(Consts.base_drop_key_list[drawn], (int)MathF.Ceiling(count));
    }
}
