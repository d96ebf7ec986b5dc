namespace Engine;

/// <summary>Holds a figure's picture still for a moment of impact while its state goes on.</summary>
internal struct HeldPicture
{
    private float _seconds;

    /// <summary>How far the picture is behind the state, as a share of the clip.</summary>
    public float Lag { get; private set; }

    public void Hold(float seconds) => _seconds = Math.Max(_seconds, seconds);

    public void Follow(float step, float seconds)
    {
        if (_seconds > 0)
            Lag += step;
        else if (Lag != 0)
            Lag = Math.Abs(Lag) < Math.Abs(step) * 2 ? 0 : Lag - step * 2;
        _seconds -= seconds;
    }

    public void CatchUp() => Lag = 0;
}
