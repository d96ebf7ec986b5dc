using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Audio;

namespace Engine;

/// <summary>Hands the mix to the machine's sound device, a little ahead of what is heard.</summary>
internal sealed class Speaker : IDisposable
{
    private const int FewestBlocks = 5,
        MostBlocks = 16;

    private readonly DynamicSoundEffectInstance _device;
    private readonly float[] _mix = new float[2 * Mixer.BlockFrames];
    private readonly byte[] _block = new byte[2 * Mixer.BlockFrames * sizeof(short)];
    private int _blocks = FewestBlocks,
        _calm;
    private bool _started;

    private Speaker(DynamicSoundEffectInstance device) => _device = device;

    /// <summary>The device, or null on a machine without one.</summary>
    public static Speaker? Open()
    {
        try
        {
            return new Speaker(new DynamicSoundEffectInstance(SoundPack.Rate, AudioChannels.Stereo));
        }
        catch (NoAudioHardwareException)
        {
            return null;
        }
    }

    public void Feed(Mixer mixer)
    {
        FrameworkDispatcher.Update(); // notices which blocks have been played
        Adapt();
        while (_device.PendingBufferCount < _blocks)
        {
            mixer.Mix(_mix);
            var samples = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, short>(_block.AsSpan());
            for (int i = 0; i < _mix.Length; i++)
                samples[i] = (short)(_mix[i] * short.MaxValue);
            _device.SubmitBuffer(_block);
        }
        if (!_started)
            _device.Play();
        _started = true;
    }

    /// <summary>A machine whose frames come late gets more blocks ahead; one long frame, as when a scene loads, is soon forgotten.</summary>
    private void Adapt()
    {
        const int CalmFrames = 600;
        if (_started && _device.PendingBufferCount == 0)
            (_blocks, _calm) = (Math.Min(_blocks + 1, MostBlocks), 0);
        else if (++_calm % CalmFrames == 0)
            _blocks = Math.Max(_blocks - 1, FewestBlocks);
    }

    public void Dispose() => _device.Dispose();
}
