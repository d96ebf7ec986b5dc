namespace EmberWilds.Tests.Account;

/// <summary>Logs an account in, as the title scene does.</summary>
public static class AccountGame
{
    public static SysObj Login(this TestGame game)
    {
        MyGameGolbal.reg_time = new DateTime(2026, 3, 1, 9, 0, 0);
        MyGameGolbal.reg_days = 2;
        MyGameGolbal.live_chapter_start_time = new DateTime(2026, 3, 1);
        MyGameGolbal.curSeasonResultData = new SeasonResultData { seasonNo = "5" };
        game.Player.init();
        var account = MyGameGolbal.sysObj = new SysObj();
        account.init();
        return account;
    }
}
