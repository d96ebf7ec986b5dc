using System.Globalization;
using System.Text;

namespace EmberWilds;

// The bag, and what the player carries in the survival mode
public static partial class SaveUtil
{
    private const string BagKey = "p_c_itemList";

    /// <summary>What he carries in the survival mode.</summary>
    private const string CarriedKey = "p_c_live_itemList";

    // What a new player has; on the islands it is a blade
    private const string FirstThings =
        $"{ItemKey.Biscuit}*1|{ItemKey.MineralWater}*1|{ItemKey.Toolbox}*1|{ItemKey.AdvertTicket}*2";

    // 20990101#1 is the blade's own key, by which FirstCarriedWeapon puts it into his hand
    private const string FirstCarried = "near3_5_2*1*20990101#1*0*0*0*0*0*0*0";

    /// <summary>By the bag: records of things whose kind this version of the game doesn't know. They stay in the save for one that does.</summary>
    private static readonly Dictionary<string, List<string>> UnknownThings = [];

    /// <summary>A new game has none yet.</summary>
    public static bool HasBag => Load(BagKey).Length > 0;

    /// <summary>Grows with every change of the bag: until then, whoever has looked through it needn't look again.</summary>
    public static int BagSaves { get; private set; }

    /// <summary>Saves the bag; the survival mode has one of its own.</summary>
    public static void SavePlayerItemList()
    {
        if (Registry.Player?.Bag is not { } bag)
            return;
        BagSaves++;
        SaveLater(BagKey, record => Write(record, BagKey, bag.Items, ItemRecord.InBag));
    }

    /// <summary>What the player carries in the survival mode.</summary>
    public static void SaveLivePlayerItemList()
    {
        if (Registry.Player?.SurvivalBag is { } bag)
            SaveLater(CarriedKey, record => Write(record, CarriedKey, bag.Items, ItemRecord.InSurvivalBag));
    }

    /// <summary>The saved record of a thing. Its <c>save_str</c> alone lags behind until the frame's end writes the bag out.</summary>
    public static string RecordOf(CollectObj item)
    {
        bool isBagDue = Store.IsDue(Registry.SavePrefix + BagKey);
        if (isBagDue && Registry.Player.Bag.Items.Contains(item))
            item.SavedText = ItemRecord.InBag(item);
        return item.SavedText;
    }

    private static void Write(
        StringBuilder record,
        string key,
        List<CollectObj> items,
        Func<CollectObj, string> recordOf
    )
    {
        AddList(record, '|', items, (text, item) => text.Append(item.SavedText = recordOf(item)));
        foreach (string thing in UnknownThings.GetValueOrDefault(key, []))
            record.Append(record.Length > 0 ? "|" : "").Append(thing);
    }

    /// <summary>The things in the bag; at the very beginning of the game the first ones, whatever was saved.</summary>
    public static List<CollectObj> LoadPlayerItemList()
    {
        string saved = Load(BagKey);
        bool isAtBeginning =
            Registry.Player is { } player
            && player.getCurMapId() == MapId.FirstChapter
            && player.getCurAreaId() == Player_in_area_id.area0;
        if (saved.Length == 0 || isAtBeginning)
            saved = Registry.StartsWithTestGear ? TestInventory.Text : FirstThings;
        return Read(BagKey, saved);
    }

    /// <inheritdoc cref="SaveLivePlayerItemList"/>
    public static List<CollectObj> LoadLivePlayerItemList() =>
        Read(CarriedKey, Saved(CarriedKey, FirstCarried));

    /// <summary>Full keys.</summary>
    internal static IEnumerable<string> BagsWithUnreadableThings =>
        new[] { BagKey, CarriedKey }.Where(key => Load(key).Split('|').Any(IsUnreadable)).Select(FullKeyOf);

    /// <summary>They stay in the copy that is set aside.</summary>
    internal static void LeaveOutUnreadableThings()
    {
        foreach (string bag in BagsWithUnreadableThings.ToArray())
        {
            string saved = ReadByFullKey(bag);
            SetAside(bag, saved);
            WriteByFullKey(bag, string.Join('|', saved.Split('|').Where(thing => !IsUnreadable(thing))));
        }
    }

    /// <summary>Each thing has a key and a count at least.</summary>
    private static bool IsUnreadable(string thing) =>
        thing.Length > 0
        && !(
            thing.Split('*') is [_, var count, ..] && int.TryParse(count, CultureInfo.InvariantCulture, out _)
        );

    /// <summary>A thing that can't be read costs only itself. When it is damaged, the whole bag as it was is set aside, for the next save leaves the thing out.</summary>
    private static List<CollectObj> Read(string key, string saved)
    {
        var items = new List<CollectObj>();
        var unknown = UnknownThings[key] = [];
        foreach (string record in saved.Split('|'))
        {
            string[] fields = record.Split('*');
            try
            {
                var item = new CollectObj(
                    key: fields[0],
                    count: int.Parse(fields[1], CultureInfo.InvariantCulture),
                    fields
                )
                {
                    SavedText = record,
                };
                if (item.Record.Key == ItemKey.MonsterTin && fields[0] != ItemKey.MonsterTin)
                    throw new KeyNotFoundException("a tin stands for it"); // and would be saved without its values
                items.Add(item);
            }
            catch (Exception ex) when (record.Length > 0 && !IsUnreadable(record))
            {
                Log.Warn($"{key} keeps what can't be used now: \"{record}\" {ex.Message}");
                unknown.Add(record);
            }
            catch (Exception ex)
            {
                Log.Error(
                    $" itemInfoArr[0] =  {fields[0]} itemInfoArr[1] =  {fields.ElementAtOrDefault(1)} error:{ex}"
                );
                SetAside(Registry.SavePrefix + key, saved);
            }
        }
        return items;
    }
}
