namespace Engine;

/// <summary>The game's random source: the same seed gives the same game.</summary>
public sealed class Chance(int seed)
{
    private readonly Random _random = new(seed);

    /// <summary>From 0 up to, but not including, 1.</summary>
    public float Next() => _random.NextSingle();

    public int Range(int from, int below) => below <= from ? from : _random.Next(from, below);

    public float Range(float from, float to) => from + (to - from) * _random.NextSingle();

    public bool Percent(float chancePercent) => _random.NextSingle() * 100 < chancePercent;

    public T Pick<T>(IReadOnlyList<T> list) => list[_random.Next(list.Count)];
}
