namespace Engine;

/// <summary>Holds a figure's picture for a moment of impact, while its state runs on; then the picture catches up.</summary>
internal struct HeldPicture
{
    private float _seconds;

    /// <summary>By how much of a round the picture lags behind the state.</summary>
    public float Lag { get; private set; }

    public void Hold(float seconds) => _seconds = Math.Max(_seconds, seconds);

    /// <param name="step">By how much of a round the state has moved on.</param>
    public void Follow(float step, float seconds)
    {
        if (_seconds > 0)
            Lag += step;
        else if (Lag != 0)
            Lag = Math.Abs(Lag) < Math.Abs(step) * 2 ? 0 : Lag - step * 2;
        _seconds -= seconds;
    }

    /// <summary>Another state begins, and is shown from its start.</summary>
    public void CatchUp() => Lag = 0;
}
