/*
 * Puts a paid pass into effect: it changes the account, saves, tells the player and the others,
 * and reports the step. buyPassNow picks one of the two grants and redraws the window afterwards.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    private const float GreetingSeconds = 4;

    private static void GrantOrdinary()
    {
        // Max keeps an advanced pass if an ordinary one is granted after it.
        Registry.Account.PassOwned = Math.Max(Registry.Account.PassOwned, PassKind.Ordinary);
        SaveUtil.saveSeasonInfo();
        TellAll($"激活了赛季{Util.getColorByRarity(Rarity.Purple)}【普通通行证】[-]");
        Announce.Toast("普通通行证激活成功", GreetingSeconds);
        Report("low_pass#");
    }

    private void GrantAdvanced()
    {
        var gifts = Gifts;
        // The old level is kept because SeasonLevel changes below, while the test of IsLast needs
        // the level before the rise: a player who was on the last level already has no level-up to
        // tell.
        var before = Registry.Account.SeasonLevel;
        bool tellsEveryone = false;
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.PassOwned = PassKind.Advanced;
            Registry.Account.SeasonLevel = before.Rise(LevelsOfAdvanced, out tellsEveryone);
            SaveUtil.saveSeasonInfo();
            gifts.ForEach(gift => EventRewards.Give(gift, sourceInServerLog: "通行证激活奖励"));
            Registry.Player.Bag.Spend(ItemKey.SeasonTicket, 1);
        });
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(gifts));
        buy_level_close_btn_Click();
        if (!before.IsLast)
            TellLevelUp(tellsEveryone);
        TellAll($"激活了赛季{Util.getColorByRarity(Rarity.Orange)}【高级通行证】[-]");
        Announce.Toast("高级通行证激活成功", GreetingSeconds);
        Report("high_pass#");
    }

    private static void Report(string step)
    {
        MyHttpUtil.SendProfile("pass", $"{Registry.Account.PassOwned}");
        MyHttpUtil.ReportStep(step + Registry.Account.SeasonNumber);
    }
}
