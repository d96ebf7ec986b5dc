/*
 * Keeps its own sums, apart from the player's, so that buffs, rage and modes don't enter the
 * rating. A pass resets the sums, adds the flat values and shares of lasting sources, applies the
 * shares once and weighs the result into one number. It reads the usual gear directly, whatever
 * the mode.
 */
namespace EmberWilds;

/// <summary>Computes the power rating from everything that makes the player stronger for good.</summary>
public partial class PowerService(PlayerObj player) : GrownStats
{
    private const float AttackWeight = 3.75f,
        DefenceWeight = 37.5f;

    public int maxHp,
        curAtk,
        curDef;
    public PlayerObj playerObj = player;

    protected override PlayerObj Owner => playerObj;

    protected override void AddFlat(int stat, int value)
    {
        if (stat == StatKind.Attack)
            curAtk += value;
        if (stat == StatKind.Defence)
            curDef += value;
        if (stat == StatKind.Health)
            maxHp += value;
    }

    /// <summary>
    /// Items are added as they stand, so PlayerObj.updateEquipEffect has to have recomputed them
    /// first, as updateAllCur does.
    /// </summary>
    public int clacPower()
    {
        updateAllPower(playerObj.Record);
        return (int)Rate(maxHp, curAtk, curDef);
    }

    /// <summary>
    /// A point of health counts once. 1000 health, 200 attack and 10 defence give 1000 + 750 + 375
    /// = 2125.
    /// </summary>
    public static long Rate(long health, int attack, int defence) =>
        health + RoundUp.Share(AttackWeight, attack) + RoundUp.Share(DefenceWeight, defence);

    public void updateAllPower(GDEPlayerRootData baseData)
    {
        reset(baseData);
        AddGrowthGuide();
        updateEquipEffect();
        AddCollections();

        // Comes after all sources, since a share applied earlier would miss the flat values added
        // later.
        curAtk += RoundUp.Share(AttackShareAdded, curAtk);
        curDef += RoundUp.Share(DefenceShareAdded, curDef);
        maxHp += RoundUp.Share(HealthShareAdded, maxHp);
    }

    public void reset(GDEPlayerRootData baseData)
    {
        // The same instance serves repeated computations, so shares left from the last one would
        // count again.
        ClearRates();
        (curAtk, curDef, maxHp) = (baseData.atk, baseData.def, baseData.hp);
    }

    /// <summary>Adds what gear gives. All carried weapons count, not only the one in hand, so that changing weapons doesn't change the rating.</summary>
    public void updateEquipEffect()
    {
        foreach (var equip in playerObj.UsualGear.Slots)
            Add(equip?.Item);
        foreach (var weapon in playerObj.UsualWeapons.Slots)
            Add(weapon?.Item);
        foreach (var part in playerObj.Mech.Parts)
            Add(part?.Item);
        foreach (var wing in playerObj.Wings.WingArr)
            Add(wing);
    }

    public override void updatePetEffect()
    {
        foreach (var pet in playerObj.Pets.InSlots)
            Add(pet);
    }

    private void Add(CollectObj? item)
    {
        if (item != null)
            addOneEquipEffect(item);
    }
}
