namespace EmberWilds;

/// <summary>Shows how much of the most somebody has as so many of a few things, such as ore carts; the rest of them is faint.</summary>
public static class Tally
{
    private const float FaintAlpha = 0.2f;

    public static void Show(Image[] things, long amount, long most)
    {
        float share = amount / (float)Math.Max(1, most);
        for (int i = 0; i < things.Length; i++)
            things[i].Alpha = i < MathF.Ceiling(share * things.Length) ? 1 : FaintAlpha;
    }

    /// <summary>Shows no more things than there are steps to the goal: three paw prints for three pets.</summary>
    public static void ShowSteps(Image[] things, int done, int goal)
    {
        int steps = Math.Clamp(goal, 1, things.Length);
        foreach (var (i, thing) in things.Index())
            thing.Object.Active = i < steps;
        Show(things[..steps], done, goal);
    }
}
