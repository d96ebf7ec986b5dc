namespace EmberWilds.Rehearsal;

/// <summary>Rates gear by the values on its card, as a player would.</summary>
public static class GearWorth
{
    private const int EnoughRounds = 300;
    private const double ShareWithoutRounds = 0.25;

    /// <summary>A weapon without ammunition is worth little.</summary>
    public static long Of(CollectObj item) =>
        (long)(
            Wearer.Worth(item)
            * double.Lerp(ShareWithoutRounds, 1, Math.Min(1, RoundsFor(item) / EnoughRounds))
        );

    /// <summary>If a follower's window is open, the piece is compared with the follower's gear.</summary>
    public static bool IsBetter(CollectObj item) =>
        Wearer.InPlaceOf(item) is not { } worn || Of(item) > Of(worn);

    private static double RoundsFor(CollectObj gear)
    {
        int kind = gear.EquipRecord?.use_bullet_type ?? 0;
        return kind == 0 // blades and clothes need no rounds
            ? EnoughRounds
            : Registry
                .Player!.Bag.Items.Where(item =>
                    item.Record.type == ItemKind.Bullets && item.Record.subType == kind
                )
                .Sum(item => item.count);
    }
}
