/*
 * Starts the game several times on one save folder with set clocks, one of them years ahead, and
 * checks which save the player ends up with. Play sets the save file's last write time, lets
 * SaveBeforeLeap.Look judge the folder, starts the session and hands over the result in the static
 * SaveBeforeLeap.Offered. The sessions of a test share one player.db, so each is disposed before
 * the next one starts.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests saves after the machine's clock was years ahead for one start of the game.</summary>
public sealed class SaveBeforeLeapTests : IDisposable
{
    /// <summary>
    /// Right is one day after Before but almost four years before Wrong, so the third start finds a
    /// save written in its own future.
    /// </summary>
    private static readonly DateTime Before = new(2026, 3, 2, 20, 0, 0),
        Wrong = new(2030, 1, 1, 9, 0, 0),
        Right = new(2026, 3, 3, 20, 0, 0);

    private readonly string _folder = PassingFolder.Make();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>Starts a game at the time <paramref name="now"/>, with a save that was last written at the time <paramref name="last"/>.</summary>
    private Session Play(DateTime now, DateTime last, Account? account = null, int? level = null)
    {
        // Game times are eight hours ahead of UTC, so 20:00 becomes 12:00. The default DateTime
        // can't go back eight hours and would throw, so it suits only a first start, with no file
        // to date and nothing that asks for the time.
        static DateTime InGreenwich(DateTime time) =>
            DateTime.SpecifyKind(time.AddHours(-8), DateTimeKind.Utc);

        string save = Path.Combine(_folder, "player.db");
        if (File.Exists(save))
            File.SetLastWriteTimeUtc(save, InGreenwich(last));
        var offered = SaveBeforeLeap.Look(_folder, InGreenwich(now), () => InGreenwich(last));
        var session = new Session(
            new SessionSetup
            {
                Account = account ?? Account.First,
                Level = level,
                SaveFolder = _folder,
                Date = now,
                StaysAtTitle = true,
            }
        );
        SaveBeforeLeap.Offered = offered;
        return session;
    }

    [Theory]
    [InlineData("saveChoiceYesBtn", 1)]
    [InlineData("saveChoiceNoBtn", 38)]
    public void The_player_chooses_between_the_saves_before_and_after_a_leap_and_the_other_one_is_kept(
        string key,
        int season
    )
    {
        using (var session = Play(Before, last: default, Account.Mid))
        {
            session.Enter();
            Assert.Equal(1, Registry.Account.SeasonNumber);
        }
        using (var session = Play(Wrong, last: Before))
        {
            session.Enter();
            session.Run(1);
        }
        using (var session = Play(Right, last: Wrong))
        {
            session.Tap("enter_btn");
            session.RunUntil(() => Registry.TitleScene!.saveChoiceMain.Active);
            session.Tap(key);
            // The offer must outlast the tap exactly when the choice has ended the session. End
            // comes after Dispose, when the session is done with the save.
            var chosen = SaveBeforeLeap.Offered;
            Assert.Equal(chosen != null, session.World.IsOver);
            session.Dispose();
            chosen?.End();
        }
        using (var session = Play(Right, last: Wrong))
        {
            session.Enter();
            Assert.Equal(season, Registry.Account.SeasonNumber);
            // Both saves are at level 35, so the season shows which one is played, and this line
            // that one other was kept.
            Assert.Equal(35, Assert.Single(StoredSaves.All).Played.Level);
        }
    }

    [Theory]
    [InlineData(35, false, null)] // Enter gives no answer: no experience was gained, but the player may have got gifts
    [InlineData(35, true, false)]
    [InlineData(Consts.TopLevel, true, null)] // nobody gains experience at the top level, so the game can't tell
    public void The_Enter_key_gives_only_the_answer_that_costs_no_progress(
        int level,
        bool fights,
        bool? goesBack
    )
    {
        using (var session = Play(Before, last: default, Account.Mid, level))
            session.Enter();
        using (var session = Play(Wrong, last: Before))
        {
            session.Enter();
            if (fights)
                session.Player.GainExp(amount: 10, ExperienceFrom.Kill);
            session.Run(1);
        }
        using (var session = Play(Right, last: Wrong))
        {
            session.Tap("enter_btn");
            session.RunUntil(() => Registry.TitleScene!.saveChoiceMain.Active);
            session.Run(1);
            session.Press(Key.Enter);
            session.Run(1);
            bool isAsked = Registry.TitleScene is { saveChoiceMain.Active: true };
            // Null stands for a question still open, true for a session that ended to go back,
            // false for one that goes on.
            Assert.Equal(goesBack, isAsked ? null : session.World.IsOver);
        }
    }

    [Fact]
    public void A_damaged_note_about_a_leap_is_ignored()
    {
        File.WriteAllText(Path.Combine(_folder, "player.db"), "");
        Directory.CreateDirectory(Path.Combine(_folder, "before-leap"));
        // These are all digits, but 2000 of them overflow any built-in integer type, and Look must
        // give null rather than throw.
        File.WriteAllText(Path.Combine(_folder, "before-leap", "leap.txt"), new string('7', 2000));
        Assert.Null(SaveBeforeLeap.Look(_folder, DateTime.UtcNow, () => DateTime.UtcNow));
    }
}
