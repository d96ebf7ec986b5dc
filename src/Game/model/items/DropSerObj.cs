namespace EmberWilds;

/// <summary>What one kill, box or searched place drops. Everything is decided when the object is made.</summary>
public partial class DropSerObj
{
    private const string OtherRow = "drop_key_";

    public GDEDropRootData? baseData;

    /// <summary>The record of the drop table that is rolled; null if a mode decides without one.</summary>
    public ref GDEDropRootData? Record => ref baseData;

    public string data_key;

    /// <summary>
    /// Drops that the caller adds to the rolls; "null" adds nothing. A text that begins with "null_other" replaces the
    /// rolls.
    /// </summary>
    public string speical_key;

    /// <inheritdoc cref="speical_key"/>
    public ref string ExtraDrops => ref speical_key;

    public List<CollectObj> dropList = [];

    public ref List<CollectObj> Things => ref dropList;

    public int isHasDropEquipCount;

    public ref int GearRolls => ref isHasDropEquipCount;

    public bool isBigBoss;

    /// <summary>Whether an elite has left the drop.</summary>
    public bool isLittleBoss;

    /// <inheritdoc cref="isLittleBoss"/>
    public ref bool IsElite => ref isLittleBoss;

    /// <summary>The difficulty. Some callers pass another number here, such as <see cref="RescueSweep"/>.</summary>
    public int difficult;

    /// <param name="extrasOrOtherRow">The <see cref="ExtraDrops"/>. A text such as "drop_key_…" names another record to roll.</param>
    public DropSerObj(
        string? key,
        int difficultyOrVariant = Difficulty.Normal,
        string? extrasOrOtherRow = Noted.Null
    )
    {
        key = key is null or "" or Noted.Null ? "drop_null" : key;
        this.difficult = difficultyOrVariant;
        this.ExtraDrops = extrasOrOtherRow ?? Noted.Null;
        data_key = key;
        if (this.ExtraDrops.Contains(OtherRow))
        {
            data_key = this.ExtraDrops[OtherRow.Length..];
            this.ExtraDrops = Noted.Null;
        }
        isBigBoss = isBigBossDrop();
        IsElite = isLittleBossDrop();

        if (Registry.IsInSurvival)
            DropInSurvival(key);
        else if (!DropOfMode(key))
            DropOfTable(key);
    }

    public bool isBigBossDrop() => data_key.Contains("gb_boss");

    public bool isLittleBossDrop() => data_key.Contains("gb_little_boss");

    private void AddFirst(string key, int count) => Add(place: 0, key, count);

    private void AddLast(string key, int count) => Add(Things.Count, key, count);

    private void Add(int place, string key, int count)
    {
        if (key != ItemKey.Experience || Registry.Player is { IsAtTopLevel: false })
            Things.Insert(place, new CollectObj(key, count));
    }

    private void AddReward(string text)
    {
        if (Util.ToItemObj(text) is { } item)
            Things.Add(item);
    }
}
