namespace EmberWilds;

/// <summary>
/// What is said in passing on a map: one talk after the other, and none over a scene or behind a window.
/// Who is interrupted says that line again. Who has something to tell waits until no fight is on, and none is a few steps away.
/// </summary>
public sealed partial class PassingWords
{
    /// <param name="Text">With its colour.</param>
    public readonly record struct Line(string Text, float Seconds);

    /// <summary>Words that somebody else has put there are left standing this long.</summary>
    private const float PatienceSeconds = 4;
    private const float FrameSeconds = 0.05f;

    /// <summary>The way out waits as long for a hint.</summary>
    private const float HintSeconds = 2.5f;

    /// <summary>Who has gone so far since the hint appeared has read it, and knows his way.</summary>
    private const float StepsFromHint = 3;

    /// <summary>Somebody who stands there may want to speak first.</summary>
    private const float BreathSeconds = 0.5f;

    /// <summary>Whose turn it is stands first.</summary>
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

    /// <summary>What stands there now, and since when; and what was said here last.</summary>
    private string _shown = "",
        _said = "",
        _shownHint = "";
    private float _shownSince;

    /// <summary>Nobody speaks, or is about to.</summary>
    public bool IsIdle => _talks.TrueForAll(static talk => talk.IsElsewhere);

    /// <summary>Somebody is telling him something. What is only muttered in a fight doesn't count.</summary>
    public bool AreBeingHeard => _speaks && _talks[0].NeedsQuiet;

    /// <summary>Nobody has anything to say after what stands there now.</summary>
    public bool AreAtLastLine => _speaks && _talks.TrueForAll(static talk => talk.IsOver || talk.IsElsewhere);

    /// <summary>A boss has fallen and has his last words: what that has earned is told afterwards.</summary>
    public bool AreOfFallenBoss { get; set; }

    /// <summary>Somebody waits until they have spoken, and so they wait for nothing.</summary>
    private bool HaveStage => _now < _stageUntil;

    /// <summary>Since he was told something in the panel or in a film.</summary>
    public float SecondsSinceScene => _now - _sceneAt;

    /// <summary>
    /// A scene that has begun, or the way out, asks this each frame for as long as it waits for them.
    /// What has only come to his mind, or is only muttered, is forgotten over it.
    /// </summary>
    /// <returns>True while something is still being said that it has to wait for.</returns>
    public bool MustFinishFirst()
    {
        _stageUntil = _now + BreathSeconds; // what is added later begins no sooner
        _talks.RemoveAll(static talk => talk is { IsAside: true, HasBegun: false });
        return !IsIdle || _now < _hintReadAt;
    }

    /// <summary>The wait of a scene or a way out until all have spoken, on whatever map he is by then.</summary>
    public static IEnumerable<float> HearOut()
    {
        while (Registry.CurrentMap is { } map && map.PassingWords.MustFinishFirst())
            yield return Routines.NextFrame;
    }

    /// <summary>Time has passed, or he is elsewhere: what was still to be said belongs to before.</summary>
    public void Forget()
    {
        _talks.Clear();
        _speaks = false;
    }

    /// <summary>Once a frame.</summary>
    public void GoOn(float realNow)
    {
        _now = realNow;
        if (Registry.IsPlayerDead || Registry.Hud is not { } hud)
        {
            Forget(); // he hears it anew when he comes by again
            return;
        }
        bool isScene = hud.isPlayingStory || hud.IsInFilm,
            isHidden = isScene || hud.IsAsideForWindow || hud.HoldsPaper;
        if (isScene)
            (_sceneAt, _hint) = (_now, null); // he has found the way
        if (hud.IsSceneOn) // also while a scene only has the controls, before and between its talks
            _toldAt = _now;
        Look(hud);
        if (hud.HoldsPaper && _speaks && _now >= _readAt)
            hud.HideSpeech(); // or it would flash up again when he puts the sheet away
        if (HasLeftHintBehind)
            hud.HideSpeech();
        if (isHidden || _now >= _endsAt)
            BreakOff();
        // Of a place that he doesn't see yet nobody speaks
        // A talk may be followed by more of its scene: nobody speaks in between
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

    /// <summary>Also at the end of a line.</summary>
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
