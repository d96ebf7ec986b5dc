namespace EmberWilds;

/// <summary>What a gear set raises while the combo lasts.</summary>
public static class ComboBonus
{
    public const int Attack = 881;
    public const int Defence = 882;
    public const int Health = 883;
}
