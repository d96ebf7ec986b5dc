/*
 * Tests Preferences, a store of keys and texts in an SQLite file, through restarts, failed
 * changes, damage and two games at once. The usual path is to write with one Preferences, close
 * it, change the file from outside and open it again. Closing matters, because a store that is
 * still open makes a second one throw StoreInUseException. ErrorsOf collects the errors logged
 * during an action. The temporary folder belongs to one test, as xUnit makes a new instance for
 * each, and Dispose deletes it with all copies and logs.
 */
using System.Text;
using EmberWilds.Rehearsal;
using Microsoft.Data.Sqlite;

namespace Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("prefs").FullName;
    /// <summary>
    /// Hides the class System.IO.Path within this class, which is why that one is written with its
    /// namespace here.
    /// </summary>
    private string Path => System.IO.Path.Combine(_folder, "player.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_come_back_after_a_restart()
    {
        using (var prefs = new Preferences(Path))
        {
            // The quote and the SQL in the value have to come back as plain text, as do the
            // letters outside ASCII in the key.
            prefs.Set("名字", "阿烬'; DROP TABLE entries; --");
            prefs.Set("level", 27);
            // An empty text is a value and must stay distinct from a deleted key, so Has is
            // checked and not Get.
            prefs.Set("empty", "");
            prefs.Set("gone", "x");
            prefs.Delete("gone");
        }
        using var again = new Preferences(Path);
        Assert.Equal("阿烬'; DROP TABLE entries; --", again.Get("名字"));
        Assert.Equal(27, again.GetInt("level"));
        Assert.True(again.Has("empty"));
        Assert.False(again.Has("gone"));
    }

    [Fact]
    public void A_change_that_fails_halfway_changes_nothing()
    {
        using var prefs = new Preferences(Path);
        prefs.Set("coins", 5);
        prefs.Set("name", "ash");
        Assert.Throws<InvalidOperationException>(() =>
            prefs.ChangeAllOrNothing(() =>
            {
                // Covers the kinds of change to undo: one key set twice, a new key and a deletion.
                // Undoing only the last step of "coins" would leave 0 and not 5.
                prefs.Set("coins", 0);
                prefs.Set("coins", 1);
                prefs.Set("sword", 1);
                prefs.Delete("name");
                throw new InvalidOperationException();
            })
        );
        Assert.Equal((5, "ash", false), (prefs.GetInt("coins"), prefs.Get("name"), prefs.Has("sword")));
        // Closes the store early so that the file can be opened again. The using closes it once
        // more at the end, so Dispose has to bear a second call.
        prefs.Dispose();
        using var again = new Preferences(Path);
        Assert.Equal(5, again.GetInt("coins"));
    }

    [Fact]
    public void A_damaged_file_is_set_aside()
    {
        File.WriteAllText(Path, "this was a save once, long ago, and nobody knows what it says");
        // Exactly one error for opening and writing together: after the old file is set aside, the
        // new store takes changes without further complaint.
        Assert.Single(
            ErrorsOf(() =>
            {
                using var prefs = new Preferences(Path);
                prefs.Set("a", 1);
            })
        );
        Assert.Single(Directory.GetFiles(_folder, "*.damaged-*"));
    }

    /// <summary>
    /// The traps sit in a trigger, in a trigger whose name in the schema is turned into a blob, in
    /// a view that takes the place of the table, and in a CHECK that asks for a blob of a billion
    /// bytes. The last has no {0}, so string.Format leaves the endless query out.
    /// </summary>
    [Theory]
    [InlineData("CREATE TRIGGER t AFTER UPDATE ON entries BEGIN {0}; END")]
    [InlineData(
        "CREATE TRIGGER t AFTER UPDATE ON entries BEGIN {0}; END; PRAGMA writable_schema = ON; UPDATE sqlite_schema SET name = x'74' WHERE name = 't'"
    )]
    [InlineData("ALTER TABLE entries RENAME TO e; CREATE VIEW entries AS {0}")]
    [InlineData(
        "ALTER TABLE entries RENAME TO e; CREATE TABLE entries(key TEXT PRIMARY KEY, value TEXT NOT NULL, sum INTEGER CHECK(length(zeroblob(1000000000)) > 0)) WITHOUT ROWID; INSERT INTO entries SELECT * FROM e; DROP TABLE e"
    )]
    public void Endless_SQL_in_a_save_file_is_not_run(string trap)
    {
        // The recursion has no end, so the count never returns, and a store that ran it would hang
        // the test. The three aliases match the columns of the table, so that a view can pass for
        // it.
        const string Endless =
            "SELECT n AS key, n AS value, n AS sum FROM (WITH RECURSIVE r(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM r) SELECT count(*) AS n FROM r)";
        using (var prefs = new Preferences(Path))
            prefs.Set("coins", 5);
        // Without pooling, the end of the using really closes the file; a pooled connection would
        // keep it open.
        using (var file = new SqliteConnection($"Data Source={Path};Pooling=false"))
        {
            file.Open();
            using var command = file.CreateCommand();
            command.CommandText = string.Format(trap, Endless);
            command.ExecuteNonQuery();
        }
        // The one error reports the trap; besides that, the old value is still readable and a new
        // one can be written.
        Assert.Single(
            ErrorsOf(() =>
            {
                using var prefs = new Preferences(Path);
                Assert.Equal(5, prefs.GetInt("coins"));
                prefs.Set("coins", 6);
            })
        );
    }

    [Fact]
    public void A_second_game_leaves_the_save_of_the_first_alone()
    {
        using (var first = new Preferences(Path))
        {
            first.Set("coins", 5);
            Assert.Throws<StoreInUseException>(() => new Preferences(Path));
            // The refused attempt must not have disturbed the first store, whose later change has
            // to be in the file as well.
            first.Set("coins", 6);
        }
        using var next = new Preferences(Path);
        Assert.Equal(6, next.GetInt("coins"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("a damaged save")]
    public void Of_two_games_that_start_at_once_only_one_gets_the_save(string? text)
    {
        if (text != null)
            File.WriteAllText(Path, text);
        var games = new Preferences?[2];
        // Holds both threads until the other has arrived, so that the two constructors run at
        // nearly the same time. With the damaged text they also compete to repair the file.
        using var start = new Barrier(games.Length);
        Thread[] starts =
        [
            .. games.Select(
                (_, i) =>
                    new Thread(() =>
                    {
                        start.SignalAndWait();
                        // The loser leaves its place in the array null. Any other exception would
                        // escape the thread and end the test process.
                        try
                        {
                            games[i] = new Preferences(Path);
                        }
                        catch (StoreInUseException) { }
                    })
            ),
        ];
        Array.ForEach(starts, game => game.Start());
        Array.ForEach(starts, game => game.Join());
        // Closes the winner before the file is opened again, which would otherwise fail as in use.
        using (var only = Assert.Single(games, game => game != null)!)
            only.Set("coins", 5);
        using var next = new Preferences(Path);
        Assert.Equal(5, next.GetInt("coins"));
    }

    [Theory]
    // "cut off": after a power cut, the latest changes of the file are only in the log beside it.
    // "copied over": somebody has put an older copy of the file beside the newer log
    [InlineData("cut off", false, "evening")]
    [InlineData("copied over", false, "last week")]
    [InlineData("copied over", true, "last week")]
    [InlineData("cut off", true, "evening")]
    public void A_log_is_never_applied_to_another_file(string story, bool isLink, string found)
    {
        // The real file: with a link, Path only points to it, and the log is expected beside the
        // target and not beside the link.
        string place = isLink ? System.IO.Path.Combine(_folder, "elsewhere") : Path,
            copy = System.IO.Path.Combine(_folder, "copy");
        using (var prefs = new Preferences(place))
            prefs.Set("played", "last week");
        // Taken after closing, so this copy holds "last week" without needing a log.
        File.Copy(place, copy);
        if (isLink)
            File.CreateSymbolicLink(Path, place);
        using (var prefs = new Preferences(Path))
        {
            prefs.Set("played", "evening");
            // Copies the file and its log while the store is open, which is the state a power cut
            // would leave: "evening" may be in the log alone.
            foreach (string ending in new[] { "", "-wal" })
                File.Copy(place + ending, copy + ".cut" + ending);
        }
        // Either the file that belongs to the log or the older one is put in place. In the first
        // case the log has to be applied, in the second it has to be ignored.
        File.Copy(story == "cut off" ? copy + ".cut" : copy, place, overwrite: true);
        // Copies without overwriting, so this would throw if closing the store had left its log
        // behind.
        File.Copy(copy + ".cut-wal", place + "-wal");
        using var again = new Preferences(Path);
        Assert.Equal(found, again.Get("played"));
    }

    [Fact]
    public void Changes_that_a_full_disk_refuses_are_written_later()
    {
        // One more than the 100 characters that the condition below lets through.
        string tooLong = new('x', 101);
        using (var prefs = new Preferences(Path))
        {
            FullDisk.Refuse(prefs, "length(new.value) > 100");
            var errors = ErrorsOf(() =>
            {
                prefs.Set("diary", tooLong);
                prefs.Set("coins", 5);
            });
            // One error for two changes. "coins" is already readable but not committed: it waits
            // together with the refused text.
            Assert.Equal((1, 5, 0), (errors.Count, prefs.GetInt("coins"), prefs.CommitCount));
            // The short text replaces the one that could not be written, and from then on both
            // entries can reach the file.
            prefs.Set("diary", "short");
        }
        using var again = new Preferences(Path);
        Assert.Equal((5, "short"), (again.GetInt("coins"), again.Get("diary")));
    }

    [Fact]
    public void A_text_set_with_SetLater_is_built_once_a_frame_or_when_it_is_read()
    {
        using var world = new World(new WorldSetup(_folder) { SaveFolder = _folder });
        var prefs = world.Preferences;
        int made = 0;
        string read = "";
        world.Delays.Plan(
            0,
            () =>
            {
                // Get needs the text at once and builds "text 1". The 30 requests that follow are
                // built together as "text 2", so Make runs twice.
                prefs.SetLater("bag", Make);
                read = prefs.Get("bag");
                for (int i = 0; i < 30; i++)
                    prefs.SetLater("bag", Make);
                prefs.SetLater("diary", text => text.Append("old").Length > 0);
                // A later Set wins over a text that is still waiting to be built.
                prefs.Set("diary", "replaced");
            }
        );
        // The planned action runs within this frame, whose changes all end up in a single commit.
        world.Frame(Clock.StepSeconds);
        Assert.Equal((2, 1), (made, prefs.CommitCount));
        Assert.Equal(("text 1", "text 2", "replaced"), (read, prefs.Get("bag"), prefs.Get("diary")));

        bool Make(StringBuilder text) => text.Append($"text {++made}").Length > 0;
    }

    [Fact]
    public void A_text_that_changes_several_times_in_a_frame_is_saved_in_its_last_form()
    {
        // Short, long, empty and short again, so that each length has to replace a longer or
        // shorter one without leaving a rest of it.
        string[] bags = ["sword", "sword|shield|a long list of other things", "", "sword"];
        var written = new List<string>();
        foreach (string bag in bags)
        {
            using (var prefs = new Preferences(Path))
            {
                prefs.ChangeAllOrNothing(() =>
                {
                    foreach (string earlier in bags)
                        prefs.Set("bag", new StringBuilder(earlier));
                    // The result tells whether the text is to be stored. >= 0 is true for an empty
                    // text too, so the empty bag is saved as well.
                    prefs.SetLater("bag", text => text.Append(bag).Length >= 0);
                    // Reads "bag" while that text may itself be waiting, and has to see its last
                    // form, not one from the loop.
                    prefs.SetLater("diary", text => text.Append("has ").Append(prefs.Get("bag")).Length > 0);
                });
                // A length is not below 0, so this returns false and the bag must keep its earlier
                // text.
                prefs.SetLater("bag", text => text.Append("spoilt").Length < 0);
            }
            using var again = new Preferences(Path);
            written.Add(again.Get("bag"));
            Assert.Equal("has " + bag, again.Get("diary"));
        }
        Assert.Equal(bags, written);
    }

    [Fact]
    public void Listeners_are_not_told_of_a_change_that_was_undone()
    {
        // Without a path no file is involved; only the undoing is tested.
        using var prefs = new Preferences(path: null);
        bool isTold = false;
        Assert.Throws<TimeoutException>(() =>
            prefs.ChangeAllOrNothing(() =>
            {
                prefs.SetLater("bag", text => text.Append("sword").Length > 0);
                prefs.WhenWritten(() => isTold = true);
                throw new TimeoutException();
            })
        );
        // A change that succeeds, which would bring out a listener or a waiting text left over
        // from the one that was undone.
        prefs.Set("coins", 5);
        Assert.Equal((false, false), (isTold, prefs.Has("bag")));
    }

    private static List<string> ErrorsOf(Action action)
    {
        var errors = new List<string>();
        // A named function, so that -= below removes the same handler that += added.
        void Note(Log.Level level, string text)
        {
            if (level == Log.Level.Error)
                errors.Add(text);
        }
        Log.Written += Note;
        action();
        Log.Written -= Note;
        return errors;
    }

    [Theory]
    [InlineData(9)]
    [InlineData(30)]
    public void A_damaged_page_costs_only_its_own_entries(int page)
    {
        // 4096 bytes hold at most 8 entries of 500 characters, so one ruined page may cost that
        // many and no more.
        const int pageSize = 4096,
            entries = 400,
            mostOnPage = 8;
        using (var prefs = new Preferences(Path))
        {
            // Three digits make the order of the keys that of the numbers, so neighbours lie
            // together on a page.
            for (int i = 0; i < entries; i++)
                prefs.Set($"key{i:000}", new string('x', 500));
            // This text is longer than a page and spreads over many; it must come back at full
            // length or count as one lost entry.
            prefs.Set("key200", new string('y', 50_000));
        }
        using (var file = File.OpenWrite(Path))
        {
            // Pages are counted from 0 here: page 9 begins at byte 36864.
            file.Position = page * pageSize;
            file.Write(new byte[pageSize]);
        }
        using var again = new Preferences(Path);
        // The note of the damage is an entry too, and is left out of the count.
        string[] keys = [.. again.Keys.Where(key => key != Preferences.DamageKey)];
        Assert.InRange(keys.Length, entries - mostOnPage, entries - 1);
        Assert.All(keys, key => Assert.Equal(key == "key200" ? 50_000 : 500, again.Get(key).Length));
        again.Set("key000", "new");
        Assert.Equal("new", again.Get("key000"));
    }

    [Fact]
    public void Damage_to_the_save_file_is_always_noticed_and_spares_half_of_the_entries_on_average()
    {
        const int entries = 120,
            damages = 40;
        // Mixes lengths: key 9 gets 900 repeats, which fill several pages, key 31 gets one and key
        // 30 an empty text. The letter outside ASCII takes several bytes, so damage can also split
        // it.
        static string Text(int i) => string.Concat(Enumerable.Repeat($"烬{i}|", i % 9 == 0 ? 900 : i % 30));
        using (var prefs = new Preferences(Path))
            prefs.ChangeAllOrNothing(() =>
            {
                for (int i = 0; i < entries; i++)
                    prefs.Set($"key{i}", Text(i));
            });
        byte[] whole = File.ReadAllBytes(Path);
        int read = 0;
        for (int seed = 1; seed <= damages; seed++)
        {
            // Damages the undamaged bytes anew for each seed, so that damage does not add up and a
            // failing seed can be repeated.
            File.WriteAllBytes(Path, FileDamage.Random(whole, new Random(seed), out string what));
            using var prefs = new Preferences(Path);
            // The note has a message in its first line and the names of damaged keys in the lines
            // after it. An empty first line means that nothing was reported.
            string[] notice = prefs.Get(Preferences.DamageKey).Split('\n');
            for (int i = 0; i < entries; i++)
            {
                string key = $"key{i}";
                // Has is needed because some texts are empty, and a lost entry could pass for one
                // of them.
                bool isWhole = prefs.Get(key) == Text(i) && prefs.Has(key);
                Assert.True(
                    isWhole || notice[0].Length > 0,
                    $"seed {seed}, {what}: {key} is lost without a word"
                );
                // A stricter rule for an entry that is still there with another text: a general
                // message is not enough, its key has to be listed.
                Assert.True(
                    isWhole || !prefs.Has(key) || notice.Contains(key),
                    $"seed {seed}, {what}: {key} is another"
                );
                read += isWhole ? 1 : 0;
            }
        }
        // 40 damages times 120 entries make 4800 reads, of which at least 2400 have to succeed.
        Assert.InRange(read, damages * entries / 2, damages * entries);
    }

    [Fact]
    public void A_store_without_checksums_gets_them_and_notices_later_damage()
    {
        using (var file = new SqliteConnection($"Data Source={Path};Pooling=False"))
        {
            file.Open();
            using var command = file.CreateCommand();
            // The table lacks the column for the checksum, so the next opening has to add it
            // without reporting damage.
            command.CommandText = """
                CREATE TABLE entries(key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;
                INSERT INTO entries VALUES('bag', 'sword|shield'), ('name', '阿烬')
                """;
            command.ExecuteNonQuery();
        }
        using (var prefs = new Preferences(Path))
            Assert.Equal(
                ("sword|shield", "阿烬", false),
                (prefs.Get("bag"), prefs.Get("name"), prefs.Has(Preferences.DamageKey))
            );
        // Four letters are replaced by as many others, so the file remains a valid database and
        // the checksum alone can show the change.
        byte[] bytes = File.ReadAllBytes(Path);
        "SWOR"u8.CopyTo(bytes.AsSpan(bytes.AsSpan().IndexOf("sword"u8)));
        File.WriteAllBytes(Path, bytes);
        using var again = new Preferences(Path);
        // The changed text is not thrown away: it stays readable, and the note names its key.
        Assert.Equal("SWORd|shield", again.Get("bag"));
        Assert.EndsWith("\nbag", again.Get(Preferences.DamageKey));
    }

    /// <summary>After a power cut, the latest changes are only in the log beside the file ("-wal").</summary>
    [Fact]
    public void Changes_that_only_the_log_holds_survive_damage_to_the_file()
    {
        const int entries = 60;
        string cutOff = System.IO.Path.Combine(_folder, "cut-off.db");
        using (var prefs = new Preferences(Path))
            for (int i = 0; i < entries; i++)
                prefs.Set($"older{i}", new string('o', 300));
        // Four rounds overwrite the same keys, and each replaces the copy. An older letter found
        // afterwards would mean that a stale value was taken for the latest.
        foreach (char value in "abcd")
        {
            using var prefs = new Preferences(Path);
            for (int i = 0; i < entries; i++)
                prefs.Set($"key{i}", new string(value, 300));
            // Copied while the store is open, so the log still exists beside the file.
            File.Copy(Path, cutOff, overwrite: true);
            File.Copy(Path + "-wal", cutOff + "-wal", overwrite: true);
        }
        using (var file = File.OpenWrite(cutOff))
        {
            // Leaves the first page and wipes the rest, so the values of the last round can come
            // from the log alone.
            file.Position = 4096;
            file.Write(new byte[file.Length - file.Position]);
        }
        using var again = new Preferences(cutOff);
        Assert.True(again.Has(Preferences.DamageKey));
        Assert.All(
            Enumerable.Range(0, entries),
            i => Assert.Equal(new string('d', 300), again.Get($"key{i}"))
        );
    }

    /// <summary>The file has an empty log beside it, as a power cut may leave it.</summary>
    [Theory]
    [InlineData(0)] // the file is no database any more
    [InlineData(18)] // this byte now says that only a newer database engine may write the file
    public void One_wrong_byte_at_the_beginning_of_the_file_loses_nothing(int at)
    {
        const int entries = 50;
        using (var prefs = new Preferences(Path))
            for (int i = 0; i < entries; i++)
                prefs.Set($"key{i}", new string('x', 300));
        byte[] bytes = File.ReadAllBytes(Path);
        bytes[at] = 9;
        File.WriteAllBytes(Path, bytes);
        File.WriteAllBytes(Path + "-wal", []);
        using (var repaired = new Preferences(Path))
        {
            Assert.True(repaired.Has(Preferences.DamageKey));
            // The repaired store must accept changes and keep them through another opening.
            repaired.Set("later", 1);
        }
        using var again = new Preferences(Path);
        const int noteOfDamage = 1,
            later = 1;
        // 50 entries, the note and "later" make 52.
        Assert.Equal((entries + noteOfDamage + later, 1), (again.Keys.Count, again.GetInt("later")));
    }

    /// <summary>Measures the processor time of this thread.</summary>
    [Fact]
    public void Thousands_of_writes_take_less_than_a_second_and_seldom_wait_for_the_disk()
    {
        // Waits reads from /proc, which other systems do not offer in this form.
        if (!OperatingSystem.IsLinux())
            return;
        using var prefs = new Preferences(Path);
        var (worked, waits) = (ThreadTime.Now, Waits());
        // Writes 500 keys ten times each.
        for (int i = 0; i < 5000; i++)
            prefs.Set("key" + i % 500, i);
        Assert.InRange(ThreadTime.Now - worked, 0, 1000);
        // Fewer waits than a fifth of the 5000 writes, so a write cannot stop for the disk each
        // time.
        Assert.InRange(Waits() - waits, 0, 1000);
    }

    /// <summary>
    /// Counts how often this thread has given up the processor of its own accord, as it does when
    /// it waits for the disk. The line for forced switches begins with "nonvoluntary", so Single
    /// finds one match; int.Parse accepts the white space before the number.
    /// </summary>
    private static int Waits() =>
        int.Parse(
            File.ReadLines("/proc/thread-self/status").Single(line => line.StartsWith("voluntary")).Split(':')[
                1
            ]
        );
}
