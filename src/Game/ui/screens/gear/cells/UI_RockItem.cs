namespace EmberWilds;

/// <summary>The cell of gems that the player owns.</summary>
public class UI_RockItem : SocketCell
{
    protected override int Socketed => collectObj.TimesGemSocketed;

    public override void OnClick()
    {
        Registry.Hud!.GemWindows.showRockInfo(collectObj, windowType == ForMerge ? MergeCard : SocketCard);
        RowList.Choose(ref Registry.ChosenGem, this);
    }
}
