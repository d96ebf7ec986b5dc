namespace EmberWilds;

/// <summary>The cell of gems that the player owns.</summary>
public class UI_RockItem : SocketCell
{
    protected override int Socketed => Item.GemCountInSockets;

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenGem, this);
        Registry.Hud.GemWindows.showRockInfo(Item, windowType == ForMerge ? MergeCard : SocketCard);
    }
}
