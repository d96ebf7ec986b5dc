/*
 * Plays whole sessions against test servers to check which save a player goes on with when the
 * server has lost the role, has moved, has new keys or holds a copy from elsewhere. The tests
 * build diverging states by changing folders, databases or raw preferences, then enter the game
 * and, where a question is due, answer it with the yes or no button. Saves are told apart by
 * level: Account.Camp has 10, Account.Mid 35, a new role 1. Registry, SaveUtil and MyHttpUtil are
 * static and are used for the session that is running, so sessions follow one another and don't
 * overlap.
 */
using EmberWilds.Rehearsal;
using EmberWilds.Server;
using EmberWilds.Wire;
using Engine;

namespace EmberWilds.Tests;

public sealed class SaveSlotTests
{
    /// <summary>
    /// Yes takes the save shown at this index of saveChoiceGames, so its level text can be checked
    /// before the answer and the player's level after it.
    /// </summary>
    private const int OfYes = 1;
    private static MainGame_1 Title => Registry.TitleScene!;

    /// <summary>Starts the game with a save whose role the server no longer knows, and goes to the question which save to use.</summary>
    private static Session BeForgotten(Account account)
    {
        string folder = PassingFolder.Make();
        // Without residents the account can take a name that a resident of the second server
        // holds, which the test about names relies on.
        var alone = new ServerSettings { Residents = false };
        new Session(
            new SessionSetup
            {
                Account = account,
                Settings = alone,
                SaveFolder = folder,
            }
        ).Dispose();
        // The server keeps its data inside the save folder. Deleting only that part leaves the
        // player's save, with a role that no server knows.
        Directory.Delete(Path.Combine(folder, "server"), recursive: true);
        // Players are numbered from 7 here, so the new slot is zd3_7@. The session needs the old
        // folder only while it is being built, which is why the folder can be deleted before the
        // first tap.
        var session = new Session(
            new SessionSetup
            {
                Account = Account.First,
                ContinuesFrom = folder,
                Settings = new() { FirstPlayer = 7 },
                Date = SessionSetup.UsualOpening.AddDays(1),
                StaysAtTitle = true,
            }
        );
        Directory.Delete(folder, recursive: true);
        session.Tap("enter_btn");
        session.RunUntil(() => Title.saveChoiceMain.Active);
        return session;
    }

    [Theory]
    [InlineData("saveChoiceYesBtn", 10)]
    [InlineData("saveChoiceNoBtn", 1)]
    public void A_role_that_the_server_has_forgotten_can_still_be_played(string answer, int level)
    {
        using var session = BeForgotten(Account.Camp);
        Assert.Equal("10级", Title.saveChoiceGames[OfYes].level.Text);
        session.Tap(answer);
        session.RunUntil(() => Entrance.HasArrived);
        // The slot is named after the player's number on the new server
        Assert.Equal(("zd3_7@", level), (Registry.SavePrefix, session.Player.curLevel));
        session.Restart();
        session.Enter();
        Assert.Equal(level, session.Player.curLevel);
    }

    [Theory]
    [InlineData("守夜人", "守夜人")]
    [InlineData("冲床阿梅", PlayerName.None)] // a resident, a player whom the server plays, has this name
    public void A_former_role_keeps_its_name_unless_somebody_else_has_it(string name, string left)
    {
        using var session = BeForgotten(Account.Camp with { PlayerName = name });
        session.Tap("saveChoiceYesBtn");
        session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(left, session.Player.playerName);
    }

