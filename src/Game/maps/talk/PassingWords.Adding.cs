namespace EmberWilds;

// Who has something to say puts it here
public sealed partial class PassingWords
{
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

    /// <summary>What comes to mind in a quiet moment, if there is one.</summary>
    public void AddThought(Line line) => AddAside(line, needsQuiet: true);

    /// <summary>What somebody mutters as he comes by.</summary>
    public void AddMutter(Line line) => AddAside(line, needsQuiet: false);

    /// <summary>Nobody waits for it.</summary>
    private void AddAside(Line line, bool needsQuiet) =>
        _talks.Add(new Talk([line], beginsAt: _now + BreathSeconds, needsQuiet, isAside: true));

    /// <summary>A word on what he has just done: whoever is speaking goes on afterwards.</summary>
    /// <param name="isAside">Nobody waits for it.</param>
    public void AddAtOnce(Line line, bool isAside = false)
    {
        BreakOff();
        _talks.RemoveAll(waiting => waiting.Says([line])); // he was about to say it of the same thing
        _talks.Insert(0, new Talk([line], beginsAt: _now, isAside: isAside));
    }

    /// <summary>What it was about is over: the rest needn't be said.</summary>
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
}
