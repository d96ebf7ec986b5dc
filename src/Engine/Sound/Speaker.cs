namespace Engine;

/// <summary>
/// Hands the mix to the machine's sound device, a little ahead of what is heard. When the player pulls out his headphones,
/// or plugs in the first ones, it goes on with the device that is there then.
/// </summary>
internal sealed class Speaker : IDisposable
{
    private const int PortionBlocks = SoundDevice.Portion / Mixer.BlockFrames,
        FewestBlocks = PortionBlocks + 2,
        MostBlocks = 7 * PortionBlocks;
    private const float SecondsToRetry = 5;

    private readonly float[] _block = new float[2 * Mixer.BlockFrames];
    private Task<SoundDevice?> _device = Task.Run(SoundDevice.Open);
    private int _blocks = FewestBlocks,
        _calm;
    private float _secondsToRetry;

    /// <summary>False while no device takes the sound.</summary>
    public bool Feed(Mixer mixer, float realSeconds)
    {
        if (!_device.IsCompleted)
            return false;
        if (_device.Result is not { IsLost: false } device)
        {
            Seek(realSeconds);
            return false;
        }
        int waiting = device.Waiting / Mixer.BlockFrames;
        Adapt(waiting);
        for (; waiting < _blocks; waiting++)
        {
            mixer.Mix(_block);
            device.Add(_block);
        }
        return true;
    }

    private void Seek(float realSeconds)
    {
        _secondsToRetry -= realSeconds;
        if (_secondsToRetry > 0)
            return;
        _secondsToRetry = SecondsToRetry;
        var lost = _device.Result;
        _device = Task.Run(() =>
        {
            lost?.Dispose();
            return SoundDevice.Open();
        });
    }

    /// <summary>A machine whose frames come late gets more blocks ahead; one long frame, as when a scene loads, is soon forgotten.</summary>
    private void Adapt(int waiting)
    {
        const int CalmFrames = 600;
        if (waiting == 0)
            (_blocks, _calm) = (Math.Min(_blocks + PortionBlocks, MostBlocks), 0);
        else if (++_calm % CalmFrames == 0)
            _blocks = Math.Max(_blocks - 1, FewestBlocks);
    }

    public void Dispose() => _device.Result?.Dispose();
}
