/*
 * Damages a database file in many ways between two runs of the server and checks that the player
 * finds everything as before. Begin plays once and returns a line of facts about Ann, a test then
 * spoils the file while no server has it open, and Play starts a server again and returns the same
 * kind of line for comparison. Other tests open the file directly through DatabaseCare or the
 * store. All of them work in a temporary folder of their own, which Dispose removes.
 */
using EmberWilds.Server.Store;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Server.Tests;

public sealed class DatabaseCareTests : IDisposable
{
    /// <summary>
    /// Must equal the page size of the database file, because Spoil computes its offsets from it.
    /// </summary>
    private const int PageSize = 4096,
        NumberOfAnn = 1_000_001;
    private readonly string _folder = Directory.CreateTempSubdirectory("care-").FullName;
    private readonly TestClock _clock = new();

    private string Database => Path.Combine(_folder, "server.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private async Task<string> Play(Func<Player, Task>? doing = null)
    {
        await using var server = await GameServer.Start(
            new ServerSetup(TestServers.Keys, Database) { Clock = _clock, CaresForDatabase = true }
        );
        await server.Recognise([NumberOfAnn], "brenmar_ann", "secret");
        var ann = new Player(server.Address);
        var login = await ann.Login("brenmar_ann", "secret", zone: "1");
        if (doing != null)
            await doing(ann);
        // A lost guild shows up as "none" in the compared line, so it can't pass for the old one.
        string guild = await ann.HasGuild() ? (await ann.Hall()).Show("guildid") : "none";
        return $"{login.Show("userid serverStartat register_time")} {guild}";
    }

    /// <summary>
    /// Leaves a file with a saved player, a level and a guild in it. The 40 days that pass
    /// afterwards make a player who was registered anew stand out by a later register_time.
    /// </summary>
    private async Task<string> Begin()
    {
        string first = await Play(async ann =>
        {
            Assert.True(
                await ann.Agrees(
                    "user.savePlayerData",
                    ("keys", "displayName|prop_info"),
                    ("displayName", "Ann"),
                    ("prop_info", "30|1|1|1")
                )
            );
            Assert.True(await ann.Agrees("user.savePlayerBigData", ("playerAllData", "all"), ("level", "30")));
            await ann.FoundGuild("灯塔");
        });
        _clock.Pass(days: 40);
        return first;
    }

    /// <summary>
    /// Returns the first column of the first row, or null if there is no row. Without pooling the
    /// connection really lets go of the file at the end, so that it can be overwritten or deleted
    /// afterwards.
    /// </summary>
    private object? Ask(string sql)
    {
        using var file = new SqliteConnection($"Data Source={Database};Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }

    [Theory]
    [InlineData("sqlite_schema", true)]
    [InlineData("series", true)]
    [InlineData("players", true)]
    [InlineData("guilds", true)]
    [InlineData("guild_members", true)]
    [InlineData("series", false)]
    [InlineData("zones", false)]
    [InlineData("accounts", false)]
    [InlineData("players", false)]
    public async Task A_spoilt_page_costs_the_player_nothing(string table, bool hasCopy)
    {
        string before = await Begin();
        // SQLite doesn't list sqlite_schema in itself, so that query finds no row and the result
        // falls back to page 1, where the schema table has its root.
        long page = Ask($"SELECT rootpage FROM sqlite_schema WHERE name = '{table}'") as long? ?? 1;
        Spoil(page);
        if (!hasCopy)
            File.Delete(Database + ".copy");
        Assert.Equal(before, await Play());
        // The second start must find a sound file: the player's data are still the same, and no
        // second damaged file has been put aside.
        Assert.Equal(before, await Play(ann => ann.Ask("user.getFriendList")));
        Assert.Single(Directory.GetFiles(_folder, "*.damaged-*"));
    }

    /// <summary>
    /// Overwrites one page with zeros and leaves the rest, since OpenWrite doesn't cut the file.
    /// SQLite counts pages from 1, so page 3 begins at byte 8192.
    /// </summary>
    private void Spoil(long page)
    {
        using var file = File.OpenWrite(Database);
        file.Position = (page - 1) * PageSize;
        file.Write(new byte[PageSize]);
    }

    /// <summary>A resident's account is below 0.</summary>
    [Theory]
    [InlineData("player", 7)]
    [InlineData("resident", -7)]
    public async Task When_the_counters_are_lost_no_number_is_given_to_two_players(string counter, int account)
    {
        // The row is inserted without asking NextNumber, so after the loss of the series table the
        // number 500 can be learnt only from the players table. Both counters must go on at 501,
        // whether the account is above or below 0.
        using (var store = new Store.Database(Database))
            await store.Work(session =>
                session.Run(
                    $"""
                    INSERT INTO players(id, account, zone, name, looks, level, registered, seen, downloads, downloads_week, heard)
                    VALUES(500, {account}, '1', 'Ann', 'ann', 1, 0, 0, 0, 0, 0)
                    """
                )
            );
        Spoil((long)Ask("SELECT rootpage FROM sqlite_schema WHERE name = 'series'")!);
        using var repaired = DatabaseCare.Open(Database).Database;
        Assert.Equal(501, await repaired.Work(session => session.NextNumber(counter)));
    }

    [Theory]
    [InlineData("CREATE TRIGGER t AFTER UPDATE ON players BEGIN {0}; END")]
    [InlineData("ALTER TABLE zones RENAME TO z; CREATE VIEW zones AS {0}")]
    [InlineData("ALTER TABLE series RENAME TO s; CREATE VIEW series(name, last) AS {0}")]
    [InlineData(
        "ALTER TABLE zones RENAME TO z; CREATE VIEW v(rowid, id) AS {0}; CREATE VIRTUAL TABLE zones USING fts5(id, content = 'v')"
    )]
    [InlineData("ALTER TABLE zones ADD COLUMN trap AS (length(zeroblob(1000000000)))")]
    public async Task Endless_queries_hidden_in_a_database_are_never_run(string trap)
    {
        // The recursion has no end condition, so the count would never finish. The query yields
        // two columns to fit the views that name two, such as series(name, last).
        const string Endless =
            "SELECT n AS id, n AS opened FROM (WITH RECURSIVE r(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM r) SELECT count(*) AS n FROM r)";
        string before = await Begin();
        // Creating a trigger or a view only stores its query; it would run at an update of players
        // or a read of the view. The case without {0} passes through Format unchanged.
        Ask(string.Format(trap, Endless));
        GameClock.LastTold(Database); // the game, too, may read the file before it starts the server
        Assert.Equal(before, await Play());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Lost_tables_are_restored_from_the_copy(bool isFileEmpty)
    {
        string before = await Begin();
        // SQLite takes a file of length 0 for a new, empty database, and a file with a dropped
        // table is sound as well. The loss shows only in the missing tables.
        if (isFileEmpty)
            File.WriteAllBytes(Database, []);
        else
            Ask("DROP TABLE guild_members");
        Assert.Equal(before, await Play());
    }

    [Fact]
    public async Task The_database_of_the_first_version_is_accepted()
    {
        Ask(await File.ReadAllTextAsync(Path.Combine(AppContext.BaseDirectory, "first-version.sql")));
        // The second round opens the file as the first one has left it.
        for (int start = 1; start <= 2; start++)
        {
            var (database, fault) = DatabaseCare.Open(Database);
            database.Dispose();
            Assert.Null(fault);
        }
    }

    /// <summary>Somebody has put a backup in the place of a file whose log is still there.</summary>
    [Fact]
    public async Task A_restored_backup_is_not_changed_by_the_old_log_beside_it()
    {
        string backup = Path.Combine(_folder, "backup.db");
        using (var store = new Store.Database(Database))
        {
            await store.Work(session => session.PutSeriesAt("today", 1));
            Ask($"VACUUM INTO '{backup}'");
            await store.Work(session => session.PutSeriesAt("today", 2));
            // The log has to be copied while the store is open, because SQLite normally moves its
            // content into the database and deletes it when the last connection closes. It holds
            // the 2 that was written after the backup was made.
            File.Copy(Database + "-wal", backup + "-wal");
        }
        using var restored = new Store.Database(backup);
        Assert.Equal(
            1,
            await restored.Work(session => session.Number($"SELECT last FROM series WHERE name = 'today'"))
        );
    }

    [Fact]
    public void Another_program_s_file_is_left_as_it_is()
    {
        Ask("CREATE TABLE recipes(name TEXT)");
        // Comparing all bytes reveals even a change that leaves the tables alone, such as one in
        // the file's header.
        byte[] before = File.ReadAllBytes(Database);
        Assert.Throws<StrangeDatabaseException>(() => new Store.Database(Database));
        Assert.Throws<StrangeDatabaseException>(() => DatabaseCare.Open(Database));
        Assert.Equal(before, File.ReadAllBytes(Database));
    }
}
