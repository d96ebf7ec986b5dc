/*
 * Logs a player and an account into a TestGame and gives tests the means to move the date, restart
 * and reach saved records. Login sets the dates and the season before it initialises the player
 * and then the account. The save is kept, so after Restart the new Account shows what was really
 * stored.
 */
namespace EmberWilds.Tests;

/// <summary>A game with a logged-in account. It is noon on Monday, 2 March 2026, the account's second day.</summary>
public abstract class AccountGame : IDisposable
{
    protected const int SeasonNumber = 5;

    /// <summary>
    /// Made by an initialiser, which runs before the constructor's body, so Login finds a running
    /// game.
    /// </summary>
    protected TestGame Game { get; } = new(keepsSave: true);
    protected SysObj Account { get; private set; } = null!;
    protected PlayerObj Player => Game.Player;

    protected AccountGame() => Login(new DateTime(2026, 3, 2, 12, 0, 0));

    protected void Login(DateTime now)
    {
        Registry.PlayerFirstDay = Registry.ServerFirstDay = new DateTime(2026, 3, 1);
        Registry.SurvivalCalendarStart = new DateTime(2026, 3, 1);
        Registry.Season = new SeasonResultData { seasonNo = $"{SeasonNumber}" };
        SetTime(now);
        Player.init();
        Registry.Account = Account = new SysObj();
        Account.init();
    }

    protected static void SetTime(DateTime now)
    {
        Registry.LastServerTime = Registry.ServerNow = now;
        // Days count from 1 and ignore the hour: 2 March less 1 March is 1, which gives day 2.
        Registry.PlayerDay = (now.Date - Registry.PlayerFirstDay).Days + 1;
    }

    protected void Restart()
    {
        // Taken before the restart, which sets the clock back to its starting value.
        var now = Registry.LastServerTime;
        Game.Restart();
        Login(now);
    }

    protected void NewDay(int days = 1)
    {
        // The date moves first, because BeginDay works on the day that is set.
        SetTime(Registry.LastServerTime.AddDays(days));
        Account.BeginDay();
    }

    /// <summary>Each group of skins has its own numbers for effects.</summary>
    protected void WearSkin(int group, int effect, float value = 1) =>
        Account.Skins.curSkinBaseDict[group] = [
            new GDESkinRootData { effect_type = effect, effect_value_float = value },
        ];

    protected static string Saved(string key) => SaveUtil.ReadRecord(key);

    protected static void Save(string key, string record) => SaveUtil.WriteRecord(key, record);

    protected static List<MailInfoData> Mails() => SaveUtil.loadAllMail() ?? [];

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
