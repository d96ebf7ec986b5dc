/*
 * Draws an accessory's cell with its stars and, on a click, records the cell as chosen and opens
 * the stone window on the card that suits windowType, falling back to the socket card.
 */
namespace EmberWilds;

/// <summary>The cell of accessories that the player owns.</summary>
public class UI_StoneItem : SocketCell
{
    public SceneObject[] star_arr;

    protected override int Socketed => Item.StoneCountInSockets;

    public override void updateInfo()
    {
        base.updateInfo();
        ItemSlot.ShowFirst(star_arr, Item.StarsOfAccessory);
    }

    public override void OnClick()
    {
        RowList.Choose(ref Registry.ChosenStone, this);
        int card = windowType switch
        {
            ForMerge => MergeCard,
            ForStars => StarsCard,
            _ => SocketCard,
        };
        Registry.ShelterWindows.showStoneInfo(Item, card);
    }
}
