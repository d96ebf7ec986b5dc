namespace EmberWilds;

/// <summary>The cell of a mech material. Its number leaves out the pieces that are already in a slot.</summary>
public class UI_Ji_Jia_Enhance_Item : ItemCell
{
    public Label count_txt;

    private static V_JiJia_Enhance_UI Owner => Registry.Hud.MechPartWindows;

    public override void updateInfo()
    {
        base.updateInfo();
        count_txt.Text = ItemSlot.Times(Owner.RestOf(Item)?.count ?? 0);
    }

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenMechMaterial, this);
        Owner.ShowMaterial(Item);
    }
}
