namespace EmberWilds;

/// <summary>The cell of a spare kit, or of the remaining material for kits.</summary>
public class UI_KitItem : ItemCell
{
    public Label levelLabel;

    public override void updateInfo()
    {
        base.updateInfo();
        levelLabel.Text = Kits.Rules.CornerText(Item);
    }

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenKit, this);
        Registry.Hud.KitWindows.showKitInfo(Item);
    }
}
