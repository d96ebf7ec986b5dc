namespace Play;

/// <summary>How much of a health each blow has taken.</summary>
internal sealed class BlowTally
{
    /// <summary>What poison, fire and thorns take at a time is no blow.</summary>
    private const double LeastShare = 0.03;

    private readonly List<double> _blows = [];
    private double _lostBefore = double.MaxValue;

    /// <summary>What three of four blows take at most, which leaves out the critical ones; 0 without any.</summary>
    public double Heavy => At(0.75);

    /// <summary>Once in each frame.</summary>
    /// <param name="healthsLost">How many healths he has lost until now.</param>
    public void Look(double healthsLost)
    {
        if (healthsLost - _lostBefore >= LeastShare)
            _blows.Add(healthsLost - _lostBefore);
        _lostBefore = healthsLost;
    }

    public override string ToString() =>
        _blows.Count == 0
            ? "none"
            : $"{100 * At(0.5):0} %, heavy ones {100 * Heavy:0} % ({_blows.Count}, at most {100 * _blows.Max():0} %)";

    private double At(double share) =>
        _blows.Count == 0 ? 0 : _blows.Order().ElementAt((int)(share * (_blows.Count - 1)));
}
