namespace Engine;

/// <summary>
/// Finds out whether a body gets on. It may swing to and fro in a corner, so this compares the middles of two stretches of its way.
/// </summary>
internal struct Headway
{
    private const int StepsMeasured = 6;

    /// <summary>In world units, from one stretch to the next.</summary>
    private const float Least = 0.035f;

    private int _steps;
    private Vector2 _sum;
    private Vector2? _middle;

    public bool IsLost { get; private set; }

    public void Note(Vector2 place)
    {
        _sum += place;
        if (++_steps < StepsMeasured)
            return;
        var middle = _sum / StepsMeasured;
        IsLost = _middle is { } last && Vector2.Distance(middle, last) < Least;
        (_middle, _sum, _steps) = (middle, default, 0);
    }
}
