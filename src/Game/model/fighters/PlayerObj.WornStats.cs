/*
 * Feeds worn items into the sums that updateAllCur has reset, recomputing each item just before
 * its values are added.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>Adds the values of what the player wears.</summary>
    public void updateEquipEffect()
    {
        foreach (var equip in Equipment.Slots)
            AddAnew(equip?.Item);
        var weapons = Weapons;
        foreach (var weapon in weapons.Slots)
        {
            // Carried weapons add nothing to the player's values, but PowerService counts them
            // later without recomputing them, so they have to be brought up to date here. The
            // weapon in hand follows below.
            if (weapon != null && weapon != weapons.InHand)
                Recompute(weapon.Item);
        }
        AddAnew(weapons.InHand?.Item);
        if (Registry.IsInSurvival)
            return;

        foreach (var part in Mech.Parts)
            AddAnew(part?.Item);
        foreach (var wing in Wings.WingArr)
            AddAnew(wing);
    }

    public override void updatePetEffect()
    {
        foreach (var pet in Pets.InSlots)
            AddAnew(pet);
    }

    /// <summary>
    /// An empty slot arrives as null and adds nothing.
    /// </summary>
    private void AddAnew(CollectObj? item)
    {
        if (item == null)
            return;
        Recompute(item);
        addOneEquipEffect(item);
    }

    private static void Recompute(CollectObj item) => item.Recompute();

    public void updateEqGroupBuff() => AddEquipmentSets(Equipment);
}
