namespace EmberWilds;

/// <summary>The light in which a thing of a rarity lies on the floor.</summary>
public static class RarityLight
{
    private static readonly string[] Ramps = ["r1", "r2", "r3", "r4", "r5", "r6", "r7", "r8"];

    /// <summary>The name of the colours of a rarity, for effects.</summary>
    public static string RampOf(int rarity) =>
        Ramps[Math.Clamp(rarity, Rarity.White, Rarity.Pink) - Rarity.White];

    /// <summary>The effect round the thing.</summary>
    public static string GlowOf(int rarity) =>
        rarity switch
        {
            >= Rarity.Orange => "drop_epic",
            >= Rarity.Purple => "drop_rare",
            _ => "drop_plain",
        };

    /// <summary>The flash in which it goes into the bag.</summary>
    public static string FlashOf(int rarity) => rarity >= Rarity.Orange ? "pick_up_epic" : "pick_up";
}
