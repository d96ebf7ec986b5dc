namespace EmberWilds;

/// <summary>The cell of a stack of accessories or gems, which go into sockets of gear.</summary>
public abstract class SocketCell : ItemCell
{
    /// <summary>What the list of accessories or gems was opened for.</summary>
    public const int ForSocket = 1,
        ForMerge = 2,
        ForStars = 3;

    /// <summary>Which buttons the card of the chosen accessory or gem has.</summary>
    public const int FittedCard = 1,
        SocketCard = 2,
        MergeCard = 4,
        StarsCard = 5;

    /// <summary>The greatest number of cells that leaves room for the drawing below the list: one full row.</summary>
    public const int MostCellsAboveFiller = 5;

    public Label countLabel;
    public UI_Loop_Anim item_rarity_8_anim_up;

    public int windowType = ForSocket;

    protected abstract int Socketed { get; }

    public override void updateInfo()
    {
        base.updateInfo();
        updateCountNum();
        ItemSlot.Shine(item_rarity_8_anim_up, Item);
    }

    public void updateCountNum() => countLabel.Text = ItemSlot.Times(Item.count - Socketed);
}
