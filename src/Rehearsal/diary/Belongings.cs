namespace EmberWilds.Rehearsal;

/// <summary>What an account has: the name of each value, and the value as a text.</summary>
public static class Belongings
{
    public const string MailsPaid = "mails paid";

    public const string OpenOrders = "open orders";

    /// <summary>Fields that a fight changes and that aren't saved in the same frame, such as hunger and attack.</summary>
    private static readonly string[] OfTheFight =
    [
        "buffListObj",
        "curPower",
        "isPowering",
        "curFood",
        "curWater",
        "curANew", // attack and defence, as fights use them
        "curDNew",
        "maxHp",
        "curAtk",
        "curDef",
        "baseAtk",
        "baseDef",
        "baseHp",
        "basePower",
        "WeaponSlots.curNum",
        "WeaponSlots.curWeaponObj",
        .. typeof(GrownStats).GetFields().Select(rate => rate.Name),
    ];

    /// <summary>A field that the save can lack, since the server sends its value again.</summary>
    private const string OfTheServer = "wholeSupplieListObj";

    private static readonly string[] Passing =
    [
        .. Snapshot.Passing,
        .. Tallies.Derived,
        .. OfTheFight,
        OfTheServer,
    ];

    public static IReadOnlyDictionary<string, string> Of(PlayerObj player)
    {
        var values = new Snapshot([player, Registry.Account], Passing).Values.ToDictionary();
        foreach (var (i, item) in player.Bag.Items.Index())
            if (item.Record.type == ItemKind.Bullets)
                values.Remove($"PlayerObj.itemListObj.itemList[{i}].count");
        values[MailsPaid] = Mails("paid_");
        values[OpenOrders] = Joined(
            SaveUtil
                .getAllChargeOrderId()
                .Split('|', StringSplitOptions.RemoveEmptyEntries)
                .Select(order => SaveUtil.FieldsOfOrder(order)[SaveUtil.IdInOrder])
        );
        return values;
    }

    public static int CountOf(string item, IReadOnlyDictionary<string, string> account)
    {
        const string Key = ".data_key";
        return account
            .Where(value =>
                value.Value == item
                && value.Key.StartsWith("PlayerObj.itemListObj.itemList", StringComparison.Ordinal)
                && value.Key.EndsWith(Key, StringComparison.Ordinal)
            )
            .Sum(value => int.Parse(account[value.Key[..^Key.Length] + ".count"]));
    }

    public static string[] List(string name, IReadOnlyDictionary<string, string> account) =>
        account[name].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static string Mails(string note) =>
        Joined(
            (SaveUtil.SettledNotes() ?? [])
                .Where(mail => mail.StartsWith(note, StringComparison.Ordinal))
                .Select(mail => mail[note.Length..])
        );

    private static string Joined(IEnumerable<string> names) => string.Join(' ', names);
}
