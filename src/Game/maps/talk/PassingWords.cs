namespace EmberWilds;

/// <summary>
/// What is said in passing on a map: one talk after the other, and none over a scene or behind a window.
/// Who is interrupted says that line again. Who has something to tell waits until no fight is on, and none is a few steps away.
/// </summary>
public sealed class PassingWords
{
    /// <param name="Text">With its colour.</param>
    public readonly record struct Line(string Text, float Seconds);

    /// <summary>Words that somebody else has put there are left standing this long.</summary>
    private const float PatienceSeconds = 4;
    private const float FrameSeconds = 0.05f;

    /// <summary>Who has seen so much of a line has read it, and a short one sooner.</summary>
    private const float ReadShare = 0.5f;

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

    /// <summary>Words of the moment, which are said in a fight, too.</summary>
    public void Add(params Line[] talk)
    {
        if (talk.Length > 0)
            _talks.Add(new Talk(talk, beginsAt: _now + BreathSeconds));
    }

    /// <summary>What he is told, or has to say about a place: nobody would hear it in the midst of a fight.</summary>
    /// <param name="isOutOfSight">He doesn't see what it is about.</param>
    /// <param name="isPlot">Then it is said at once, fight or not. Anything else is kept until he comes by again.</param>
    /// <param name="needsQuiet">Otherwise it is about the very moment.</param>
    /// <param name="whenHeard">Called when the last line has been read.</param>
    /// <param name="whenBegun">Called with the first word, and again if he has to begin anew.</param>
    public void AddChat(
        Line[] talk,
        Func<bool>? isOutOfSight = null,
        bool isPlot = true,
        bool needsQuiet = true,
        Action? whenHeard = null,
        Action? whenBegun = null
    )
    {
        if (talk.Length > 0)
            _talks.Add(
                new Talk(talk, beginsAt: _now + BreathSeconds, needsQuiet, isOutOfSight, isPlot)
                {
                    WhenHeard = whenHeard,
                    WhenBegun = whenBegun,
                }
            );
    }

    /// <summary>Told in a quiet moment like the rest, but whoever is interrupted doesn't begin again.</summary>
    public void AddFleeting(params Line[] talk) =>
        _talks.Add(new Talk(talk, beginsAt: _now + BreathSeconds, needsQuiet: true, isFleeting: true));

    /// <summary>What comes to his mind in a quiet moment, if there is one.</summary>
    public void AddThought(Line line) => AddAside(line, needsQuiet: true);

    /// <summary>What somebody mutters as he comes by.</summary>
    public void AddMutter(Line line) => AddAside(line, needsQuiet: false);

    /// <summary>Nobody waits for it.</summary>
    private void AddAside(Line line, bool needsQuiet) =>
        _talks.Add(new Talk([line], beginsAt: _now + BreathSeconds, needsQuiet, isAside: true));

    /// <summary>A word on what he has just done: whoever is speaking goes on afterwards.</summary>
    public void AddAtOnce(Line line)
    {
        BreakOff();
        _talks.Insert(0, new Talk([line], beginsAt: _now));
    }

    /// <summary>What it was about is over: the rest needn't be said any more.</summary>
    /// <param name="talk">As it was added.</param>
    public void Drop(Line[] talk)
    {
        if (_speaks && _talks[0].Is(talk))
            _speaks = false;
        _talks.RemoveAll(waiting => waiting.Is(talk));
    }

    /// <summary>Somebody else has already something like that to say.</summary>
    public bool AreToCome(Line[] talk) => _talks.Exists(waiting => waiting.Says(talk));

    /// <summary>Stands there when all have spoken, until he walks on or somebody else has something to say.</summary>
    public void AddHint(string text, float seconds) => _hint = new(text, seconds);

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

