/*
 * Spreads the five points of a stage along its progress bar, and draws the wave for a point from
 * ranges that grow with its index.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>How many enemies of each family come at one point of a stage's progress bar.</summary>
public readonly record struct Wave(int Stars, int Shells, int SmallOnes);

public static class StagePlan
{
    private const float Nearest = 20,
        Apart = 25,
        BeforeEnd = 30,
        Margin = 10;
    private const int Points = 5;

    /// <summary>
    /// From 0 to 210 this gives 0, 50, 100, 150 and 210: the step is a quarter of 200, and Margin
    /// widens the last gap.
    /// </summary>
    public static float[] PointsBetween(float start, float end)
    {
        float[] at = new float[Points];
        at[0] = start;
        for (int i = 1; i < Points - 1; i++)
        {
            float offset = (end - start - Margin) * 0.25f * i;
            if (offset - at[i - 1] < Nearest)
                offset = at[i - 1] + Apart;
            at[i] = start + offset;
        }
        if (end - at[Points - 2] < Apart)
            at[Points - 2] = end - BeforeEnd;
        at[Points - 1] = end;
        return at;
    }

    /// <summary>
    /// The casts drop fractions: point 0 draws its stars between 1 and 3, point 4 between 4.2 and
    /// 7.
    /// </summary>
    public static Wave WaveOf(int point, Chance chance) =>
        new(
            Stars: (int)chance.Range(0.8f * point + 1, point + 3),
            Shells: chance.Range(point, point + 2),
            SmallOnes: (int)chance.Range(2f * point + 3, 2f * point + 6)
        );
}
