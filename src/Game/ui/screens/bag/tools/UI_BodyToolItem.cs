namespace EmberWilds;

/// <summary>The cell of a spare body tool or a material that the player can feed to another body tool.</summary>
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
