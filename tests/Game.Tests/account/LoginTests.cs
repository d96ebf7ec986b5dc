namespace EmberWilds.Tests.Account;

public class LoginTests
{
    [Fact]
    public void A_new_account_begins_with_everything_of_its_first_day()
    {
        using var game = new TestGame();
        var account = game.Login();
        Assert.Equal(200, MyGameGolbal.cur_player_heal);
        Assert.Equal((2, 2, 2, 3, 2), (account.baseCityAdCount, account.chapterRushAdCount, account.tvAdCount, account.otherBaseCityTvAdCount, account.scienceAdCount));
    }
}
