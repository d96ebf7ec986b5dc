namespace EmberWilds.Rehearsal;

/// <summary>What a piece of gear is worth to who looks at the values on its card: its own ones, since stones and gems move over.</summary>
public static class GearWorth
{
    private const int EnoughRounds = 300;
    private const double ShareWithoutRounds = 0.25;

    /// <summary>The higher, the better: a weapon without ammunition is worth little.</summary>
    public static long Of(CollectObj item) =>
        (long)(
            Wearer.Worth(item)
            * double.Lerp(ShareWithoutRounds, 1, Math.Min(1, RoundsFor(item) / EnoughRounds))
        );

    /// <summary>It gives more than what is worn in its place: by the follower whose sheet is open, else by the player.</summary>
    public static bool IsBetter(CollectObj item) =>
        Wearer.InPlaceOf(item) is not { } worn || Of(item) > Of(worn);

    private static double RoundsFor(CollectObj gear)
    {
        int kind = gear.EquipRecord?.use_bullet_type ?? 0;
        return kind == 0 // blades and clothes need none
            ? EnoughRounds
            : Registry
                .Player!.Bag.Items.Where(item =>
                    item.Record.type == ItemKind.Bullets && item.Record.subType == kind
                )
                .Sum(item => item.count);
    }
}
