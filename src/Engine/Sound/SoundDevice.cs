/*
 * Plays a stream of sample blocks through one OpenAL source. A fixed set of blocks goes round: Add
 * takes back those that were played, fills a free one and queues it. The caller adds blocks while
 * Waiting is low and then calls Play, which starts the source again if it ran dry. Speaker opens,
 * feeds and disposes of the device on its own thread.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The machine's default sound device, and the blocks of sound that wait for it.</summary>
internal sealed class SoundDevice : IDisposable
{
    private const string Library = "openal";
    /// <summary>
    /// Connected is asked of the device, State, Queued and Played of the source. Playing is an
    /// answer to State, and StereoFloats is the format of the blocks.
    /// </summary>
    private const int Connected = 0x313,
        State = 0x1010,
        Playing = 0x1012,
        Queued = 0x1015,
        Played = 0x1016,
        // AL_DIRECT_CHANNELS_SOFT: left and right reach the speakers as they are
        KeepsSides = 0x1033,
        StereoFloats = 0x10011;

    private readonly nint _device,
        _context;
    private readonly uint _source;
    /// <summary>
    /// Blocks that aren't in the source's queue.
    /// </summary>
    private readonly Stack<uint> _free;

    private SoundDevice(nint device, int mostBlocks)
    {
        _device = device;
        _context = CreateContext(device, wishes: 0);
        // The calls for sources and blocks work on the current context, so this must come before
        // them.
        MakeCurrent(_context);
        MakeSources(count: 1, out _source);
        SetSource(_source, KeepsSides, value: 1);
        uint[] blocks = new uint[mostBlocks];
        MakeBlocks(mostBlocks, blocks);
        _free = new Stack<uint>(blocks);
    }

    /// <summary>Returns null when the machine has no sound device. Opening takes longer than a frame.</summary>
    public static SoundDevice? Open(int mostBlocks)
    {
        // Without a name, OpenAL opens the default device.
        nint device = OpenDevice(name: null);
        return device == 0 ? null : new SoundDevice(device, mostBlocks);
    }

    public bool IsLost
    {
        get
        {
            AskDevice(_device, Connected, size: 1, out int isConnected);
            return isConnected == 0;
        }
    }

    /// <summary>
    /// The queue still counts played blocks until Add takes them off, so they are subtracted: 5
    /// queued and 3 played leave 2.
    /// </summary>
    public int Waiting => Ask(Queued) - Ask(Played);

    /// <summary>Left and right samples take turns.</summary>
    public void Add(float[] samples)
    {
        // Played blocks must leave the queue before they can be filled again.
        for (int played = Ask(Played); played > 0; played--)
        {
            TakeBlock(_source, count: 1, out uint block);
            _free.Push(block);
        }
        // Throws if no block is free, so the caller must keep fewer than mostBlocks waiting.
        uint next = _free.Pop();
        // OpenAL copies the samples, so the caller may reuse the array at once. The size is in
        // bytes, four for each float.
        FillBlock(next, StereoFloats, samples, samples.Length * sizeof(float), SoundPack.SampleRate);
        QueueBlock(_source, count: 1, next);
    }

    /// <summary>The device stops whenever it runs out of blocks.</summary>
    public void Play()
    {
        // Playing a source that already plays would start its queue again from the beginning.
        // After a gap, call Add first, or the played blocks still in the queue would be heard
        // again.
        if (Ask(State) != Playing)
            Play(_source);
    }

    private int Ask(int what)
    {
        AskSource(_source, what, out int answer);
        return answer;
    }

    public void Dispose()
    {
        // A context must not be current when it is destroyed, and it must be gone before its
        // device is closed.
        MakeCurrent(context: 0);
        DestroyContext(_context);
        CloseDevice(_device);
    }

    [DllImport(Library, EntryPoint = "alcOpenDevice")]
    private static extern nint OpenDevice([MarshalAs(UnmanagedType.LPUTF8Str)] string? name);

    [DllImport(Library, EntryPoint = "alcCloseDevice")]
    private static extern byte CloseDevice(nint device);

    [DllImport(Library, EntryPoint = "alcGetIntegerv")]
    private static extern void AskDevice(nint device, int what, int size, out int answer);

    [DllImport(Library, EntryPoint = "alcCreateContext")]
    private static extern nint CreateContext(nint device, nint wishes);

    [DllImport(Library, EntryPoint = "alcDestroyContext")]
    private static extern void DestroyContext(nint context);

    [DllImport(Library, EntryPoint = "alcMakeContextCurrent")]
    private static extern byte MakeCurrent(nint context);

    /// <summary>
    /// The native function expects an array. A reference to a single number does for it as long as
    /// the count is 1, as in QueueBlock and TakeBlock.
    /// </summary>
    [DllImport(Library, EntryPoint = "alGenSources")]
    private static extern void MakeSources(int count, out uint source);

    [DllImport(Library, EntryPoint = "alSourcei")]
    private static extern void SetSource(uint source, int what, int value);

    [DllImport(Library, EntryPoint = "alGetSourcei")]
    private static extern void AskSource(uint source, int what, out int answer);

    [DllImport(Library, EntryPoint = "alSourcePlay")]
    private static extern void Play(uint source);

    [DllImport(Library, EntryPoint = "alGenBuffers")]
    private static extern void MakeBlocks(int count, uint[] blocks);

    [DllImport(Library, EntryPoint = "alBufferData")]
    private static extern void FillBlock(uint block, int format, float[] samples, int bytes, int rate);

    [DllImport(Library, EntryPoint = "alSourceQueueBuffers")]
    private static extern void QueueBlock(uint source, int count, in uint block);

    [DllImport(Library, EntryPoint = "alSourceUnqueueBuffers")]
    private static extern void TakeBlock(uint source, int count, out uint block);
}
