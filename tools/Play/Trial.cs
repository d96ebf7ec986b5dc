using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>One run while it is played: its game, its player and its camera.</summary>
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

    /// <summary>Who plays; the game's record of him is the <see cref="Session.Player"/>.</summary>
    public TestPlayer Player { get; }

    /// <summary>Also of players that the run has made itself, as after a restart.</summary>
    public int Deaths { get; private set; }

    /// <summary>The maps that it is played on, when there are several.</summary>
    public List<string> Places { get; } = [];

    /// <summary>False leaves the run out of the results: there was nothing new to play.</summary>
    public bool IsReported { get; set; } = true;

    /// <summary>Lines that are printed below the outcome.</summary>
    public List<string> Remarks { get; } = [];

    /// <summary>Prints a line at once, for runs that take many minutes.</summary>
    public required Action<string> Tell { get; init; }

    /// <summary>Of runs whose cost is compared; null for all others.</summary>
    public Measures? Measures { get; set; }

    /// <summary>Null when nobody films.</summary>
    public Film? Film { get; set; }

    /// <summary>Since the run began.</summary>
    public float Seconds => Session.World.Clock.RealNow - _begunAt;

    /// <summary>The player comes to the arena as to any new fight: rested, fed and with a packed bag.</summary>
    public Arena EnterArena()
    {
        Player.PlayUntil(() => !Registry.IsPlayerDead && Registry.OpenChoice == ChooseKind.None);
        var arena = new Arena(Session);
        Provisions.Refill(Session.Player);
        Player.WalksOn = false;
        return arena;
    }

    /// <summary>Plays until something is so, and fails with <paramref name="otherwise"/> when that takes too long.</summary>
    public void Expect(Func<bool> isSo, float withinSeconds, string otherwise)
    {
        float end = Seconds + withinSeconds;
        Player.PlayUntil(() => isSo() || Seconds > end);
        if (!isSo())
            throw Player.Failure(otherwise);
    }

    /// <summary>Takes a picture of the screen, if pictures are wanted.</summary>
    /// <param name="remark">Ends the file's name.</param>
    public void TakePicture(string remark = "")
    {
        if (_pictures != null)
            Session.TakePicture($"{_pictures}-{Seconds:000.0}{(remark.Length > 0 ? "-" : "")}{remark}.png");
    }

    /// <summary>Plays something that needn't be filmed.</summary>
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

    /// <summary>At a frame's end: who has just got up may be struck down before the next one begins.</summary>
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
