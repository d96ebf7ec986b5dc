namespace EmberWilds;

public static partial class SaveUtil
{
    public static string LoadFriendInfo() => Load("My_Friend_info");

    public static void saveFriendInfo(IEnumerable<UI_FriendItem> friendItems)
    {
        Registry.Account.Friends.Clear();
        Registry.Account.Friends.AddRange(friendItems.Select(row => row.player_id));
        SaveFriends();
    }

    /// <summary>Strikes a friend off the saved list.</summary>
    public static void ForgetFriend(string player)
    {
        Registry.Account.Friends.Remove(player);
        SaveFriends();
    }

    private static void SaveFriends() => Save("My_Friend_info", string.Join('|', Registry.Account.Friends));

    public static string LoadFriendGift() => Load("My_Friend_Gift_Info");

    public static void saveFriendGift() =>
        Save("My_Friend_Gift_Info", string.Join('|', Registry.Account.FriendsGivenGift));

    public static void clearFriendGift() => Clear("My_Friend_Gift_Info");

    public static string LoadFriendMailCount() => Load("My_Friend_Mail_Count");

    public static void saveFriendMailCount(int count) => Save("My_Friend_Mail_Count", count);

    /// <summary>The number of the last message about gifts that the game has received from the server.</summary>
    public static int loadHeardGifts() => new SavedRecord("heard gifts", Load("My_Heard_Gifts")).Amount(0);

    public static void saveHeardGifts(int telling)
    {
        int saved = HeardGiftsOnDisk;
        Save("My_Heard_Gifts", telling);
        _heardGiftsOnDisk = saved;
        Store.WhenWritten(() => _heardGiftsOnDisk = null);
    }

    /// <summary>
    /// The number of the last message about gifts that is surely on the disk. The game confirms no later message,
    /// because the server forgets the gifts of confirmed ones.
    /// </summary>
    public static int HeardGiftsOnDisk => _heardGiftsOnDisk ?? loadHeardGifts();

    /// <summary>The number that the disk has while a newer one isn't written yet; null when the disk has the latest.</summary>
    private static int? _heardGiftsOnDisk;

    public static void clearFriendMailCount() => Clear("My_Friend_Mail_Count");

    public static string loadRateAbout() => Load("rate_about");

    public static void saveRateAbout() =>
        Save(
            "rate_about",
            Row(Registry.Account.rateGoodCount, Registry.Account.rateBadCount, Registry.Account.rateCloseCount)
        );

    /// <summary>
    /// The first field is 1 once the player wants no more questions about sharing a picture of the game. Only twelve
    /// fields are used.
    /// </summary>
    public static string loadShareAbout() => Saved("p_share_about", Zeros(23));

    public static void saveShareAbout() =>
        Save(
            "p_share_about",
            Row(
                Registry.Account.shareCloseAll,
                Registry.Account.shareCurDayCount,
                Registry.Account.sharePetOrangeCount,
                Registry.Account.sharePetRedCount,
                Registry.Account.sharePetRed2Count,
                Registry.Account.shareGuangJianCount,
                Registry.Account.sharePassCount,
                Registry.Account.shareVisitCount,
                Registry.Account.shareVorn1Count,
                Registry.Account.shareVorn2Count,
                Registry.Account.shareStoneRedCount,
                Registry.Account.sharePetChangeCount
            ) + SpareFields(12)
        );
}
