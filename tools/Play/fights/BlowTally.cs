namespace Play;

/// <summary>Measures which share of the player's full health each blow has taken.</summary>
internal sealed class BlowTally
{
    /// <summary>As a share of full health.</summary>
    private const double LeastShare = 0.03;
    private const int FewestToJudge = 8;

    private readonly List<double> _blows = [];
    private double _lostBefore = double.MaxValue;

    /// <summary>Three of four blows don't exceed this share; 0 when there were too few to judge.</summary>
    public double Heavy => _blows.Count < FewestToJudge ? 0 : At(0.75);

    /// <summary>To be called once in each frame.</summary>
    /// <param name="healthsLost">1 is the player's full health.</param>
    public void Look(double healthsLost)
    {
        if (healthsLost - _lostBefore >= LeastShare)
            _blows.Add(healthsLost - _lostBefore);
        _lostBefore = healthsLost;
    }

    public override string ToString() =>
        _blows.Count == 0
            ? "none"
            : $"{100 * At(0.5):0} %, heavy ones {100 * At(0.75):0} % ({_blows.Count}, at most {100 * _blows.Max():0} %)";

    private double At(double share) =>
        _blows.Count == 0 ? 0 : _blows.Order().ElementAt((int)(share * (_blows.Count - 1)));
}
