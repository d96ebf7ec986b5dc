namespace EmberWilds;

/// <summary>The cell of a spare wing in the list from which wings are chosen.</summary>
public class UI_WingItem : ItemCell
{
    public Label levelLabel;
    public UI_Loop_Anim ring;

    public override void updateInfo()
    {
        base.updateInfo();
        levelLabel.Text = ItemSlot.Level(Item.wing_level);
        ItemSlot.Ring(ring, Util.RarityOfStep(Item.wing_step));
    }

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        RowList.Choose(ref Registry.ChosenWing, this);
        Registry.Hud.Wardrobe.showWingInfo(Item);
    }
}
