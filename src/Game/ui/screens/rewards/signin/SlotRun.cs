namespace EmberWilds;

/// <summary>The run of the light over the three items of a newcomer's gift.</summary>
public static class SlotRun
{
    private const int Slots = 3,
        StepsOfRun = 15;

    /// <summary>Returns when each step of the light comes, in seconds from the start.</summary>
    /// <param name="prize">The index of the item that the player gets, from 0.</param>
    /// <param name="mostFurtherSteps">
    /// How many steps may follow the first 15. This function is called anew before each of them.
    /// </param>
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

    private static float PauseBefore(int step)
    {
        const double Shortest = 0.13,
            Longest = 0.51;
        double rise = Math.Pow(2, 10 * ((double)step / StepsOfRun - 1));
        return (float)Math.Clamp(rise / 1.1 + 0.01, Shortest, Longest);
    }
}
