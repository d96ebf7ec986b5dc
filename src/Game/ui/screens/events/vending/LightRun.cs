namespace EmberWilds;

/// <summary>
/// Works out how the vending machine's light runs: two rounds, and then on to the slot of the prize, ever slower.
/// </summary>
public static class LightRun
{
    public const int Slots = 12;
    private const int TwoRounds = 24;
    private const float QuickSeconds = 0.1f,
        SlowSeconds = 0.5f,
        SlowerEach = 0.02f;

    /// <summary>Returns for how many seconds the light rests on each slot on its way.</summary>
    /// <param name="from">The slot on which the light stands; -1 before the first run.</param>
    public static List<float> Rests(int from, int to)
    {
        int ahead = to < from ? to - from + Slots : to - from;
        int slow = ahead switch
        {
            <= 3 => 4,
            <= 5 => ahead,
            _ => 5,
        };
        int quick = ahead + TwoRounds - slow;
        return
        [
            .. Enumerable
                .Range(0, quick)
                .Select(i => QuickSeconds + (SlowSeconds - QuickSeconds) * Rise((float)i / quick)),
            .. Enumerable.Range(0, slow).Select(i => SlowSeconds + SlowerEach * i),
        ];
    }

    private static float Rise(float share) => share == 0 ? 0 : MathF.Pow(2, 10 * (share - 1));
}
