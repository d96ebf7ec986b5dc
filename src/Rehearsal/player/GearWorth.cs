namespace EmberWilds.Rehearsal;

/// <summary>What a piece of gear is worth to who looks at the values on its card: its own ones, since stones and gems move over.</summary>
public static class GearWorth
{
    public static long Of(CollectObj item) => PowerService.Rate(item.initHp, item.initAtk, item.initDef);

    /// <summary>It gives more than what is worn in its place.</summary>
    public static bool IsBetter(CollectObj item) => Wearer.InPlaceOf(item) is not { } worn || Of(item) > Of(worn);
}
