namespace Engine;

/// <summary>
/// The order in which a piece of music is played.
/// Its sections take turns: after each comes another one that wasn't heard lately.
/// A piece with one section is a loop.
/// </summary>
public sealed class MusicTurns(int[] sections, int length, Chance chance)
{
    /// <summary>The number of sound frames (one sample for each ear) in which one section fades into the next.</summary>
    private const int FadeFrames = SoundPack.SampleRate / 20;

    private readonly int[] _heardAt = [1, .. new int[sections.Length - 1]]; // the first section counts as heard, since the piece begins with it
    private int _section,
        _next = -1,
        _turns = 1;

    public int Frame { get; private set; }

    /// <summary>The sound frame that fades in.</summary>
    public int ComingFrame { get; private set; }

    public float ShareOfComing { get; private set; }

    private int End => _section + 1 < sections.Length ? sections[_section + 1] : length;

    public void Step()
    {
        int left = End - ++Frame;
        if (left == 0)
        {
            (_section, _next) = (Next, -1);
            Frame = sections[_section];
            _heardAt[_section] = ++_turns;
        }
        ShareOfComing = left is > 0 and < FadeFrames ? 1 - (float)left / FadeFrames : 0;
        if (ShareOfComing > 0)
            ComingFrame = (sections[Next] - left + length) % length; // the frames before a section's start lead into it
    }

    private int Next => _next >= 0 ? _next : _next = Choose();

    private int Choose()
    {
        int[] rested = [.. Enumerable.Range(0, sections.Length).OrderBy(section => _heardAt[section])];
        return rested[chance.Range(0, (rested.Length + 1) / 2)];
    }
}
