namespace EmberWilds;

/// <summary>
/// The words that are said in passing on a map, one talk after the other. An interrupted person repeats his line.
/// </summary>
public sealed partial class PassingWords
{
    public readonly record struct Line(string Text, float Seconds);

    /// <summary>How many seconds these words wait while a line from another part of the game is on the screen.</summary>
    private const float PatienceSeconds = 4;
    private const float FrameSeconds = 0.05f;

    /// <summary>How many seconds an exit waits at most for a hint to be read.</summary>
    private const float HintSeconds = 2.5f;

    /// <summary>The hint is hidden once the player has walked this far.</summary>
    private const float StepsFromHint = 3;

    /// <summary>How many seconds pass before new words begin.</summary>
    private const float BreathSeconds = 0.5f;

    /// <summary>The talks that wait. The present one is the first.</summary>
    private readonly List<Talk> _talks = [];
    private Line? _hint;
    private Vector2 _heardHintAt;
    private bool _speaks;
    private float _now,
        _readAt,
        _endsAt,
        _stageUntil,
        _hintReadAt,
        _sceneAt = float.NegativeInfinity,
        _toldAt = float.NegativeInfinity;
    private string _shown = "",
        _said = "",
        _shownHint = "";
    private float _shownSince;

    public bool IsIdle => _talks.TrueForAll(static talk => talk.IsElsewhere);

    /// <summary>Whether the player should listen to what is being said.</summary>
    public bool AreBeingHeard => _speaks && _talks[0].NeedsQuiet;

    public bool AreAtLastLine => _speaks && _talks.TrueForAll(static talk => talk.IsOver || talk.IsElsewhere);

    /// <summary>Whether a dying boss says these words.</summary>
    public bool AreOfFallenBoss { get; set; }

    /// <summary>True while a scene waits for these words.</summary>
    private bool HaveStage => _now < _stageUntil;

    public float SecondsSinceScene => _now - _sceneAt;

    /// <summary>
    /// Tells a scene or the exit whether it has to wait for words. The caller must ask in every frame as long as this
    /// returns true.
    /// </summary>
    public bool HoldUp()
    {
        _stageUntil = _now + BreathSeconds;
        _talks.RemoveAll(static talk => talk is { IsAside: true, HasBegun: false });
        return !IsIdle || _now < _hintReadAt;
    }

    public static IEnumerable<float> HearOut()
    {
        while (Registry.CurrentMap is { } map && map.PassingWords.HoldUp())
            yield return Routines.NextFrame;
    }

    /// <summary>Called when the player leaves the map or lies dead, or when the story jumps to a later time.</summary>
    public void Forget()
    {
        _talks.Clear();
        _speaks = false;
    }

    public void GoOn(float realNow)
    {
        _now = realNow;
        if (Registry.IsPlayerDead || Registry.Hud is not { } hud)
        {
            Forget(); // the player hears the words again when he comes by again
            return;
        }
        bool isScene = hud.isPlayingStory || hud.IsInFilm,
            isHidden = isScene || hud.IsAsideForWindow || hud.HoldsPaper;
        if (isScene)
            (_sceneAt, _hint) = (_now, null);
        if (hud.IsSceneOn)
            _toldAt = _now;
        Look(hud);
        if (hud.HoldsPaper && _speaks && _now >= _readAt)
            hud.HideSpeech(); // otherwise the line would flash up again when the player puts the note away
        if (HasLeftHintBehind)
            hud.HideSpeech();
        if (isHidden || _now >= _endsAt)
            BreakOff();
        // Nobody speaks while the screen is still dark after the player's arrival, or between two talks of a scene
        bool isOver = _now > _toldAt + BreathSeconds,
            isHeard = !isHidden && (HaveStage || isOver) && Registry.Hero is { SecondsLeftInDark: 0 };
        bool isFree = _shown.Length == 0 || _shown == _said || _now > _shownSince + PatienceSeconds;
        if (!_speaks && isHeard && isFree)
            SayNext(hud);
    }

    private bool HasLeftHintBehind =>
        _shownHint.Length > 0
        && _shown == _shownHint
        && _now > _hintReadAt
        && Vector2.Distance(Registry.Hero.Position, _heardHintAt) > StepsFromHint;

    private void BreakOff()
    {
        if (!_speaks)
            return;
        _speaks = false;
        var talk = _talks[0];
        talk.Pause(_now, isRead: _now >= _readAt);
        if (!talk.IsOver && (!talk.IsFleeting || _now >= _endsAt))
            return;
        _talks.RemoveAt(0);
        talk.WhenHeard?.Invoke();
    }

    private void Look(V_Gameing_UI_Root hud)
    {
        string shown = hud.SpeechText.Object.Parent!.Active ? hud.SpeechText.Text : "";
        if (shown == _shown)
            return;
        (_shown, _shownSince) = (shown, _now);
        BreakOff();
    }
}
