namespace EmberWilds;

public enum ModeGain
{
    Gained,
    LevelUp,
    AtTop,
}

/// <summary>How the modes with levels of their own grow: experience is a running total, and one gain raises one level at most.</summary>
public static class ModeExperience
{
    public const int TopLevel = 99;

    /// <param name="nextExp">The total at which the next level is reached.</param>
    public static ModeGain Gain(ref int level, ref int experience, int gain, int nextExp)
    {
        // A gain beyond what a number holds would begin from below zero
        int total = (int)Math.Min((long)experience + gain, int.MaxValue);
        if (total < nextExp)
        {
            experience = total;
            return ModeGain.Gained;
        }
        if (level >= TopLevel)
            return ModeGain.AtTop;
        experience = total;
        level++;
        return ModeGain.LevelUp;
    }
}
