using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>The numbers of an account that a monkey must leave in order.</summary>
public static class Tallies
{
    private static readonly FieldInfo[] Counts =
    [
        .. typeof(SysObj)
            .GetFields()
            .Where(field =>
                field.FieldType == typeof(int) && field.Name.Contains("count", StringComparison.OrdinalIgnoreCase)
            ),
    ];

    /// <summary>Worked out anew when the game starts or a window opens; the merchant's offers; and the ends of offers that have never run.</summary>
    private static readonly string[] Derived =
    [
        "bag_count",
        "myPb",
        "Q_item",
        "curHNew", // saved only when it has changed much
        "isHasHandSetQ",
        "isUnLock",
        "goldQuestListObj",
        "powerService",
        "_sale1",
        "_sale2",
        "guild_ShopService",
        "tripShopService",
        "eqGroupSellEndTime",
    ];

    /// <summary>The name of a count of tries or claims that has fallen below 0.</summary>
    public static string? Negative(SysObj account) =>
        Array.Find(Counts, count => (int)count.GetValue(account)! < 0)?.Name;

    /// <summary>All that the player has grown and gathered.</summary>
    public static Snapshot Lasting(PlayerObj player)
    {
        player.powerUpListObj.init(); // as its window does
        player.buffListObj.clearAllBuff(); // those of pets and talents come and go
        player.updateAllCur();
        return new([player, MyGameGolbal.sysObj], [.. Snapshot.Passing, .. Derived]);
    }
}
