using System.Text;

namespace Engine;

// Decides when changes are written to the disk
public sealed partial class Preferences
{
    private const float RetrySeconds = 1;

    private readonly HashSet<string> _unwritten = new(StringComparer.Ordinal);
    private readonly List<Action> _waitingForDisk = [],
        _waitingForEnd = [];

    /// <summary>
    /// The values that come back if the changes of <see cref="ChangeAllOrNothing"/> fail; null outside such changes.
    /// If a text isn't made yet, <c>Due</c> is the function that makes it.
    /// </summary>
    private Dictionary<string, (string? Value, Func<StringBuilder, bool>? Due)>? _before;
    private bool _isInFrame,
        _isCommitting,
        _isClosed;
    private float _secondsToRetry;

    public int CommitCount { get; private set; }

    /// <summary>Called before changes are written, with their keys. What it sets is written in the same commit.</summary>
    public Action<IReadOnlySet<string>>? Committing { get; set; }

    /// <summary>Refused changes wait in memory.</summary>
    public bool IsDiskRefusing { get; private set; }

    internal void BeginFrame() => _isInFrame = true;

    /// <summary>After the disk has refused changes, they are tried again only once a second.</summary>
    internal void EndFrame(float realSeconds)
    {
        MakeAllTexts();
        _isInFrame = false;
        _secondsToRetry -= realSeconds;
        if (IsDiskRefusing && _secondsToRetry > 0)
            Tell(_waitingForEnd);
        else
            WriteUnlessHeld();
    }

    /// <summary>
    /// Calls <paramref name="tell"/> when all changes so far, and the rest of this frame's, are on the disk.
    /// It is never called when they are undone, or when the game ends before the disk has taken them.
    /// </summary>
    public void WhenWritten(Action tell)
    {
        _waitingForDisk.Add(tell);
        WriteUnlessHeld();
    }

    /// <summary>Like <see cref="WhenWritten"/>, but also calls <paramref name="tell"/> if the disk refuses the changes.</summary>
    public void WhenNoChangeIsHalfDone(Action tell)
    {
        _waitingForEnd.Add(tell);
        WriteUnlessHeld();
    }

    /// <summary>Makes many changes as one, outside a frame too. If <paramref name="change"/> throws, all that it has set is undone.</summary>
    public void ChangeAllOrNothing(Action change)
    {
        if (_before != null)
        {
            change();
            return;
        }
        _before = new(StringComparer.Ordinal);
        int waiting = _waitingForDisk.Count;
        try
        {
            change();
        }
        catch
        {
            Undo(_before);
            _waitingForDisk.RemoveRange(waiting, _waitingForDisk.Count - waiting);
            throw;
        }
        finally
        {
            _before = null;
        }
        WriteUnlessHeld();
    }

    private void NoteForUndo(string key) =>
        _before?.TryAdd(key, (Stored(key), _textsToMake.GetValueOrDefault(key)));

    private void Undo(Dictionary<string, (string? Value, Func<StringBuilder, bool>? Due)> before)
    {
        foreach (var (key, (value, due)) in before)
        {
            Put(key, value);
            if (due == null)
                _textsToMake.Remove(key);
            else
                _textsToMake[key] = due;
        }
    }

    private void WriteUnlessHeld()
    {
        if (!_isInFrame && !_isCommitting && _before == null && !_isClosed)
            Write();
    }

    private void Write()
    {
        MakeAllTexts();
        if (_unwritten.Count > 0)
            CompleteCommit();
        if (_unwritten.Count == 0 || TryCommit())
            Tell(_waitingForDisk);
        Tell(_waitingForEnd);
    }

    private void CompleteCommit()
    {
        _isCommitting = true;
        try
        {
            Committing?.Invoke(_unwritten);
        }
        finally
        {
            _isCommitting = false;
        }
    }

    private static void Tell(List<Action> waiting)
    {
        if (waiting.Count == 0)
            return;
        Action[] all = [.. waiting];
        waiting.Clear();
        foreach (var tell in all)
        {
            try
            {
                tell();
            }
            catch (Exception error)
            {
                Log.Error("an action that waited for the save has failed", error);
            }
        }
    }

    /// <summary>While the disk is full the game goes on.</summary>
    private bool TryCommit()
    {
        try
        {
            _file?.Commit(_unwritten, _values);
        }
        catch (IOException refusal)
        {
            if (!IsDiskRefusing)
                Log.Error($"{_unwritten.Count} entries wait for a disk that takes them", refusal);
            (IsDiskRefusing, _secondsToRetry) = (true, RetrySeconds);
            return false;
        }
        _unwritten.Clear();
        IsDiskRefusing = false;
        CommitCount++;
        return true;
    }
}
