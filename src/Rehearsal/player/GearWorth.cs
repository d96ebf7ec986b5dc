namespace EmberWilds.Rehearsal;

/// <summary>What a piece of gear is worth to who looks at the values on its card: its own ones, since stones and gems move over.</summary>
public static class GearWorth
{
    private const int EnoughRounds = 300,
        ShareWithoutRounds = 4;

    public static long Of(CollectObj item) => Wearer.Worth(item) / (HasRounds(item) ? 1 : ShareWithoutRounds);

    /// <summary>It gives more than what is worn in its place.</summary>
    public static bool IsBetter(CollectObj item) => Wearer.InPlaceOf(item) is not { } worn || Of(item) > Of(worn);

    private static bool HasRounds(CollectObj gear)
    {
        int kind = gear.hasEquipBase?.use_bullet_type ?? 0;
        return kind == 0 // blades and clothes need none
            || Registry.playerObj!.itemListObj.itemList.Exists(item =>
                item is { baseData.type: ItemKind.Bullets, count: >= EnoughRounds } && item.baseData.subType == kind
            );
    }
}
