namespace EmberWilds.Rehearsal;

/// <summary>Everything of an account that is saved in the same frame in which it changes.</summary>
public static class Belongings
{
    /// <summary>The ids of mails whose rewards the game has asked the server for.</summary>
    public const string MailsAsked = "mails asked for";

    /// <summary>The ids of mails whose rewards have come.</summary>
    public const string MailsPaid = "mails paid";

    /// <summary>The ids of purchases whose goods haven't come yet.</summary>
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

    /// <summary>Returns everything that the player owns and has reached, as texts by the names of their fields.</summary>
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

    /// <summary>Returns how many of an item the account had when its values were written down.</summary>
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

    /// <summary>Splits a value that lists several ids, such as <see cref="MailsPaid"/>.</summary>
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
