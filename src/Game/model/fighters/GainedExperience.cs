namespace EmberWilds;

/// <summary>One gain of experience.</summary>
/// <param name="IsDoubled">Whether a buff has doubled the <see cref="Amount"/>.</param>
public readonly record struct GainedExperience(int Amount, bool IsDoubled)
{
    public int WithoutBuff => IsDoubled ? Amount / 2 : Amount;
}