    private void SayNext(V_Gameing_UI_Root hud)
    {
        for (int i = 0; i < _talks.Count; i++)
        {
            var talk = _talks[i];
            if (talk.IsElsewhere || (talk.NeedsQuiet && !talk.IsLate && !IsQuietFor(talk)))
                continue; // others needn't wait for him
            bool isPolite = HaveStage || talk.HasBegun || Registry.TalkInReach is not { IsAboutToSpeak: true };
            if (!isPolite || _now < talk.BeginsAt)
                return;
            _talks.RemoveAt(i);
            _talks.Insert(0, talk);
            if (!talk.HasBegun)
                talk.WhenBegun?.Invoke();
            Say(hud, talk.Next(_now));
            return;
        }
        bool isBusy = !IsIdle || HaveStage || Registry.CurrentMap is { Fight.IsOn: true };
        if (isBusy || _hint is not { } hint)
            return;
        hud.ShowSpeech(hint.Text, hint.Seconds);
        (_hint, _hintReadAt) = (null, _now + Math.Min(hint.Seconds, HintSeconds));
        (_shownHint, _heardHintAt) = (hud.SpeechText.Text, Registry.Hero.Position);
    }

    /// <summary>The last line may still stand there when a fight breaks out. In the modes the next one is always near.</summary>
    private bool IsQuietFor(Talk talk)
    {
        if (HaveStage || Registry.CurrentMap is not { } map)
            return true;
        if (talk.HasBegun)
            return !map.Fight.IsOn || map.Fight.HasJustBegun;
        if (map.Fight.IsOn)
            return false;
        return !Registry.IsInChapter || !map.Interruptions.AreWithin(talk.SecondsOfQuiet);
    }

    private void Say(V_Gameing_UI_Root hud, Line line)
    {
        float seconds = Math.Max(line.Seconds, ReadingTime.Of(line.Text)),
            toRead = Math.Min(seconds * ReadShare, ReadingTime.AtLeast(line.Text));
        hud.ShowSpeech(line.Text, seconds);
        (_speaks, _readAt, _endsAt) = (true, _now + toRead, _now + seconds - FrameSeconds);
        _shown = _said = hud.SpeechText.Text;
        _shownSince = _now;
    }

    private sealed class Talk(
        Line[] lines,
        float beginsAt,
        bool needsQuiet = false,
        Func<bool>? isOutOfSight = null,
        bool isPlot = true,
        bool isAside = false,
        bool isFleeting = false
    )
    {
        /// <summary>After a longer break nobody knows any more what an answer belongs to.</summary>
        private const float BreakSeconds = 4;

        private int _next;
        private float _pausedAt;

        public float BeginsAt => beginsAt;
        public bool HasBegun => _next > 0;
        public bool IsOver => _next == lines.Length;
        public bool NeedsQuiet => needsQuiet;
        public bool IsAside => isAside;
        public bool IsFleeting => isFleeting;
        public Action? WhenHeard { get; init; }
        public Action? WhenBegun { get; init; }

        /// <summary>He is leaving what he has to hear about.</summary>
        public bool IsLate => isPlot && isOutOfSight?.Invoke() == true;

        /// <summary>It is about something that he doesn't see now.</summary>
        public bool IsElsewhere => !HasBegun && !isPlot && isOutOfSight?.Invoke() == true;

        /// <summary>What is about a place can't wait long: its answer may fall into the first seconds of a fight.</summary>
        public float SecondsOfQuiet
        {
            get
            {
                float seconds = isOutOfSight == null ? 0 : -FightWatch.FirstSeconds;
                for (int i = _next; i < lines.Length - 1; i++)
                    seconds += lines[i].Seconds;
                return Math.Max(seconds, 0) + 1;
            }
        }

        public bool Is(Line[] talk) => lines == talk;

        public bool Says(Line[] talk) => lines.AsSpan().SequenceEqual(talk);

        public Line Next(float now)
        {
            if (HasBegun && now > _pausedAt + BreakSeconds)
                _next--;
            return lines[_next++];
        }

        public void Pause(float now, bool isRead)
        {
            _pausedAt = now;
            if (!isRead)
                _next--;
        }
    }
}
