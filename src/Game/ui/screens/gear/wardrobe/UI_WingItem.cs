namespace EmberWilds;

/// <summary>A spare wing in the chooser.</summary>
public class UI_WingItem : ItemCell
{
    public Label levelLabel;
    public UI_Loop_Anim ring;

    public override void updateInfo()
    {
        base.updateInfo();
        levelLabel.Text = ItemSlot.Level(collectObj.wing_level);
        ItemSlot.Ring(ring, Util.RarityOfStep(collectObj.wing_step));
    }

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        RowList.Choose(ref Registry.ChosenWing, this);
        Registry.Hud!.v_Player_Skin_UI.showWingInfo(collectObj);
    }
}
