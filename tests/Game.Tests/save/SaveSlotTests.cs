using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>The server and the save disagree about how far the player has come.</summary>
public sealed class SaveSlotTests
{
    private static MainGame_1 Title => Registry.mainGame!;

    /// <summary>He began at level 1, although his save was whole.</summary>
    [Theory]
    [InlineData("saveChoiceYesBtn", 10)]
    [InlineData("saveChoiceNoBtn", 1)]
    public void A_role_that_the_server_has_forgotten_can_go_on(string answer, int level)
    {
        string folder = PassingFolder.Make();
        new Session(new SessionSetup { Account = Account.Camp, Folder = folder }).Dispose();
        Directory.Delete(Path.Combine(folder, "server"), recursive: true);
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.First,
                Kept = folder,
                Settings = new() { FirstPlayer = 7 },
                Date = SessionSetup.UsualOpening.AddDays(1),
                StaysAtTitle = true,
            }
        );
        Directory.Delete(folder, recursive: true);
        session.Tap("enter_btn");
        session.RunUntil(() => Title.saveChoiceMain.Active);
        Assert.Contains("10级", Title.saveChoiceTxt.Text);
        session.Tap(answer);
        session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(("zd3_7@", level), (Registry.save_local_key, session.Player.curLevel));
        session.Restart();
        session.Enter();
        Assert.Equal(level, session.Player.curLevel);
    }

    /// <summary>An old machine put its own progress in the place of the newer one.</summary>
    [Theory]
    [InlineData("saveChoiceYesBtn", 12)]
    [InlineData("saveChoiceNoBtn", 10)]
    public void Who_has_played_on_elsewhere_chooses_which_progress_counts(string answer, int level)
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, StaysAtTitle = true });
        session.Enter();
        var save = session.World.Preferences;
        var here = save.Keys.ToDictionary(key => key, key => save.Get(key));
        session.Skip(TimeSpan.FromHours(1));
        session.Player.curLevel = 12;
        SaveUtil.savePlayerLevel();
        MyHttpUtil.updateAllPlayerData();
        session.Run(0.1f);
        foreach (string key in save.Keys.ToArray())
            save.Set(key, here.GetValueOrDefault(key, ""));
        session.Kill();

        session.Restart();
        session.Tap("enter_btn");
        session.RunUntil(() => Title.saveChoiceMain.Active);
        Assert.Contains("12级", Title.saveChoiceTxt.Text);
        session.Tap(answer);
        session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(level, session.Player.curLevel);
    }

    [Fact]
    public void A_machine_that_was_left_running_ends_when_its_player_logs_in_elsewhere()
    {
        using var session = new Session(Account.Camp);
        string? here = Request.AccessToken;
        session.Hear(tell => MyHttpUtil.aLogin(tell, () => { }));
        session.Hear(tell => MyHttpUtil.loginToServer(Registry.userZoneId, "0", tell, _ => { }));
        Request.AccessToken = here;
        MyHttpUtil.updateAllPlayerData();
        session.RunUntil(() => Registry.gb_cur_twice_ok_type == ConfirmKind.OtherDevice);
    }
}
