namespace EmberWilds;

/// <summary>The cell of a pet in the pet centre's picker.</summary>
public class UI_PetItem2 : ItemCell
{
    public SceneObject padlock;

    public override void updateInfo()
    {
        base.updateInfo();
        padlock.Active = Item.IsLocked;
    }

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenPetOfPicker, this);
        Registry.Hud.PetCentre.showPetInfo(Item);
    }
}
