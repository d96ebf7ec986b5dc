/*
 * Fills a spare pet's cell with its name, rarity shine and one icon per skill, and passes a click
 * to ShowSparePet, which chooses the cell and puts the pet on the item card.
 */
namespace EmberWilds;

/// <summary>The cell of a pet that is in no slot.</summary>
public class UI_PetItem : ItemCell
{
    public Label nameLabel;
    public UI_Loop_Anim item_rarity_8_anim_up;

    [Count(3)]
    public SceneObject[] skill_icon_arr;

    public override void updateInfo()
    {
        base.updateInfo();
        ItemSlot.Name(nameLabel, Item);
        ItemSlot.Shine(item_rarity_8_anim_up, Item);
        ItemSlot.ShowFirst(skill_icon_arr, Item.PetSkills.Count);
    }

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        Registry.RewardWindows.ShowSparePet(this);
    }

    public static string? RefusalToDeploy => Registry.Hero.AllowsCompany ? null : "宠物不喜欢这里，无法上阵";

    /// <summary>
    /// This is where RefusalToDeploy is checked; petChooseClick later asks only PetRules.
    /// </summary>
    public void useThisPet()
    {
        if (RefusalToDeploy is { } refusal)
            Announce.Toast(refusal);
        else
            Registry.RewardWindows.openPetChoose();
    }
}
