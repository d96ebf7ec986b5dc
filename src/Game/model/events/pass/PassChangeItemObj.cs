namespace EmberWilds;

/// <summary>Something that the season's points buy.</summary>
public partial class PassChangeItemObj
{
    /// <summary>How long an offer that was taken counts as taken: for the day, the season or ever.</summary>
    public const int Daily = 1,
        Seasonal = 2,
        Once = 3;
    private const int NotForSale = 999;

    public GDEPassChangeRootData baseData;

    public ref GDEPassChangeRootData Record => ref baseData;

    /// <summary>What the points buy.</summary>
    public CollectObj? change_item;

    /// <summary>How often it was taken.</summary>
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

    /// <summary>How often it can still be taken. The sign of its number in the record doesn't matter.</summary>
    public int TimesLeft => Math.Max(0, Math.Abs(Record.change_count) - get_times);

    /// <summary>Notes and saves that it was taken once more.</summary>
    public void Take()
    {
        get_times++;
        if (Record.reset_type is Daily or Seasonal)
            SaveUtil.savePassChangeItemList();
        else if (Record.reset_type == Once)
            SaveUtil.savePassChangeOnce(Record.Key);
    }

    /// <summary>Gear follows the player's level; anything else stays what it is.</summary>
    public void refreshItem()
    {
        if (change_item == null || change_item.Record.type is ItemKind.Weapon or ItemKind.Equipment)
            change_item = EventRewards.Read(Record.reward1);
    }
}
