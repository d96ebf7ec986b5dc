namespace EmberWilds;

public enum Appetite
{
    Ready,
    Waits,
    Sated,
}

/// <summary>When the hero can have the next potion, meal or drink.</summary>
public static class Refreshment
{
    /// <summary>The share of full health that the healing button gives in the survival mode.</summary>
    public const float SurvivalShare = 0.18f;

    /// <summary>
    /// A second press within this time after the first counts as a slip of the finger, and shows no message.
    /// </summary>
    private const float SlipSeconds = 0.32f;

    /// <param name="readyAt">Game time from which the hero can have the next potion, meal or drink.</param>
    public static Appetite Of(float now, float readyAt, long has, long most) =>
        now < readyAt ? Appetite.Waits
        : has >= most ? Appetite.Sated
        : Appetite.Ready;

    /// <param name="wait">Seconds that the hero has to wait between two potions, meals or drinks.</param>
    public static bool IsSlip(float now, float readyAt, float wait) => now < readyAt - wait + SlipSeconds;

    /// <summary>Seconds until the next item can be used from the bag.</summary>
    /// <param name="kind">The <see cref="ItemKind"/> of the item that was used last.</param>
    public static float WaitAfter(int kind) =>
        kind switch
        {
            ItemKind.Healing => Consts.const_delay_eat_heal_cd,
            ItemKind.Food or ItemKind.Water => Consts.const_delay_eat_food_water_cd,
            _ => Consts.const_delay_use_item_default_cd,
        };
}
