using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

public sealed class Trial : IDisposable
{
    private const float PictureEverySeconds = 3;

    private readonly string? _pictures;
    private readonly float _begunAt;
    private float _nextPictureAt = PictureEverySeconds;
    private bool _isDead = Registry.IsPlayerDead;

    public Trial(Session session, Run run, string? folder)
    {
        Name = run.Name;
        Session = session;
        Player = new TestPlayer(session);
        _begunAt = session.World.Clock.RealNow;
        session.FrameTook += CountDeaths;
        if (folder == null)
            return;
        Directory.CreateDirectory(folder);
        _pictures = Path.Combine(
            folder,
            $"{run.Name}-{(run.Seed is { } seed ? $"seed{seed}-" : "")}{run.Setup.FramesASecond:0}fps"
        );
        if (!run.AsksForPictures)
            session.BeforeFrame += ShootNowAndThen;
    }

    public string Name { get; }
    public Session Session { get; }

    /// <summary>The test player.</summary>
    public TestPlayer Player { get; }

    /// <summary>Also counts the deaths of test players that the run adds.</summary>
    public int Deaths { get; private set; }

    public List<string> Places { get; } = [];

    public bool IsReported { get; set; } = true;

    /// <summary>Printed below the outcome.</summary>
    public List<string> Remarks { get; } = [];

    /// <summary>Prints a line at once, for runs that take many minutes.</summary>
    public required Action<string> Tell { get; init; }

    /// <summary>Null for runs that don't compare what they cost the player.</summary>
    public Measures? Measures { get; set; }

    public Film? Film { get; set; }

    public float Seconds => Session.World.Clock.RealNow - _begunAt;

    /// <summary>Brings the player into the arena, rested, fed and fully supplied.</summary>
    public Arena EnterArena()
    {
        Player.PlayUntil(() => !Registry.IsPlayerDead && Registry.OpenChoice == ChooseKind.None);
        var arena = new Arena(Session);
        Provisions.Refill(Session.Player);
        Player.WalksOn = false;
        return arena;
    }

    /// <summary>Fails with <paramref name="otherwise"/> if it takes too long until the condition is true.</summary>
    public void Expect(Func<bool> isSo, float withinSeconds, string otherwise)
    {
        float end = Seconds + withinSeconds;
        Player.PlayUntil(() => isSo() || Seconds > end);
        if (!isSo())
            throw Player.Failure(otherwise);
    }

    /// <param name="remark">The end of the file's name.</param>
    public void TakePicture(string remark = "")
    {
        if (_pictures != null)
            Session.TakePicture($"{_pictures}-{Seconds:000.0}{(remark.Length > 0 ? "-" : "")}{remark}.png");
    }

    public void LookAway(Action play)
    {
        if (Film == null)
            play();
        else
            Film.LookAway(play);
    }

    public void Dispose()
    {
        Session.FrameTook -= CountDeaths;
        Session.BeforeFrame -= ShootNowAndThen;
        Film?.Dispose();
    }

    /// <summary>Counts deaths at the end of each frame.</summary>
    private void CountDeaths(Work _)
    {
        if (Registry.IsPlayerDead && !_isDead)
            Deaths++;
        _isDead = Registry.IsPlayerDead;
    }

    private void ShootNowAndThen()
    {
        if (Seconds < _nextPictureAt)
            return;
        _nextPictureAt += PictureEverySeconds;
        TakePicture();
    }
}
