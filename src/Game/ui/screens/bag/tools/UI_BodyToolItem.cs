namespace EmberWilds;

/// <summary>The cell of a spare body tool, or of material for body tools that the player hasn't laid out yet.</summary>
public class UI_BodyToolItem : ItemCell
{
    public Label levelLabel;

    public override void updateInfo()
    {
        base.updateInfo();
        levelLabel.Text = BodyTools.Rules.CornerText(Item);
    }

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenBodyTool, this);
        Registry.RewardWindows.showBodyToolInfo(Item);
    }
}
