/*
 * Checks an account's timed gifts, daily mails, chapter rewards and stored mails. Each test calls
 * one method and then compares either the live state or the raw saved text, and two facts about
 * saving are told apart that way: what is written, and what Restart reads back. The gift times
 * follow from dates passed as arguments, so the clock of the machine plays no part in them.
 */
namespace EmberWilds.Tests;

public class RewardTests : AccountGame
{
    [Fact]
    public void The_reward_for_logging_in_comes_again_at_midnight()
    {
        Account.genNextLoginRewardGetTime(new DateTime(2026, 3, 2, 23, 59, 59), isFirstReward: false);
        Assert.Equal(new DateTime(2026, 3, 3), Account.NextLoginReward);
        // Midnight already belongs to the new day, so a gift taken at that very moment is followed
        // by one a full day later.
        Account.genNextLoginRewardGetTime(new DateTime(2026, 3, 3), isFirstReward: false);
        Assert.Equal(new DateTime(2026, 3, 4), Account.NextLoginReward);

        // A newcomer gets this gift after 600 seconds
        Account.curNewBieRrwardRoot = new GDEDayRewardRootData { rule = 1, rule_val = 600 };
        // 23:55 plus 600 seconds is 00:05 on the next day, so this wait runs across midnight
        // instead of ending there.
        Account.genNextNewBieRewardGetTime(new DateTime(2026, 3, 2, 23, 55, 0));
        Assert.Equal(new DateTime(2026, 3, 3, 0, 5, 0), Account.NextNewcomerReward);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(SkinGift.Remedies, 2)]
    [InlineData(SkinGift.Ultimate, 4)] // this skin also sends the mails of two others
    public void Each_day_brings_a_mail_and_some_worn_skins_bring_more(int skinEffect, int mails)
    {
        if (skinEffect > 0)
            WearSkin(group: SkinGroup.LetterBox, skinEffect);
        const int letterOfAnyDay = 21;
        Assert.Equal(letterOfAnyDay, Account.checkEveryDayMailReward());
        Assert.Equal(mails, Mails().Count);
        // Either title may be sent, so the test accepts both.
        Assert.Contains(Mails()[0].title, (string[])["老者来信", "小女孩来信"]);
        Assert.Equal("1", Saved("Day_Mail_Reward_Info"));
        if (skinEffect == SkinGift.Ultimate)
            Assert.Equal(
                [(ItemKey.Coins, 3000), (ItemKey.RifleBullets, 250), (ItemKey.GreenStoneBox, 12)],
                Mails()[3].rewardList.Select(r => (r.Key, r.count))
            );
    }

    [Fact]
    public void A_chapter_whose_reward_was_taken_is_remembered()
    {
        Account.getOneChapterReward(difficultyAndChapter: "1_3");
        Account.getOneChapterReward(difficultyAndChapter: "1_12");
        // A comma precedes each entry, the first one too. Loading has to drop the empty piece
        // before it, or the list after the restart would have three entries.
        Assert.Equal(",1_3,1_12", Saved("chapter_has_get_reward_list"));
        Restart();
        Assert.Equal(["1_3", "1_12"], Account.curHasGetChapterRewardList);
    }

    [Fact]
    public void A_mail_is_saved_even_if_its_title_contains_separators()
    {
        var mail = new MailInfoData(id: -5, "来自|小#明", content: "1");
        mail.rewardList.Add(new CollectObj(ItemKey.Coins, 50));
        SaveUtil.saveOneMail(mail);
        SaveUtil.saveOneMail(new MailInfoData(id: -6, title: "2", content: "2"));
        // The title comes back with full-width forms of the bar and the hash sign, so neither can
        // split the saved text.
        Assert.Equal(
            [("来自｜小＃明", ItemKey.Coins, 50), ("2", ItemKey.RedGearBox, 1)], // a mail that was saved without a gift gets a box
            Mails().Select(m => (m.title, m.rewardList[0].Key, m.rewardList[0].count))
        );
        SaveUtil.delOneMail(id: -5);
        Assert.Equal([-6], Mails().Select(m => m.id));
        SaveUtil.delOneMail(id: -6);
        Assert.False(SaveUtil.checkHasMail());
    }
}
