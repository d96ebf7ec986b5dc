namespace EmberWilds;

/// <summary>
/// What is said in passing on a map: one talk after the other, and none over a scene or behind a window.
/// Who is interrupted says that line again.
/// </summary>
public sealed class PassingWords
{
    /// <param name="Text">With its colour.</param>
    public readonly record struct Line(string Text, float Seconds);

    /// <summary>Words that somebody else has put there are left standing this long.</summary>
    private const float PatienceSeconds = 4,
        FrameSeconds = 0.05f;

    /// <summary>Who has seen so much of a line has read it.</summary>
    private const float ReadShare = 0.5f;

    /// <summary>Somebody who stands there may want to speak first.</summary>
    private const float BreathSeconds = 0.5f;

    /// <summary>Who wants to chat waits no longer than this for the end of a fight.</summary>
    private const float FightSeconds = 25;

    private readonly LinkedList<Talk> _talks = [];
    private Line? _hint;
    private bool _speaks;
    private float _now,
        _readAt,
        _endsAt,
        _sceneAt = float.NegativeInfinity,
        _toldAt = float.NegativeInfinity;

    /// <summary>What stands there now, and since when; and what was said here last.</summary>
    private string _shown = "",
        _said = "";
    private float _shownSince;

    private static V_Gameing_UI_Root? Hud => Registry.vGameingUIRoot;

    /// <summary>Nobody speaks, or is about to.</summary>
    public bool IsIdle => _talks.Count == 0;

    /// <summary>Somebody has begun, and not finished yet.</summary>
    public bool IsInTalk => _talks.First is { Value.HasBegun: true };

    /// <summary>A scene that has begun holds its breath until they have spoken.</summary>
    public bool HaveStage { get; set; }

    /// <summary>Since he was told something in the panel or in a film.</summary>
    public float SecondsSinceScene => _now - _sceneAt;

    public void Add(params Line[] talk)
    {
        if (talk.Length > 0)
            _talks.AddLast(new Talk(talk, beginsAt: _now + BreathSeconds));
    }

    /// <summary>Somebody who wouldn't talk to him in the midst of a fight.</summary>
    /// <param name="isLate">He is leaving what it is about.</param>
    public void AddChat(Line[] talk, Func<bool>? isLate = null)
    {
        if (talk.Length > 0)
            _talks.AddLast(new Talk(talk, beginsAt: _now + BreathSeconds, waitsUntil: _now + FightSeconds, isLate));
    }

    /// <summary>A word on what he has just done: whoever is speaking goes on afterwards.</summary>
    public void AddAtOnce(Line line)
    {
        BreakOff();
        _talks.AddFirst(new Talk([line], beginsAt: _now));
    }

    /// <summary>Stands there when all have spoken, until somebody else has something to say.</summary>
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
        if (Registry.isGameOver || Hud is not { } hud)
        {
            Forget(); // he hears it anew when he comes by again
            return;
        }
        bool isScene = hud.isPlayingStory || hud.IsInFilm,
            isHidden = isScene || hud.isOpenAnyWindow;
        if (isScene)
            _sceneAt = _now;
        if (hud.IsTelling)
            _toldAt = _now;
        Look(hud);
        if (isHidden || _now >= _endsAt)
            BreakOff();
        // Of a place that he doesn't see yet nobody speaks
        // A talk may be followed by more of its scene: nobody speaks in between
        bool isOver = _now > _toldAt + BreathSeconds,
            isHeard = !isHidden && (HaveStage || isOver) && Registry.playerViewJs is { SecondsInDark: 0 };
        bool isFree = _shown.Length == 0 || _shown == _said || _now > _shownSince + PatienceSeconds;
        if (!_speaks && isHeard && isFree)
            SayNext(hud);
    }

    /// <summary>Also at the end of a line.</summary>
    private void BreakOff()
    {
        if (!_speaks)
            return;
        _speaks = false;
        var talk = _talks.First!.Value;
        talk.Pause(_now, isRead: _now >= _readAt);
        if (talk.IsOver)
            _talks.RemoveFirst();
    }

    private void Look(V_Gameing_UI_Root hud)
    {
        string shown = hud.storyTxt.Object.Parent!.Active ? hud.storyTxt.Text : "";
        if (shown == _shown)
            return;
        (_shown, _shownSince) = (shown, _now);
        BreakOff();
    }

    private void SayNext(V_Gameing_UI_Root hud)
    {
        if (_talks.First is { Value: var talk } first)
        {
            if (talk.MayWait(_now) && Registry.curVMapService_Main is { Fight.IsOn: true })
            {
                _talks.Remove(first);
                _talks.AddLast(first); // others needn't wait for him
                return;
            }
            bool isPolite = talk.HasBegun || Registry.TalkInReach is not { IsAboutToSpeak: true };
            if (isPolite && _now >= talk.BeginsAt)
                Say(hud, talk.Next(_now));
        }
        else if (_hint is { } hint)
        {
            hud.showStroyTxt(hint.Text, hint.Seconds);
            _hint = null;
        }
    }

    private void Say(V_Gameing_UI_Root hud, Line line)
    {
        hud.ShowSpeech(line.Text, line.Seconds);
        (_speaks, _readAt, _endsAt) = (true, _now + line.Seconds * ReadShare, _now + line.Seconds - FrameSeconds);
        _shown = _said = hud.storyTxt.Text;
        _shownSince = _now;
    }

    private sealed class Talk(Line[] lines, float beginsAt, float waitsUntil = 0, Func<bool>? isLate = null)
    {
        /// <summary>After a longer break nobody knows any more what an answer belongs to.</summary>
        private const float BreakSeconds = 4;

        private int _next;
        private float _pausedAt;

        public float BeginsAt => beginsAt;
        public bool HasBegun => _next > 0;
        public bool IsOver => _next == lines.Length;

        public bool MayWait(float now) => now < waitsUntil && !HasBegun && isLate?.Invoke() != true;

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
