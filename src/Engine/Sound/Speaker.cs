/*
 * Runs a thread that opens the sound device, keeps a few mixed blocks queued, and looks for a
 * device again when there is none or it was lost. FeedDevices handles opening and waiting, Feed
 * runs while a device works, and Fill mixes what is missing. While Plays is false, Sounds.Frame
 * moves the mixer on instead.
 */
namespace Engine;

/// <summary>
/// Hands the mix to the machine's sound device, a little ahead of what is heard. It has a thread of its own, so that
/// the sound doesn't stop during a long frame.
/// </summary>
internal sealed class Speaker : IDisposable
{
    private const int FewestBlocks = 2,
        MostBlocks = 8;

    /// <summary>In milliseconds.</summary>
    private const int ShortestWait = 2000,
        LongestWait = 32000;
    private static readonly TimeSpan TimeBetweenLooks = TimeSpan.FromMilliseconds(4);

    private readonly Mixer _mixer;
    /// <summary>
    /// Reused for every block: two floats for each frame.
    /// </summary>
    private readonly float[] _block = new float[2 * Mixer.BlockFrames];
    private readonly ManualResetEvent _end = new(false);
    private readonly Thread _thread;
    /// <summary>
    /// Written by the sound thread and read by the game's, hence volatile.
    /// </summary>
    private volatile bool _plays;
    private int _blocks = FewestBlocks,
        _looksSinceGap;

    public Speaker(Mixer mixer)
    {
        _mixer = mixer;
        _thread = new Thread(Run)
        {
            Name = "sound",
            IsBackground = true,
            Priority = ThreadPriority.Highest,
        };
        _thread.Start();
    }

    public bool Plays => _plays;

    private void Run()
    {
        try
        {
            FeedDevices();
        }
        catch (DllNotFoundException missing)
        {
            // Without the library the thread ends here and Plays stays false. Uncaught, the
            // exception would end the game.
            Log.Error("the game stays silent", missing);
        }
    }

    private void FeedDevices()
    {
        int wait = ShortestWait;
        do
        {
            using var device = SoundDevice.Open(MostBlocks);
            // Doubles before the first wait, so failures wait 4, 8, 16 and then 32 seconds. The
            // device is disposed of before each wait, and Dispose cuts the wait short.
            if (device == null)
                wait = Math.Min(2 * wait, LongestWait);
            else
            {
                Feed(device);
                wait = ShortestWait;
            }
        } while (!_end.WaitOne(wait));
    }

    private void Feed(SoundDevice device)
    {
        _plays = true;
        Fill(device, waiting: 0);
        while (!_end.WaitOne(TimeBetweenLooks) && !device.IsLost)
        {
            int waiting = device.Waiting;
            // Comes before Fill, so that an added block is filled at once.
            Adapt(waiting);
            Fill(device, waiting);
        }
        _plays = false;
    }

    private void Fill(SoundDevice device, int waiting)
    {
        for (; waiting < _blocks; waiting++)
        {
            _mixer.Mix(_block);
            device.Add(_block);
        }
        device.Play();
    }

    /// <summary>
    /// No waiting block means a gap, so one more is kept from now on. After every 2500 looks
    /// without a gap, at least ten seconds, one fewer is kept.
    /// </summary>
    private void Adapt(int waiting)
    {
        const int CalmLooks = 2500;
        if (waiting == 0)
            (_blocks, _looksSinceGap) = (Math.Min(_blocks + 1, MostBlocks), 0);
        else if (++_looksSinceGap % CalmLooks == 0)
            _blocks = Math.Max(_blocks - 1, FewestBlocks);
    }

    public void Dispose()
    {
        _end.Set();
        // The thread waits on _end, so it must be over before _end is disposed of.
        _thread.Join();
        _end.Dispose();
    }
}
