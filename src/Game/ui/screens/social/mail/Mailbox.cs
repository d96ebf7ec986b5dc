namespace EmberWilds;

/// <summary>
/// Pays out the rewards of mails, each of them once. The save notes which mails were claimed, so neither a late
/// answer nor a restart pays them again.
/// </summary>
public sealed class Mailbox
{
    /// <summary>The most mails that one line in the server's log may list.</summary>
    private const int LettersOfLogLine = 50;

    /// <summary>
    /// The ids of the mails that the player has claimed, while the server hasn't answered yet.
    /// </summary>
    private readonly HashSet<int> _underWay = [];

    /// <summary>
    /// The ids of the mails that the server has marked as claimed, but whose rewards this save lacks: the answer was lost,
    /// or the player has gone back to an older save.
    /// </summary>
    private readonly HashSet<int> _givenOut = [];

    private static bool IsLocal(MailInfoData mail) => mail.id < 0;

    private static string Paid(MailInfoData mail) => $"paid_{mail.id}";

    private static bool Notes(string note) => MyHttpUtil.checkMailHasGet(note, SaveUtil.SettledNotes());

    /// <summary>
    /// Returns all mails in the order of the list: first the game's own, the newest on top, then the server's
    /// unclaimed ones, then the claimed ones.
    /// </summary>
    public List<MailInfoData> InOrder(IEnumerable<MailInfoData> fromServer)
    {
        var mails = new List<MailInfoData>();
        foreach (var mail in fromServer)
        {
            bool isPaid = Notes(Paid(mail));
            if (mail.claimed && !isPaid)
                _givenOut.Add(mail.id);
            else if (isPaid && !mail.claimed)
                MyHttpUtil.NoteClaimed(mail.id); // the server may have gone back to an older database, and then has forgotten the claim
            mail.claimed = isPaid;
            mails.Insert(mail.claimed ? mails.Count : 0, mail);
        }
        foreach (var mail in SaveUtil.loadAllMail() ?? [])
            mails.Insert(0, mail);
        return mails;
    }

    /// <param name="paid">Called when the player has got the rewards.</param>
    public void Claim(MailInfoData mail, Action paid)
    {
        if (mail.claimed || _underWay.Contains(mail.id))
            return;
        if (IsLocal(mail) || _givenOut.Contains(mail.id))
        {
            PayNow();
            return;
        }
        _underWay.Add(mail.id);
        MyHttpUtil.getMailReward(mail.id, PayNow, () => _underWay.Remove(mail.id));

        void PayNow()
        {
            _underWay.Remove(mail.id);
            if (Pay(mail, mail.title + "邮件领取"))
                paid();
        }
    }

    /// <summary>
    /// The game's own mails that can be claimed without opening them: all but the rewards of rankings.
    /// </summary>
    public static List<MailInfoData> ClaimableAtOnce =>
        (SaveUtil.loadAllMail() ?? []).FindAll(mail => mail.RankingPeriod < 1);

    public static List<MailInfoData> ClaimAll()
    {
        var mails = ClaimableAtOnce;
        if (mails.Count == 0)
            return mails;
        EmberWilds.Claim.MarkAndGrant(
            ClaimState.Ready,
            () => SaveUtil.DeleteMails([.. mails.Select(mail => mail.id)]),
            mails.SelectMany(mail => mail.rewardList),
            PlayerItemListObj.NotInServerLog
        );
        foreach (var same in mails.GroupBy(mail => mail.title))
        foreach (var some in same.Chunk(LettersOfLogLine))
            MyHttpUtil.updateItemListLog(
                [.. some.SelectMany(mail => mail.rewardList)],
                "邮件一键领取" + same.Key
            );
        return mails;
    }

    private static bool Pay(MailInfoData mail, string sourceInServerLog)
    {
        bool isDue = IsLocal(mail)
            ? SaveUtil.loadAllMail()?.Exists(saved => saved.id == mail.id) == true
            : !Notes(Paid(mail));
        // When a purchase was delivered a second time, the mail about it only shows the goods. Claiming this mail pays
        // nothing
        var rewards = mail.RedeliveredPurchase == "" ? mail.rewardList : [];
        var state = isDue ? ClaimState.Ready : ClaimState.Claimed;
        bool isPaid = EmberWilds.Claim.MarkAndGrant(
            state,
            () => Mark(mail),
            rewards,
            PlayerItemListObj.NotInServerLog
        );
        if (isPaid)
            MyHttpUtil.updateItemListLog(rewards, sourceInServerLog);
        mail.claimed = true;
        return isPaid;
    }

    private static void Mark(MailInfoData mail)
    {
        if (IsLocal(mail))
            SaveUtil.delOneMail(mail.id);
        else
            SaveUtil.NoteSettled(Paid(mail));
    }
}
