namespace EmberWilds;

public sealed partial class PassingWords
{
    /// <summary>Adds words that are said even in a fight.</summary>
    public void Add(params Line[] talk)
    {
        if (talk.Length > 0)
            _talks.Add(new Talk(talk, beginsAt: _now + BreathSeconds));
    }

    /// <summary>Adds words that the player is told, or that he says about a place.</summary>
    /// <param name="isPlot">
    /// The story needs the words: they are said at once if the player leaves, even in a fight.
    /// </param>
    /// <param name="needsQuiet">The words wait until no fight is on.</param>
    /// <param name="whenBegun">Called at the first word, and again if the talk has to begin anew.</param>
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

    /// <summary>Adds words that wait for a quiet moment, but aren't repeated after an interruption.</summary>
    public void AddFleeting(params Line[] talk) =>
        _talks.Add(new Talk(talk, beginsAt: _now + BreathSeconds, needsQuiet: true, isFleeting: true));

    /// <summary>Adds a thought that waits for a quiet moment.</summary>
    public void AddThought(Line line) => AddAside(line, needsQuiet: true);

    public void AddMutter(Line line) => AddAside(line, needsQuiet: false);

    private void AddAside(Line line, bool needsQuiet) =>
        _talks.Add(new Talk([line], beginsAt: _now + BreathSeconds, needsQuiet, isAside: true));

    /// <summary>Says a line at once. It interrupts the present talk, which goes on afterwards.</summary>
    /// <param name="isAside">Whether no scene waits for the line.</param>
    public void AddAtOnce(Line line, bool isAside = false)
    {
        BreakOff();
        _talks.RemoveAll(waiting => waiting.Says([line]));
        _talks.Insert(0, new Talk([line], beginsAt: _now, isAside: isAside));
    }

    /// <param name="talk">The same array with which the words were added.</param>
    public void Drop(Line[] talk)
    {
        if (_speaks && _talks[0].Is(talk))
            _speaks = false;
        _talks.RemoveAll(waiting => waiting.Is(talk));
    }

    public bool AreToCome(Line[] talk) => _talks.Exists(waiting => waiting.Says(talk));

    /// <summary>Adds a hint.</summary>
    public void AddHint(string text, float seconds) => _hint = new(text, seconds);
}
