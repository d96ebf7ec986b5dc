namespace EmberWilds;

public enum ModeGain
{
    Gained,
    LevelUp,

    AtTop,
}

/// <summary>Raises the player's level in the modes that have levels of their own.</summary>
public static class ModeExperience
{
    public const int TopLevel = 99;

    /// <param name="nextExp">The total at which the next level is reached.</param>
    public static ModeGain Gain(ref int level, ref int experience, int gain, int nextExp)
    {
        // A total above int.MaxValue would become negative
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
