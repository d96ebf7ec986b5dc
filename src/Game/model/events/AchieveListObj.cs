namespace EmberWilds;

/// <summary>Achievements.</summary>
public partial class AchieveListObj
{
    public void check_Achieve_Equip_rarity_all() => NotBuilt.Yet();
    public void check_Achieve_pick_up_weapon_count() => NotBuilt.Yet();
    public void check_Achieve_pick_epic_item_count() => NotBuilt.Yet();
    public void check_Achieve_pet_count(string pb_key) => NotBuilt.Yet();
    public void check_Achieve_pet_rarity(CollectObj pet) => NotBuilt.Yet();
    public void check_Achieve_get_cd_diary_count(string item_key) => NotBuilt.Yet();
    public void check_Achieve_player_level_up() => NotBuilt.Yet();
    public void check_difficult_clear() => NotBuilt.Yet();
    public void check_Achieve_safe_survivor_count() => NotBuilt.Yet();
}