    [Fact]
    public async Task A_role_goes_on_at_the_new_address_of_its_server()
    {
        string folder = PassingFolder.Make(),
            keysFile = Path.Combine(folder, "keys");
        // Both servers load one key file but open different databases. To the game the second is
        // therefore the same server at another address, though it has no record of the role.
        Task<GameServer> Serve(string database, int firstPlayer) =>
            GameServer.Start(
                new ServerSetup(WireKeys.Load(keysFile), Path.Combine(folder, database))
                {
                    Settings = new()
                    {
                        FirstPlayer = firstPlayer,
                        Zones = [new(Id: "1", "老区"), new(Id: "2", "新区")],
                    },
                }
            );
        Session Play(GameServer server, SessionSetup setup) =>
            new(setup with { Server = new(server.Address, keysFile), StaysAtTitle = true });

        static void Explore(PlayerObj player)
        {
            player.PassAbyssFloors(moreFloors: 5);
            Registry.Account.WinMineFloor(isNightmare: false);
        }

        string save = Directory.CreateDirectory(Path.Combine(folder, "save")).FullName;
        await using (var lost = await Serve("lost.db", firstPlayer: 1))
        {
            using var before = Play(
                lost,
                new()
                {
                    Account = Account.Mid,
                    Prepare = Explore,
                    SaveFolder = save,
                }
            );
            before.Enter();
        }
        await using (var moved = await Serve("older.db", firstPlayer: 7))
        {
            using var session = Play(moved, new() { Account = Account.First, ContinuesFrom = save });
            Assert.True(SlotHome.Read($"{moved.Address}|1")!.Is(SlotHome.In("1"))); // older saves have the address in this form
            session.Tap("enter_btn");
            session.RunUntil(() => Title.saveChoiceMain.Active);
            Assert.Equal("35级", Title.saveChoiceGames[OfYes].level.Text);
            session.Tap("saveChoiceYesBtn");
            session.RunUntil(() => Entrance.HasArrived);
            Assert.Equal(("zd3_7@", 35), (Registry.SavePrefix, session.Player.curLevel));

            // The role's profile goes out only after this delay, so the boards can't be asked
            // sooner; the 2 seconds more let it arrive.
            session.Run(Consts.SecondsUntilProfileIsSent + 2);
            string[] boards =
            [
                "base_city_level",
                "chapter",
                "deep_hole",
                "kuang_dong_floor",
                $"season_level_{Registry.Account.SeasonNumber}",
            ];
            Assert.All(
                boards,
                board =>
                    Assert.Equal(
                        "1",
                        session.AwaitReply(tell => MyHttpUtil.getRank(tell, board, places: 1)).Text("myRankNo")
                    )
            );
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The role of level 10 gets number 7 from the first database. The second one knows nothing of
    /// it and gives 7 to a new role in zone 2, so the slot zd3_7@ changes hands. Back in zone 1 the
    /// player gets number 8, and the old save must be found by its zone, since its number now
    /// points to the wrong role.
    /// </summary>
    [Fact]
    public async Task A_role_is_still_found_in_its_zone_after_another_role_has_got_its_number()
    {
        string folder = PassingFolder.Make(),
            keysFile = Path.Combine(folder, "keys"),
            save = Directory.CreateDirectory(Path.Combine(folder, "save")).FullName;
        Zone[] zones = [new(Id: "1", "老区"), new(Id: "2", "新区")];
        Task<GameServer> Serve(string database) =>
            GameServer.Start(
                new ServerSetup(WireKeys.Load(keysFile), Path.Combine(folder, database))
                {
                    Settings = new() { FirstPlayer = 7, Zones = zones },
                }
            );
        Session Play(GameServer server, Account account) =>
            new(
                new SessionSetup
                {
                    Account = account,
                    SaveFolder = save,
                    Server = new(server.Address, keysFile),
                    StaysAtTitle = true,
                }
            );

        await using (var lost = await Serve("lost.db"))
        {
            using var session = Play(lost, Account.Camp);
            session.Enter();
        }
        await using var restored = await Serve("older.db");
        using (var session = Play(restored, Account.First))
        {
            Title.showServer("2");
            session.Enter();
            Assert.Equal(("zd3_7@", 1), (Registry.SavePrefix, session.Player.curLevel));
        }
        using (var session = Play(restored, Account.First))
        {
            Title.showServer("1");
            session.Tap("enter_btn");
            session.RunUntil(() => Title.saveChoiceMain.Active);
            session.Tap("saveChoiceYesBtn");
            session.RunUntil(() => Entrance.HasArrived);
            Assert.Equal(("zd3_8@", 10), (Registry.SavePrefix, session.Player.curLevel));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task A_role_taken_along_to_another_server_also_stays_on_the_old_one()
    {
        string folder = PassingFolder.Make(),
            save = Directory.CreateDirectory(Path.Combine(folder, "new")).FullName;
        // A server is known by its keys: another name means another key file, while the same
        // database name brings back the same roles.
        string KeysOf(string server) => Path.Combine(folder, server + ".keys");
        Task<GameServer> Serve(string server, string database) =>
            GameServer.Start(
                new ServerSetup(WireKeys.Load(KeysOf(server)), Path.Combine(folder, database + ".db"))
            );
        // The variable save is shared by all calls: each start continues from the folder of the
        // one before, so the order of the calls matters.
        Session Play(GameServer server, string name, Account account)
        {
            string before = save;
            save = Path.Combine(folder, Path.GetRandomFileName()); // the game reads its keys anew only when the folder has changed, so each start gets a new folder
            return new(
                new SessionSetup
                {
                    Account = account,
                    ContinuesFrom = before,
                    SaveFolder = save,
                    Server = new(server.Address, KeysOf(name)),
                    StaysAtTitle = true,
                }
            );
        }
        static void AskToEnter(Session session)
        {
            session.Tap("enter_btn");
            session.RunUntil(() => Title.saveChoiceMain.Active);
        }

        await using (var home = await Serve("home", "home"))
        {
            using (var session = Play(home, "home", Account.Camp))
            {
                session.Enter();
                session.AwaitReply(tell => MyHttpUtil.UploadSave(() => tell(default)));
            }
            await using (var other = await Serve("other", "other"))
            {
                using var session = Play(other, "other", Account.First);
                AskToEnter(session);
                session.Tap("saveChoiceYesBtn");
                session.RunUntil(() => Entrance.HasArrived);
                Assert.Equal(10, session.Player.curLevel);
            }
            // The role was copied to the other server and not moved, so home still lets it in at
            // level 10.
            using (var session = Play(home, "home", Account.First))
            {
                session.Enter();
                Assert.Equal(10, session.Player.curLevel);
            }
        }
        // This is the home database behind a new key file: the game must find its role although
        // the server shows other keys.
        await using (var home = await Serve("new", "home"))
        {
            using var session = Play(home, "new", Account.First);
            session.Enter();
            Assert.Equal(10, session.Player.curLevel);
        }
        await using (var home = await Serve("newest", "home"))
        {
            using var session = Play(home, "newest", Account.First);
            // A known copy of time 1 doesn't match the one on the server, so the game has to ask.
            // The check is in the waiting: the second AskToEnter returns only once the question is
            // open again after Back.
            SaveSlots.NoteKnownCopy(SaveSlots.Of(Title.RolesOnServers[0].id), savedAt: 1);
            AskToEnter(session);
            session.Back();
            AskToEnter(session);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// One session plays both machines. It keeps the records of level 10, uploads a save of level
    /// 12 and puts the old records back, so the server is ahead. With Yes the player goes on at 12
    /// and the 10 is stored; taking the stored save swaps them, so he plays at 10 and the 12 is
    /// stored. With No the numbers change places.
    /// </summary>
    [Theory]
    [InlineData("saveChoiceYesBtn", 12, 10)]
    [InlineData("saveChoiceNoBtn", 10, 12)]
    public void A_player_who_has_played_on_elsewhere_chooses_which_progress_counts(
        string answer,
        int level,
        int replaced
    )
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, StaysAtTitle = true });
        session.Enter();
        var save = session.World.Preferences;
        var here = save.Keys.ToDictionary(key => key, key => save.Get(key));
        session.Skip(TimeSpan.FromHours(1));
        session.Player.curLevel = 12;
        SaveUtil.savePlayerLevel();
        MyHttpUtil.UploadSave();
        session.Run(0.1f);
        // The keys are copied first because Set writes to the store that is being listed. A key
        // that did not exist at the snapshot becomes empty, which reads like a missing record.
        foreach (string key in save.Keys.ToArray())
            save.Set(key, here.GetValueOrDefault(key, ""));
        // The save gets a sitting that the copy lacks. Without it the copy would hold all the
        // sittings of the save and be taken as its continuation, with no question.
        SaveUtil.WriteRecord("Player_Sittings", "sign");
        // The player in memory is still at level 12, so the game must stop without saving him over
        // the restored records.
        session.Kill();

        session.Restart();
        session.Tap("enter_btn");
        session.RunUntil(() => Title.saveChoiceMain.Active);
        Assert.Equal("12级", Title.saveChoiceGames[OfYes].level.Text);
        session.Tap(answer);
        session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(level, session.Player.curLevel);

        session.Restart(away: TimeSpan.FromHours(1));
        session.Tap("uiPauseSaveBtn");
        session.RunUntil(() => Title.uiSaveMain.Active);
        session.Tap("storedSavesBtn");
        session.Tap("UI_StoredSave[0]/takeBtn");
        session.Tap("saveChoiceYesBtn");
        session.Enter();
        Assert.Equal(replaced, session.Player.curLevel);
        Assert.Equal(level, Assert.Single(StoredSaves.All).Played.Level);
    }

    [Fact]
    public void A_computer_that_was_last_used_months_ago_goes_on_with_the_copy_without_a_question()
    {
        const string Sittings = "Player_Sittings";
        using var session = new Session(new SessionSetup { Account = Account.Camp, StaysAtTitle = true });
        session.Enter();
        var save = session.World.Preferences;
        var here = save.Keys.ToDictionary(key => key, key => save.Get(key));
        // Builds |0|1 and so on up to |299. They are added only after the snapshot, so the
        // uploaded copy is 300 sittings further on than the records put back below.
        var later = Enumerable.Range(0, 300).Select(sitting => $"|{sitting}");
        SaveUtil.WriteRecord(Sittings, SaveUtil.ReadRecord(Sittings) + string.Concat(later));
        session.Restart(away: TimeSpan.FromHours(1));
        session.Enter();
        session.Player.curLevel = 12;
        SaveUtil.savePlayerLevel();
        session.AwaitReply(tell => MyHttpUtil.UploadSave(() => tell(default)));
        // The restart has made a new world, so its preferences must be fetched before the snapshot
        // is written into them.
        save = session.World.Preferences;
        foreach (string key in save.Keys.ToArray())
            save.Set(key, here.GetValueOrDefault(key, ""));
        session.Kill();

        session.Restart();
        session.Enter();
        Assert.Equal(12, session.Player.curLevel);
        session.RunUntil(() => Registry.Hud.ToastText.Text.Contains("较早的进度"));
    }

    [Fact]
    public void A_save_that_was_replaced_without_a_question_can_be_taken_back()
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, StaysAtTitle = true });
        session.Enter();
        session.AwaitReply(tell => MyHttpUtil.UploadSave(() => tell(default)));
        // This save shares no sitting with the copy just sent, so the second upload replaces a
        // copy that it doesn't continue. The level 10 must then be among the stored saves, though
        // nobody was asked.
        SaveUtil.WriteRecord("Player_Sittings", "sign");
        session.Player.curLevel = 12;
        SaveUtil.savePlayerLevel();
        session.AwaitReply(tell => MyHttpUtil.UploadSave(() => tell(default)));
        session.Restart(away: TimeSpan.FromHours(1));
        session.Tap("uiPauseSaveBtn");
        session.RunUntil(() => Title.uiSaveMain.Active);
        session.Tap("storedSavesBtn");
        session.Tap("UI_StoredSave[0]/takeBtn");
        session.Tap("saveChoiceYesBtn");
        session.Enter();
        Assert.Equal(10, session.Player.curLevel);
    }

