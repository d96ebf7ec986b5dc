namespace EmberWilds.Rehearsal;

/// <summary>What a piece of gear is worth to who looks at the values on its card.</summary>
public static class GearWorth
{
    public static long Of(CollectObj item) => PowerService.Rate(item.curHp, item.curAtk, item.curDef);

    /// <summary>It gives more than what is worn in its place.</summary>
    public static bool IsBetter(CollectObj item) => Wearer.InPlaceOf(item) is not { } worn || Of(item) > Of(worn);
}
