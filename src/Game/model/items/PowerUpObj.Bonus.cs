namespace EmberWilds;

public partial class PowerUpObj
{
    // The shares for rarities, which count from 1
    public static readonly float[] effect_7_step = [0, 0.05f, 0.1f, 0.15f, 0.2f, 0.3f, 0.5f];
    public static readonly float[] effect_8_step = [0, 0.08f, 0.18f, 0.3f, 0.44f, 0.6f, 0.78f, 1];

    // The shares for breakthroughs and levels, which count from 0
    public static readonly float[] effect_12_step =
    [
        0,
        0.02f,
        0.03f,
        0.05f,
        0.08f,
        0.12f,
        0.18f,
        0.26f,
        0.36f,
        0.48f,
        0.62f,
        0.8f,
        1,
    ];
    public static readonly float[] effect_14_step =
    [
        0,
        0.03f,
        0.04f,
        0.06f,
        0.09f,
        0.13f,
        0.18f,
        0.24f,
        0.31f,
        0.39f,
        0.48f,
        0.58f,
        0.7f,
        0.84f,
        1,
    ];

    /// <summary>
    /// <paramref name="maxR"/> is the top tier, which chooses the table; <paramref name="curR"/> is the tier
    /// reached.
    /// </summary>
    public void updateEffectVal(int maxR, int curR)
    {
        NextEffect = 0;
        (float[]? shares, int firstStep) = maxR switch
        {
            7 => (effect_7_step, 1),
            8 => (effect_8_step, 1),
            12 => (effect_12_step, 0),
            14 => (effect_14_step, 0),
            _ => (null, 0),
        };
        if (shares == null)
            return;
        int reached = Math.Clamp(curR - firstStep, 0, shares.Length - 1);
        Effect = Share(shares[reached]);
        if (curR < maxR)
            NextEffect = Share(shares[reached + 1]);
    }

    private int Share(float share) => RoundUp.Share(share, Record.effect_value);
}
