/*
 * Stands for one job in the craftsman's list. Choosing it fills his card; npcMakerWorkStart then
 * calls makeThisItem and, on success, showWorking. Quests and achievements are counted only after
 * Make has taken the materials.
 */
namespace EmberWilds;

/// <summary>A row with an item that the craftsman can make.</summary>
public class UI_NpcMakerItem : RecipeRow
{
    private const float WorkingSeconds = 1.2f;

    private static readonly string[] BoxesOfWeapons = [ItemKey.GreenWeaponBox, ItemKey.BlueWeaponBox];

    public SceneObject working_icon;

    public override void Choose()
    {
        RowList.Choose(ref Registry.ChosenCraftsmanJob, this);
        Registry.ShelterWindows.showNpcMakerInfo(this);
    }

    public void showWorking()
    {
        // A call while the sign is up is ignored, so it goes down 1.2 seconds after the first
        // call, however many follow.
        if (working_icon.Active)
            return;
        working_icon.Active = true;
        After(WorkingSeconds, hideWorking);
    }

    public void hideWorking() => working_icon.Active = false;

    /// <summary>Returns false when the bag doesn't hold the materials.</summary>
    public bool makeThisItem()
    {
        if (Make(count: 1, PlayerItemListObj.NotInServerLog) == null)
            return false;
        var player = Registry.Player;
        bool isWeapon = ItemRecord.type == ItemKind.Weapon;
        CountMedicineOrFood(count: 1);
        if (isWeapon)
        {
            player.GrowthQuests.CountDeed(GoldQuestKind.MakeWeaponAtCraftsman);
            Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Craftsmen));
        }
        if (IsGear)
            player.Achievements.check_Achieve_make_equip_count();
        // A green or blue weapon box counts as a weapon for this daily quest, but not for the
        // growth quest above.
        if (isWeapon || (ItemRecord.type == ItemKind.Box && BoxesOfWeapons.Contains(ItemRecord.pb_key)))
            player.DailyQuests.CountDeed(DailyQuestKind.MakeWeapon);
        return true;
    }
}
