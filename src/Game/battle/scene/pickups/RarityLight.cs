/*
 * Turns an item's rarity into the names of the ramp, glow and flash that mark it on the floor.
 */
namespace EmberWilds;

/// <summary>The light round things on the floor, by their rarity.</summary>
public static class RarityLight
{
    /// <summary>
    /// Ordered from Rarity.White upwards, because RampOf uses the distance from White as the index.
    /// </summary>
    private static readonly string[] Ramps = ["r1", "r2", "r3", "r4", "r5", "r6", "r7", "r8"];

    public static string RampOf(int rarity) =>
        Ramps[Math.Clamp(rarity, Rarity.White, Rarity.Pink) - Rarity.White];

    public static string GlowOf(int rarity) =>
        rarity switch
        {
            >= Rarity.Orange => "drop_epic",
            >= Rarity.Purple => "drop_rare",
            _ => "drop_plain",
        };

    public static string FlashOf(int rarity) => rarity >= Rarity.Orange ? "pick_up_epic" : "pick_up";
}
