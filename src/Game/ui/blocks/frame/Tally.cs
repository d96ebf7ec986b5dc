/*
 * Lights pictures in proportion to an amount; ShowSteps first hides those beyond the goal.
 */
namespace EmberWilds;

/// <summary>Shows an amount as a row of pictures, such as ore carts.</summary>
public static class Tally
{
    private const float FaintAlpha = 0.2f;

    public static void Show(Image[] things, long amount, long most)
    {
        // Rounding up lights a picture for the smallest amount: 3 of 10 over 5 pictures gives 1.5,
        // so 2 are lit.
        float share = amount / (float)Math.Max(1, most);
        for (int i = 0; i < things.Length; i++)
            things[i].Alpha = i < MathF.Ceiling(share * things.Length) ? 1 : FaintAlpha;
    }

    public static void ShowSteps(Image[] things, int done, int goal)
    {
        // Needs at least one picture, as Clamp throws if its upper bound is below 1.
        int steps = Math.Clamp(goal, 1, things.Length);
        foreach (var (i, thing) in things.Index())
            thing.Object.Active = i < steps;
        Show(things[..steps], done, goal);
    }
}
