namespace EmberWilds;

/// <summary>The cell of a pet that is in no slot.</summary>
public class UI_PetItem : ItemCell
{
    public Label nameLabel;

    /// <summary>The shine round the item's picture.</summary>
    public UI_Loop_Anim item_rarity_8_anim_up;

    /// <summary>One is lit for each of its skills.</summary>
    [Count(3)]
    public SceneObject[] skill_icon_arr;

    public override void updateInfo()
    {
        base.updateInfo();
        ItemSlot.Name(nameLabel, collectObj);
        ItemSlot.Shine(item_rarity_8_anim_up, collectObj);
        ItemSlot.Stars(skill_icon_arr, collectObj.hasPetSkillList.Count);
    }

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        Registry.RewardWindows!.ShowSparePet(this);
    }

    public void useThisPet()
    {
        if (Registry.Hero!.isCurMapAreaShowPet)
            Registry.RewardWindows!.openPetChoose();
        else
            Announce.Toast("宠物不喜欢这里，无法上阵");
    }
}
