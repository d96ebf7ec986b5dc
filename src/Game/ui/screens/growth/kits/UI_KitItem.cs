namespace EmberWilds;

/// <summary>A cell in the list of what can be fed to a kit: a spare kit, or material for kits.</summary>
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
