namespace EmberWilds;

/// <summary>What the player has learned at once.</summary>
/// <param name="IsDoubled">By a buff, and it is in <see cref="Amount"/>.</param>
public readonly record struct GainedExperience(int Amount, bool IsDoubled)
{
    public int WithoutBuff => IsDoubled ? Amount / 2 : Amount;
}
