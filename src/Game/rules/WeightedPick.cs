namespace EmberWilds;

public static class WeightedPick
{
    /// <summary>Picks an index by chance, in proportion to the weights; 0 when all weights are 0.</summary>
    public static int Index(ReadOnlySpan<float> weights)
    {
        float total = 0;
        foreach (float weight in weights)
            total += weight;
        float roll = Util.rndFloat(0, total),
            sum = 0;
        for (int i = 0; i < weights.Length; i++)
        {
            sum += weights[i];
            if (sum >= roll)
                return i;
        }
        return weights.Length - 1;
    }
}
