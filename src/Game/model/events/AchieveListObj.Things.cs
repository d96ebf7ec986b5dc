using System.Globalization;

namespace EmberWilds;

public partial class AchieveListObj
{
    private const int PetKindsNeeded = 10;

    public void check_Achieve_pick_up_weapon_count() =>
        Count(AchieveKind.WeaponsFound, ref Registry.TotalWeaponsFound);

    public void check_Achieve_pick_item_count() =>
        Count(AchieveKind.ThingsFound, ref Registry.TotalThingsFound);

    public void check_Achieve_pick_epic_item_count() =>
        Count(AchieveKind.OrangeGearFound, ref Registry.TotalOrangeGearFound);

    public void check_Achieve_Equip_rarity_all() =>
        Reach(
            AchieveKind.RarityWorn,
            goal =>
            {
                var player = Registry.Player;
                return player.UsualGear.Slots.All(e => e?.Item.Record.rarity >= goal.value2)
                    && player.UsualWeapons.Slots.All(w => w?.Item.Record.rarity >= goal.value2);
            }
        );

    /// <summary>Counts a pet that the player has got.</summary>
    public void check_Achieve_pet_count(string petKey) =>
        Reach(AchieveKind.Pets, goal => SaveUtil.saveAchievePetAbout(petKey) >= goal.value1);

    /// <summary>Notes the rarity of a pet.</summary>
    public void check_Achieve_pet_rarity(CollectObj pet) =>
        Reach(
            AchieveKind.PetRarity,
            goal =>
            {
                int kind = pet.Record.subType - 1,
                    rarity = pet.Record.rarity;
                string[] best = SaveUtil.BestPetRarities();
                if (kind >= 0 && kind < best.Length && best[kind].ToWhole() < rarity)
                    best = SaveUtil.saveAchievePetRarityAbout(kind, rarity);
                return best.Count(known => known.ToWhole() >= goal.value1) >= PetKindsNeeded;
            }
        );

    public void check_Achieve_make_heal_count(int count) =>
        Count(AchieveKind.MedicineMade, ref Registry.TotalMedicineMade, count);

    public void check_Achieve_make_food_count(int count) =>
        Count(AchieveKind.FoodMade, ref Registry.TotalFoodMade, count);

    public void check_Achieve_make_equip_count() => Count(AchieveKind.GearMade, ref Registry.TotalGearMade);

    /// <summary>Notes a piece of gear that the player has made.</summary>
    /// <param name="group">The piece's group: "7", for example, is the gear for the player levels from 70 to 79.</param>
    public void check_Achieve_make_group_equip(CollectObj item, string group) =>
        Reach(
            AchieveKind.SetMade,
            goal =>
                // The list holds the group's key first, and then a flag for each piece
                group == goal.value1.ToString(CultureInfo.InvariantCulture)
                && !SaveUtil.saveAchieveGroupEquipAbout(item, "group" + group).Skip(1).Contains(Noted.No)
        );
}
