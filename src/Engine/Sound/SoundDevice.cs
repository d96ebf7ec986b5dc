using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The machine's own choice of a sound device, and the sound that waits for it.</summary>
internal sealed class SoundDevice : IDisposable
{
    /// <summary>The device takes so many frames at once.</summary>
    public const int Portion = 2048;

    private const uint SoundPart = 0x10;
    private const ushort Floats = 0x8120;
    private const int Lost = 0;

    [StructLayout(LayoutKind.Sequential)]
    private struct Form
    {
        public int Rate;
        public ushort Numbers;
        public byte Channels,
            Silence;
        public ushort Frames,
            Padding;
        public uint Size;
        public nint Callback,
            Data;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SwitchPart(uint part);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int CountDevices(int areForRecording);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate uint OpenDevice(nint name, int isForRecording, in Form wanted, nint got, int mayDiffer);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void PauseDevice(uint device, int isPaused);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int AskDevice(uint device);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int QueueSamples(uint device, float[] samples, int bytes);

    private static readonly SwitchPart? Begin = WindowSystem.Function<SwitchPart>("SDL_InitSubSystem"),
        End = WindowSystem.Function<SwitchPart>("SDL_QuitSubSystem");
    private static readonly CountDevices? Count = WindowSystem.Function<CountDevices>("SDL_GetNumAudioDevices");
    private static readonly OpenDevice? OpenOne = WindowSystem.Function<OpenDevice>("SDL_OpenAudioDevice");
    private static readonly PauseDevice? Pause = WindowSystem.Function<PauseDevice>("SDL_PauseAudioDevice");
    private static readonly AskDevice? State = WindowSystem.Function<AskDevice>("SDL_GetAudioDeviceStatus"),
        Queued = WindowSystem.Function<AskDevice>("SDL_GetQueuedAudioSize");
    private static readonly QueueSamples? Queue = WindowSystem.Function<QueueSamples>("SDL_QueueAudio");

    private readonly uint _number;

    private SoundDevice(uint number) => _number = number;

    /// <summary>Null on a machine without one. Takes longer than a frame.</summary>
    public static SoundDevice? Open()
    {
        if (Begin == null || Begin(SoundPart) != 0)
            return null;
        var wanted = new Form
        {
            Rate = SoundPack.Rate,
            Numbers = Floats,
            Channels = 2,
            Frames = Portion,
        };
        uint number = Count!(0) > 0 ? OpenOne!(0, 0, wanted, 0, 0) : 0;
        if (number == 0)
        {
            End!(SoundPart);
            return null;
        }
        Pause!(number, 0);
        return new SoundDevice(number);
    }

    /// <summary>It was unplugged, or the service that led to it has ended.</summary>
    public bool IsLost => State!(_number) == Lost;

    /// <summary>Frames that it hasn't taken yet.</summary>
    public int Waiting => Queued!(_number) / (2 * sizeof(float));

    /// <summary>Left and right by turns.</summary>
    public void Add(float[] samples) => Queue!(_number, samples, samples.Length * sizeof(float));

    /// <summary>Also the way to the devices is closed, so that the next one is sought anew.</summary>
    public void Dispose() => End!(SoundPart);
}
