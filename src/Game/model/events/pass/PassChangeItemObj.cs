namespace EmberWilds;

public partial class PassChangeItemObj
{
    /// <summary>How long a purchase counts against the offer's limit: for the day, for the season, or forever.</summary>
    public const int Daily = 1,
        Seasonal = 2,
        Once = 3;
    private const int NotForSale = 999;

    public GDEPassChangeRootData baseData;

    public ref GDEPassChangeRootData Record => ref baseData;

    public CollectObj? change_item;

    public int get_times;

    public PassChangeItemObj(GDEPassChangeRootData baseRoot)
    {
        Record = baseRoot;
        refreshItem();
        get_times = baseRoot.reset_type switch
        {
            Daily or Seasonal => SaveUtil.getIsPassChange(baseRoot.Key),
            Once => SaveUtil.getIsPassChangeOnce(baseRoot.Key) ? 1 : 0,
            _ => NotForSale,
        };
    }

    /// <summary>How often the player can still take the offer. In the table, the limit may have a minus sign.</summary>
    public int TimesLeft => Math.Max(0, Math.Abs(Record.change_count) - get_times);

    public void Take()
    {
        get_times++;
        if (Record.reset_type is Daily or Seasonal)
            SaveUtil.savePassChangeItemList();
        else if (Record.reset_type == Once)
            SaveUtil.savePassChangeOnce(Record.Key);
    }

    /// <summary>Makes the item anew if it is gear, since gear depends on the player's level.</summary>
    public void refreshItem()
    {
        if (change_item == null || change_item.Record.type is ItemKind.Weapon or ItemKind.Equipment)
            change_item = EventRewards.Read(Record.reward1);
    }
}
