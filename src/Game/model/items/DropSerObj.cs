namespace EmberWilds;

/// <summary>What one kill, box or search spot drops: decided whole when it is made.</summary>
public partial class DropSerObj
{
    private const string OtherRow = "drop_key_";

    public GDEDropRootData? baseData;

    /// <summary>The row of the table that is rolled; null when a mode decides without one.</summary>
    public ref GDEDropRootData? Record => ref baseData;

    /// <summary>The row of the table that is rolled.</summary>
    public string data_key;

    /// <summary>What the caller wants to fall besides the rolls; "pay" for more of what the forest gives, which none of our maps asks for; "null" when there is nothing.</summary>
    public string speical_key;

    /// <inheritdoc cref="speical_key"/>
    public ref string ExtraDrops => ref speical_key;

    /// <summary>In the order in which the things fall.</summary>
    public List<CollectObj> dropList = [];

    /// <summary>In the order in which they fall.</summary>
    public ref List<CollectObj> Things => ref dropList;

    /// <summary>Rolls that went for gear.</summary>
    public int isHasDropEquipCount;

    /// <inheritdoc cref="isHasDropEquipCount"/>
    public ref int GearRolls => ref isHasDropEquipCount;

    /// <summary>A chapter's boss has left it.</summary>
    public bool isBigBoss;

    /// <summary>An elite has left it; a sweep of the survival mode counts as one.</summary>
    public bool isLittleBoss;

    /// <inheritdoc cref="isLittleBoss"/>
    public ref bool IsElite => ref isLittleBoss;

    /// <summary>The difficulty. In its place a sweep of an island names the island, the map's supplies whether they are festive, that of a rescue is <see cref="RescueSweep"/>, and that of the headquarters may be <see cref="WithoutHeadquartersMap"/>.</summary>
    public int difficult;

    /// <param name="extrasOrOtherRow">What falls besides the rolls or in their place; or, as "drop_key_…", the row that is rolled instead.</param>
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

    /// <summary>A text that names no item adds nothing.</summary>
    private void AddReward(string text)
    {
        if (Util.ToItemObj(text) is { } item)
            Things.Add(item);
    }
}
