namespace EmberWilds;

/// <summary>
/// What is said in passing on a map: one talk after the other, and none over a scene or behind a window.
/// Who is interrupted says it again.
/// </summary>
public sealed class PassingWords
{
    /// <param name="Text">With its colour.</param>
    public readonly record struct Line(string Text, float Seconds);

    /// <summary>Words that somebody else has put there are left standing this long.</summary>
    private const float PatienceSeconds = 4,
        FrameSeconds = 0.05f;

    /// <summary>Who has seen so much of a line has read it.</summary>
    private const float ReadShare = 0.7f;

    private readonly Queue<Line[]> _talks = [];
    private Line? _hint;

    /// <summary>Of the first talk.</summary>
    private int _next;
    private bool _speaks;
    private float _readAt,
        _endsAt;

    /// <summary>What stands there now, and since when; and what was said here last.</summary>
    private string _shown = "",
        _said = "";
    private float _shownSince;

    private static V_Gameing_UI_Root? Hud => Registry.vGameingUIRoot;

    /// <summary>Nobody speaks, or is about to.</summary>
    public bool IsIdle => _talks.Count == 0;

    public void Add(params Line[] talk)
    {
        if (talk.Length > 0)
            _talks.Enqueue(talk);
    }

    /// <summary>Stands there when all have spoken, until somebody else has something to say.</summary>
    public void AddHint(string text, float seconds) => _hint = new(text, seconds);

    /// <summary>Once a frame.</summary>
    public void GoOn(float realNow)
    {
        if (Registry.isGameOver || Hud is not { } hud)
        {
            _talks.Clear(); // he hears it anew when he comes by again
            BreakOff(realNow);
            return;
        }
        bool isHidden = hud.isPlayingStory || hud.IsInFilm || hud.isOpenAnyWindow;
        if (isHidden)
            BreakOff(realNow);
        Look(hud, realNow);
        if (_speaks && realNow < _endsAt)
            return;
        // Of a place that he doesn't see yet nobody speaks
        if (isHidden || hud.IsTelling || Registry.playerViewJs is not { SecondsInDark: 0 })
            return;
        if (_speaks && _next == _talks.Peek().Length)
            BreakOff(realNow);
        bool isFree = _shown.Length == 0 || _shown == _said || realNow > _shownSince + PatienceSeconds;
        if (isFree && _talks.TryPeek(out var talk))
            Say(hud, talk[_next++], realNow);
        else if (isFree && _hint is { } hint)
        {
            hud.showStroyTxt(hint.Text, hint.Seconds);
            _hint = null;
        }
    }

    /// <summary>The talk is over, or begins anew when it was cut short.</summary>
    private void BreakOff(float realNow)
    {
        if (_speaks && _talks.TryPeek(out var talk) && _next == talk.Length && realNow >= _readAt)
            _talks.Dequeue();
        (_next, _speaks) = (0, false);
    }

    private void Look(V_Gameing_UI_Root hud, float realNow)
    {
        string shown = hud.storyTxt.Object.Parent!.Active ? hud.storyTxt.Text : "";
        if (shown == _shown)
            return;
        (_shown, _shownSince) = (shown, realNow);
        if (_speaks && realNow < _endsAt)
            BreakOff(realNow);
    }

    private void Say(V_Gameing_UI_Root hud, Line line, float realNow)
    {
        hud.showStroyTxt(line.Text, line.Seconds);
        (_speaks, _readAt, _endsAt) = (true, realNow + line.Seconds * ReadShare, realNow + line.Seconds - FrameSeconds);
        (_shown, _shownSince) = (hud.storyTxt.Text, realNow);
        _said = _shown;
    }
}