    [Fact]
    public void A_game_that_was_left_running_ends_when_its_player_logs_in_on_another_machine()
    {
        using var session = new Session(Account.Camp);
        // Logging in again gives the account a newer token, as a second machine would. Putting the
        // old one back turns this session into the machine left behind, and its next upload brings
        // up the notice.
        string? here = Request.AccessToken;
        session.AwaitReply(tell => MyHttpUtil.LogInToAccount(tell, errorCallBack: () => { }));
        session.AwaitReply(tell =>
            MyHttpUtil.loginToServer(Registry.ZoneId, entersClosedZone: Noted.No, tell, _ => { })
        );
        Request.AccessToken = here;
        MyHttpUtil.UploadSave();
        session.RunUntil(() => Registry.OpenConfirmation == ConfirmKind.OtherDevice);

        long known = SaveSlots.KnownCopyOf(Registry.SavePrefix);
        session.Run(200);
        MyHttpUtil.UploadSave();
        session.Run(0.1f);
        // If the game still noted new copies, it would take the other machine's copy for its own
        Assert.Equal(known, SaveSlots.KnownCopyOf(Registry.SavePrefix));

        Assert.False(session.World.IsOver);
        session.Back();
        session.RunUntil(() => session.World.IsOver);
    }

    [Fact]
    public void A_strangers_hero_doesnt_come_into_a_save_through_a_link()
    {
        if (OperatingSystem.IsWindows())
            return; // only administrators can make links
        string own = PassingFolder.Make(),
            strangers = PassingFolder.Make();
        foreach (var (folder, account) in new[] { (own, Account.Camp), (strangers, Account.Mid) })
            using (var session = new Session(new SessionSetup { Account = account, SaveFolder = folder }))
            {
                if (folder == strangers)
                    session.Skip(TimeSpan.FromHours(1)); // the times tell the two copies apart
                session.AwaitReply(tell => MyHttpUtil.UploadSave(() => tell(default)));
            }
        const string Login = "desktop_account";
        // Both stores are closed at the end of this block, before the file is deleted and its name
        // goes to the link.
        using (var from = new Preferences(Path.Combine(strangers, "player.db")))
        using (var to = new Preferences(Path.Combine(own, "player.db")))
            to.Set(Login, from.Get(Login)); // so that the stranger's server lets the player in
        File.Delete(Path.Combine(strangers, "player.db"));
        // The stranger's folder now pairs his server, which has a copy at level 35, with the
        // player's own save. Level 10 after Enter means that the copy was not taken over.
        File.CreateSymbolicLink(Path.Combine(strangers, "player.db"), Path.Combine(own, "player.db"));
        using (
            var session = new Session(
                new SessionSetup
                {
                    Account = Account.First,
                    SaveFolder = strangers,
                    StaysAtTitle = true,
                }
            )
        )
        {
            session.Enter();
            Assert.Equal(10, session.Player.curLevel);
        }
        Directory.Delete(own, recursive: true);
        Directory.Delete(strangers, recursive: true);
    }
}
