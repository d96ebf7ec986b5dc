namespace EmberWilds.Rehearsal;

/// <summary>All of an account that is saved in the very frame in which it changes.</summary>
public static class Belongings
{
    /// <summary>Mails that the server was asked for, by their ids.</summary>
    public const string MailsAsked = "mails asked for";

    /// <summary>Mails whose rewards have come.</summary>
    public const string MailsPaid = "mails paid";

    /// <summary>Purchases whose goods are still to come.</summary>
    public const string OpenOrders = "open orders";

    /// <summary>What a fight lends and wears out: hunger is saved now and then, and rounds after the volley. Who comes back into a chapter pays stamina.</summary>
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

    /// <summary>The server tells it anew.</summary>
    private const string OfTheServer = "wholeSupplieListObj";

    private static readonly string[] Passing =
    [
        .. Snapshot.Passing,
        .. Tallies.Derived,
        .. OfTheFight,
        OfTheServer,
    ];

    /// <summary>All that he owns and has reached, as texts by the names of their fields.</summary>
    public static IReadOnlyDictionary<string, string> Of(PlayerObj player)
    {
        var values = new Snapshot([player, Registry.Account], Passing).Values.ToDictionary();
        foreach (var (i, item) in player.Bag.Items.Index())
            if (item.Record.type == ItemKind.Bullets)
                values.Remove($"PlayerObj.itemListObj.itemList[{i}].count");
        values[MailsAsked] = Mails("asked_");
        values[MailsPaid] = Mails("paid_");
        values[OpenOrders] = Joined(
            SaveUtil
                .getAllChargeOrderId()
                .Split('|', StringSplitOptions.RemoveEmptyEntries)
                .Select(order => SaveUtil.FieldsOfOrder(order)[SaveUtil.IdInOrder])
        );
        return values;
    }

    /// <summary>Of values that were written down.</summary>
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

    /// <summary>The parts of a value that holds several.</summary>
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
