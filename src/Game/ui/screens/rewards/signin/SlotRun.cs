namespace EmberWilds;

/// <summary>A light that runs over the newcomer's three things, ever slower, and stops on the one that he gets.</summary>
public static class SlotRun
{
    private const int Slots = 3,
        StepsOfRun = 15;

    /// <summary>The seconds at which the light moves on, beginning before the first slot.</summary>
    /// <param name="prize">0 to 2.</param>
    /// <param name="mostFurtherSteps">Says anew before each further step how many there may be.</param>
    public static List<float> StepTimes(int prize, Func<int> mostFurtherSteps)
    {
        List<float> steps = [];
        float at = 0,
            pause = 0;
        for (int i = 1; i <= StepsOfRun; i++)
            Add(pause = PauseBefore(i));
        for (int further = 0; further < mostFurtherSteps(); further++)
            Add(pause);
        while ((steps.Count - 1) % Slots != prize)
            Add(pause);
        return steps;

        void Add(float seconds) => steps.Add(at += seconds);
    }

    /// <summary>It grows slowly at first, and fast towards the end of the run.</summary>
    private static float PauseBefore(int step)
    {
        const double Shortest = 0.13,
            Longest = 0.51;
        double rise = Math.Pow(2, 10 * ((double)step / StepsOfRun - 1));
        return (float)Math.Clamp(rise / 1.1 + 0.01, Shortest, Longest);
    }
}
