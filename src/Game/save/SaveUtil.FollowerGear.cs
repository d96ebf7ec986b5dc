using System.Text;

namespace EmberWilds;

public static partial class SaveUtil
{
    private static readonly string[] FollowerGear =
    [
        GradedKey.OfLevel("clothes", level: 15, Rarity.Purple),
        GradedKey.OfLevel("shose", level: 15, Rarity.Blue),
        GradedKey.OfLevel("pants", level: 15, Rarity.Purple),
        GradedKey.OfLevel("hat", level: 15, Rarity.Purple),
        GradedKey.OfLevel("armor", level: 17, Rarity.Purple),
    ];

    private static readonly string[] PlainGear =
    [
        .. new[] { "clothes", "shose", "pants", "hat", "armor" }.Select(family =>
            GradedKey.OfLevel(family, level: 10, Rarity.White)
        ),
    ];

    /// <summary>Lays a new follower's weapon and gear into the bag, and returns the follower's record.</summary>
    private static string Equip(FollowerFight_All_Pb name)
    {
        DressPlayer();
        string gear = string.Join(',', FollowerGear.Select(Give));
        string weapon = Give(
            name switch
            {
                FollowerFight_All_Pb.Farmer => GradedKey.OfLevel("near4", level: 12, Rarity.Purple),
                FollowerFight_All_Pb.Girl_Hunter => GradedKey.OfLevel("ak2", level: 10, Rarity.Purple),
                _ => GradedKey.OfLevel("ak4", level: 12, Rarity.Purple),
            }
        );
        // Health and level are worked out anew when the newcomer first comes along
        const int Health = 20_000,
            Level = 17;
        // The last five fields: one for talents, and four to spare
        return $"{FollowerFightObj.Newcomer}|{Health}|{weapon}|{gear}|{Level}{SpareFields(5)}";
    }

    private static void DressPlayer()
    {
        var player = Registry.Player;
        for (int slot = 0; slot < PlainGear.Length; slot++)
        {
            if (player.UsualGear.Slots[slot] == null)
                player.Bag.addItem(new CollectObj(PlainGear[slot], 1));
        }
    }

    /// <summary>Lays a thing straight into the bag. If it was picked up, it would go into the player's own empty slots.</summary>
    private static string Give(string key)
    {
        var item = new CollectObj(key, 1);
        Registry.Player.Bag.Items.Insert(0, item);
        SavePlayerItemList();
        return AddPiece(new StringBuilder(), item, whenNone: "").ToString();
    }

    private static StringBuilder AddPiece(StringBuilder record, CollectObj? item, string whenNone)
    {
        record.Append(item == null ? whenNone : item.Key);
        return item is { OwnKey.Length: > 0 } ? record.Append('*').Append(item.OwnKey) : record;
    }
}
