using System.Globalization;
using System.Text;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string BagKey = "p_c_itemList";

    private const string CarriedKey = "p_c_live_itemList";

    // What a new player has in the usual bag; in the survival mode he has a blade
    private const string FirstThings =
        $"{ItemKey.Biscuit}*1|{ItemKey.MineralWater}*1|{ItemKey.Toolbox}*1|{ItemKey.AdvertTicket}*2";

    // 20990101#1 is the blade's own key. FirstCarriedWeapon names the blade by this key, so that it is in the
    // player's hand
    private const string FirstCarried = "near3_5_2*1*20990101#1*0*0*0*0*0*0*0";

    /// <summary>Records of things that this version of the game doesn't know, by the key of their bag. They stay in the save for a version that knows them.</summary>
    private static readonly Dictionary<string, List<string>> UnknownThings = [];

    public static bool HasBag => Load(BagKey).Length > 0;

    /// <summary>Rises each time the bag is saved. As long as it stays the same, the bag hasn't changed.</summary>
    public static int BagSaves { get; private set; }

    public static void SavePlayerItemList()
    {
        if (Registry.Player?.Bag is not { } bag)
            return;
        BagSaves++;
        SaveLater(BagKey, record => Write(record, BagKey, bag.Items, ItemRecord.InBag));
    }

    public static void SaveLivePlayerItemList()
    {
        if (Registry.Player?.SurvivalBag is { } bag)
            SaveLater(CarriedKey, record => Write(record, CarriedKey, bag.Items, ItemRecord.InSurvivalBag));
    }

    /// <summary>The current record of a thing. The thing's <see cref="CollectObj.SavedText"/> may be out of date until the bag is written at the frame's end.</summary>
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

    /// <summary>Reads the bag. At the very beginning of the game it holds the things of a new player, whatever was saved.</summary>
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

    public static List<CollectObj> LoadLivePlayerItemList() =>
        Read(CarriedKey, Saved(CarriedKey, FirstCarried));

    internal static IEnumerable<string> BagsWithUnreadableThings =>
        new[] { BagKey, CarriedKey }.Where(key => Load(key).Split('|').Any(IsUnreadable)).Select(FullKeyOf);

    /// <summary>Removes unreadable things from the bags. The old text of each changed bag is kept aside.</summary>
    internal static void LeaveOutUnreadableThings()
    {
        foreach (string bag in BagsWithUnreadableThings.ToArray())
        {
            string saved = ReadByFullKey(bag);
            SetAside(bag, saved);
            WriteByFullKey(bag, string.Join('|', saved.Split('|').Where(thing => !IsUnreadable(thing))));
        }
    }

    private static bool IsUnreadable(string thing) =>
        thing.Length > 0
        && !(
            thing.Split('*') is [_, var count, ..] && int.TryParse(count, CultureInfo.InvariantCulture, out _)
        );

    /// <summary>
    /// Reads the things in a bag. Damaged ones are left out, and the next save no longer has them. So the whole text of
    /// the bag is set aside first.
    /// </summary>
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
                    throw new KeyNotFoundException("a tin stands for it"); // a thing with an unknown key gets the record of a tin, and would be saved as one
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
