namespace EmberWilds;

public static class ExperienceGain
{
    private const int Kill = 200,
        BigBoss = 1800;

    /// <summary>
    /// The most experience that one source can give. Only tests, and the reward for the time in which the
    /// player was away, can give more. Any other larger number is a mistake somewhere, and counts as one kill.
    /// </summary>
    private const int MostAtOnce = 99999;
    private const float LossPerLevel = 0.05f;
    private const int MostForCombo = 200,
        ComboDivisor = 10;

    /// <summary>Returns what a kill adds to the reward of its combo.</summary>
    public static int OfCombo(int ofKill) =>
        Math.Max(1, (Math.Min(ofKill, MostForCombo) + ComboDivisor - 1) / ComboDivisor);

    /// <param name="number">The experience that the source gives; 0 = the usual amount for a kill, or for a big boss.</param>
    /// <param name="getType">An <see cref="ExperienceFrom"/>.</param>
    /// <param name="monsterLevel">The monster's level; 0 = no monster. A monster below the player's level is worth less.</param>
    public static int Of(
        int number,
        bool isBigBoss,
        float bonusRate,
        int playerLevel,
        int monsterLevel,
        int getType,
        bool isDoubled
    )
    {
        int amount =
            number > MostAtOnce && getType is not (ExperienceFrom.IdleReward or ExperienceFrom.Test) ? Kill
            : number > 0 ? number
            : isBigBoss ? BigBoss
            : Kill;
        if (bonusRate != 0)
            amount += RoundUp.Share(bonusRate, amount);
        if (monsterLevel != 0 && monsterLevel < playerLevel)
            amount = Math.Max(
                0,
                amount - (int)MathF.Floor((playerLevel - monsterLevel) * LossPerLevel * amount)
            );
        if (isDoubled)
            amount *= 2;
        if (getType == ExperienceFrom.SweptRaid)
            amount /= 2;
        return amount;
    }
}
