namespace EmberWilds;

public static partial class SaveUtil
{
    private const string MailboxKey = "mail_item_list";
    private const string NoReward = Noted.Null,
        Separators = "|#";

    public static bool checkHasMail() => Load(MailboxKey).Length > 0;

    public static bool HasMail(int id) => Load(MailboxKey).Split('|').Any(text => IdOf(text) == id);

    public static void saveOneMail(MailInfoData? mailInfoData)
    {
        if (mailInfoData == null)
            return;
        string mailbox = Load(MailboxKey);
        Save(MailboxKey, mailbox.Length == 0 ? Written(mailInfoData) : $"{mailbox}|{Written(mailInfoData)}");
        if (Registry.Player is { OwnsShelter: true }) // the mailbox stands there
            Announce.To(() => Registry.RewardWindows?.showMailMini());
    }

    private static string Written(MailInfoData mail)
    {
        string rewards =
            mail.rewardList.Count == 0 ? NoReward : string.Join(',', mail.rewardList.Select(SavedThing.Text));
        return $"{Text(mail.id)}#{WithoutSeparators(mail.title, Separators)}#{WithoutSeparators(mail.content, Separators)}#{rewards}#{mail.RankingPeriod}#{mail.rank_type}#{mail.rank_sub_type}";
    }

    /// <summary>All mails in the player's box; null when there are none.</summary>
    public static List<MailInfoData>? loadAllMail() =>
        Load(MailboxKey) is { Length: > 0 } mailbox ? [.. mailbox.Split('|').Select(ReadMail)] : null;

    private static MailInfoData ReadMail(string text)
    {
        var saved = new SavedRecord("mail", text, separator: '#');
        var mail = new MailInfoData(IdOf(text), title: saved.Text(1), content: saved.Text(2))
        {
            RankingPeriod = saved.Int(4),
            rank_type = saved.Int(5),
            rank_sub_type = saved.Int(6),
        };
        string rewards = saved.Text(3);
        // A mail without a reward brings a box of red gear
        if (rewards is NoReward or "")
            rewards = ItemKey.RedGearBox + "*1";
        mail.rewardList.AddRange(rewards.Split(',').Select(SavedThing.Read).OfType<CollectObj>());
        return mail;
    }

    private static int IdOf(string mail) => new SavedRecord("mail", mail, separator: '#').Int(0);

    public static void delOneMail(int id) => DeleteMails([id]);

    public static void DeleteMails(HashSet<int> ids) =>
        Save(
            MailboxKey,
            string.Join('|', Load(MailboxKey).Split('|').Where(text => !ids.Contains(IdOf(text))))
        );

    /// <summary>Server mails that were dealt with, after a leading "0"; null when there are none.</summary>
    public static string[]? loadServerMail() =>
        Load("server_mail_stats_list") is { Length: > 0 } saved ? saved.Split('|') : null;

    /// <inheritdoc cref="loadServerMail"/>
    public static string[]? SettledNotes() => loadServerMail();

    public static void saveOneServerMail(string mailKey) =>
        Save("server_mail_stats_list", $"{Saved("server_mail_stats_list", whenEmpty: "0")}|{mailKey}");

    public static void NoteSettled(string mailKey) => saveOneServerMail(mailKey);

    /// <summary>How many vouchers the account still has to get for what it paid while the game was being tested.</summary>
    public static int loadAskedRefund() =>
        new SavedRecord("refund", getLocalAccount("asked_refund")).Amount(0);

    /// <inheritdoc cref="loadAskedRefund"/>
    public static void saveAskedRefund(int count) => saveLocalAccount("asked_refund", Text(count));
}
