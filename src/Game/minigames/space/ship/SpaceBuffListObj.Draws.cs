namespace EmberWilds.SpaceShooter;

// Which buff a pickup of the space shooter holds
public sealed partial class SpaceBuffListObj
{
    private static readonly int[] Gifts = [SpaceBuff.Shield, SpaceBuff.Crusher];

    /// <summary>Draws a buff that the ship can still use; null when there is nothing left to gain.</summary>
    public GDEJiXianBuffRootData? getOneBuff() => Draw(getBuffListByLimit());

    /// <summary>Draws a weapon that can still get better; null when all have their highest level.</summary>
    public GDEJiXianBuffRootData? DrawWeapon() => getStaticBuff();

    public GDEJiXianBuffRootData? getStaticBuff() => Draw(getBuffListByLimit(Gifts));

    /// <summary>A shield, or a saw that circles the ship.</summary>
    public GDEJiXianBuffRootData? DrawGift() => getDelayBuff();

    public GDEJiXianBuffRootData? getDelayBuff() =>
        Draw(allBuffList.FindAll(kind => Gifts.Contains(kind.type)));

    /// <summary>Returns the kinds of buffs whose level can still rise, without the kinds in <paramref name="except"/>.</summary>
    public List<GDEJiXianBuffRootData> getBuffListByLimit(IReadOnlyList<int>? except = null) =>
        allBuffList.FindAll(kind => except?.Contains(kind.type) != true && !IsAtTop(kind));

    private bool IsAtTop(GDEJiXianBuffRootData kind) =>
        mapBuffList.Exists(held => held.Record.type == kind.type && held.StackCount >= kind.max_floor);

    private static GDEJiXianBuffRootData? Draw(List<GDEJiXianBuffRootData> kinds) =>
        kinds.Count == 0 ? null : kinds[Util.rndInt(0, kinds.Count)];
}
