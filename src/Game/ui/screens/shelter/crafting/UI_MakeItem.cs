namespace EmberWilds;

/// <summary>The row of a recipe that the player makes himself at the workbench.</summary>
public class UI_MakeItem : RecipeRow
{
    /// <summary>The bar that covers the icon until the next item can be made.</summary>
    public Bar UI_CD;

    public SceneObject guide_for_shine;

    public override void Choose()
    {
        RowList.Choose(ref Registry.ChosenRecipe, this);
        Registry.ShelterWindows.showMakeInfo(this);
    }

    /// <summary>Returns false when the bag no longer holds the materials.</summary>
    public bool makeThisItem(int count)
    {
        if (Make(count, origin: "制作") is not { } made)
            return false;
        Announce.Toast("制作成功", seconds: 0.5f);
        HeroWords.RemarkOn(HeroMoment.Crafted);
        if (made.Key == V_Gameing_UI_Root.FirstBomb)
        {
            // A road block offers to use the bomb when the hero's feet enter its zone. He may stand in the zone
            // already, so his feet are turned off and on
            Registry.Hero.Feet.Active = false;
            Registry.Hero.Feet.Active = true;
        }
        Count(made, count);
        return true;
    }

    private void Count(CollectObj made, int count)
    {
        var player = Registry.Player;
        CountMedicineOrFood(count);
        if (IsGear)
            player.Achievements.check_Achieve_make_equip_count();
        if (ItemRecord.type == ItemKind.Equipment)
            player.Achievements.check_Achieve_make_group_equip(made, RecipeRecord.group_key);
        if (ItemRecord.type == ItemKind.Weapon)
            player.DailyQuests.CountDeed(DailyQuestKind.MakeWeapon);
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Craft);
    }
}
