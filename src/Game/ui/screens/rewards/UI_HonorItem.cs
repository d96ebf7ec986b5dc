namespace EmberWilds;

/// <summary>One entry of the collection book in its window.</summary>
public partial class UI_HonorItem : Component
{
    /// <summary>The record of the entry's row.</summary>
    public GDEItemRootData itemBase;

    /// <summary>The rarity; on rows of stars 8, with the star from 1 to 5.</summary>
    public int rarity,
        star;
}
