using System.Text.RegularExpressions;

namespace EmberWilds.Rehearsal;

/// <summary>
/// Damages the save of a grown account at random, and starts the game with it. The player must be able to enter the
/// game, and must be told of the damage.
/// </summary>
public sealed partial class DamagedStarts : IDisposable
{
    private const string Save = "player.db";

    private readonly string _kept = PassingFolder.Make();
    private readonly byte[] _whole;
    private readonly Account _account;

    public DamagedStarts(Account account)
    {
        _account = account;
        using (new Session(new SessionSetup { Account = account, SaveFolder = _kept }))
            MyHttpUtil.UploadSave();
        _whole = File.ReadAllBytes(Path.Combine(_kept, Save));
    }

    /// <param name="Faults">Empty if nothing went wrong.</param>
    public sealed record Outcome(string Damage, string Said, int Level, IReadOnlyList<string> Faults);

    /// <summary>The seed decides about the damage and about the player's answers.</summary>
    public Outcome Play(int seed)
    {
        var random = new Random(seed);
        byte[] damaged = FileDamage.Random(_whole, random, out string damage);
        File.WriteAllBytes(Path.Combine(_kept, Save), damaged);
        var said = new List<string>();
        var setup = new SessionSetup
        {
            Account = Account.First, // keeps the session from making an account, since the folder already has one
            ContinuesFrom = _kept,
            Date = SessionSetup.UsualOpening.AddDays(1),
            StaysAtTitle = true,
        };
        try
        {
            using var session = new Session(setup);
            session.Tap("enter_btn");
            session.RunUntil(() =>
                Entrance.HasArrived || Registry.TitleScene is { saveChoiceMain.Active: true }
            );
            while (Registry.TitleScene is { saveChoiceMain.Active: true } title)
            {
                bool isYes = !title.saveChoiceNoBtn.Object.Active || random.Next(2) == 0;
                var answer = isYes ? title.saveChoiceYesBtn : title.saveChoiceNoBtn;
                said.Add($"{title.saveChoiceTxt.Text.Replace("\n", " ")} [{answer.Text}]");
                session.Tap(answer);
                session.RunUntil(() =>
                    Entrance.HasArrived || Registry.TitleScene is { saveChoiceMain.Active: true }
                );
            }
            session.Run(seconds: 1);
            int level = session.Player.curLevel;
            var faults = session.TakeErrors().Where(error => !IsMeant().IsMatch(error)).ToList();
            if (said.Count == 0 && level != _account.Level)
                faults.Add("he has lost levels without a word");
            if (said.Count == 0 && session.World.Preferences.Has(Preferences.DamageKey))
                faults.Add("nobody has told him of the damage");
            return new(damage, string.Join(" ", said), level, faults);
        }
        catch (RehearsalException failure)
        {
            return new(damage, string.Join(" ", said), Level: 0, [failure.Message]);
        }
    }

    /// <summary>Log entries that are expected: those about the damage itself, and about items that were lost with it.</summary>
    [GeneratedRegex("is damaged|怪物罐头|itemInfoArr")]
    private static partial Regex IsMeant();

    public void Dispose() => Directory.Delete(_kept, recursive: true);
}
