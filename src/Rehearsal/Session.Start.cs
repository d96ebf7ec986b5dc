/*
 * Starts, ends and restarts the game of a session, and makes the account it plays with. BeginWorld
 * and EndWorld bracket each game and reset the statics on both sides, so a new world starts
 * without what the last one left there. MakeAccount may run a whole game first, whose result
 * reaches the next one through the save folder and the server. Restart then loads the first scene,
 * and ComeIn gets past the title by running frames until what it waits for has happened.
 */
using System.Text.Json;

namespace EmberWilds.Rehearsal;

public sealed partial class Session
{
    private const string FirstScene = "0_BootScene",
        TesterName = "tester";

    /// <summary>Starts the game again with what was saved, after the time <paramref name="away"/>.</summary>
    public void Restart(TimeSpan away = default)
    {
        EndWorld();
        // The time passes while no world exists: EndWorld has already awaited the replies under
        // way, so they keep the earlier time, and the new game starts at the later one.
        Skip(away);
        BeginWorld();
        World.Scenes.Load(FirstScene);
        ComeIn();
    }

    /// <summary>Ends the game as a power cut does: nothing more is saved.</summary>
    public void Kill()
    {
        const string Save = "player.db*"; // also the files beside the database, which hold its latest changes
        // Read while the game still runs, so that whatever ending it writes to these files is
        // undone below.
        var saved = Directory
            .EnumerateFiles(_folder, Save)
            .ToDictionary(file => file, PassingFolder.ReadShared);
        EndWorld();
        // Files that appeared only while the game ended aren't in the copy, and would otherwise
        // lie beside the restored database.
        foreach (string file in Directory.EnumerateFiles(_folder, Save))
            File.Delete(file);
        foreach (var (file, content) in saved)
            File.WriteAllBytes(file, content);
    }

    /// <summary>Ends the game, and copies its save into a folder.</summary>
    public void Keep(string folder)
    {
        EndWorld();
        PassingFolder.Copy(_folder, folder);
    }

    /// <summary>Waits for the title, and enters the game unless the setup stays at the title.</summary>
    public void ComeIn()
    {
        // With IsQa the field for the account's name may come before the title is ready, and Enter
        // fills it in.
        RunUntil(() => Registry.TitleScene is { IsReady: true } or { inputAccountBg.Active: true });
        if (!Setup.IsQa)
            AwaitTitle();
        if (!Setup.StaysAtTitle)
            Enter();
    }

    public void Enter()
    {
        var title = Registry.TitleScene ?? throw Failure("the title isn't there");
        if (title.inputAccountBg.Active)
        {
            Type(title.inputAccountTxt, TesterName);
            Tap(title.inputAccountOkBtn);
            AwaitTitle();
        }
        Tap(title.EnterKey);
        RunUntil(() => Entrance.HasArrived);
        Frame();
    }

    private void AwaitTitle()
    {
        RunUntil(() => Registry.TitleScene is { IsReady: true });
        if (Registry.TitleScene is { uiNewsMain.Active: true } title)
            Tap(title.uiNewsCloseBtn);
    }

    /// <summary>The account is made in a game of its own, and the session's game loads it from the save.</summary>
    private void MakeAccount()
    {
        int level = Setup.Level ?? Setup.Account.Level;
        // A level 1 player who hasn't played needs no game beforehand. On day 3 he does: the
        // account is made on day 1, and Restart then skips two days.
        if (level == 1 && Setup is { Account.HasPlayed: false, Prepare: null, Day: 1 })
            return;
        BeginWorld();
        LogIn();
        AccountMaker.Make(this, Setup.Account, level);
        Setup.Prepare?.Invoke(Player);
        MyHttpUtil.SendWholeProfile();
        MyHttpUtil.UploadOwnRank();
        Frame();
        EndWorld();
        // Kept only after the world has ended, together with the server's time, at which a later
        // session with the same setup starts its clock.
        MadeAccount.Keep(Setup, _folder, Server.Now);
    }

    private void LogIn()
    {
        if (GdeRootUtil.ItemRoot.Count == 0)
            GdeRootUtil.init();
        if (Setup.IsQa)
            TypedAccount.Read(TesterName).Use();
        else
            (Registry.PlatformAccountId, Registry.PlatformToken) = DesktopAccount.Load(
                _folder,
                World.Preferences
            );
        AccountReply.Apply(
            AwaitReply(tell =>
                MyHttpUtil.LogInToAccount(tell, errorCallBack: () => Log.Error("the account can't log in"))
            )
        );
        string zone = Setup.Settings.Zones[^1].Id;
        ZoneReply.Apply(
            AwaitReply(tell =>
                MyHttpUtil.loginToServer(
                    zone,
                    entersClosedZone: Noted.No,
                    tell,
                    code => Log.Error($"the zone refuses: {code}")
                )
            )
        );
    }

    public JsonElement AwaitReply(Action<Action<JsonElement>> ask)
    {
        JsonElement? reply = null;
        ask(data => reply = data);
        // If the request fails, the reply stays null, so this throws after a second of frames, and
        // the message includes the logged errors.
        RunUntil(() => reply != null, mostSeconds: 1, "the server answers");
        return reply!.Value;
    }

    private void BeginWorld()
    {
        Statics.Reset();
        _world = GameWorld.Make(
            new WorldSetup(Folders.Content, Setup.Seed)
            {
                SaveFolder = _folder,
                WaitsForReplies = true,
                FilesRead = FilesRead,
            }
        );
        _world.Camera.Screen = Setup.Screen;
        Build_Set.is_qa_test_version = Setup.IsQa;
        Server.Serve(_world);
    }

    private void EndWorld()
    {
        // Replies under way still need the world, so they are awaited before it is disposed.
        // Without a world only the statics are reset.
        _world?.Web.AwaitReplies();
        _world?.Dispose();
        _world = null;
        Statics.Reset();
    }
}
