namespace EmberWilds;

/// <summary>Gifts to friends, one a day for each friend.</summary>
public static class FriendGifts
{
    private const int CoinsOfOne = 100,
        CoinsOfEachInAll = 50;

    public static bool AreGiftsUsedUp => Registry.Account.FriendsGivenGift.Count >= FriendList.MostGiftsADay;

    public static bool HaveAllGotTheirs =>
        Registry.Account.Friends.Count > 0 && !Registry.Account.Friends.Exists(LacksGift);

    /// <summary>
    /// Sends a gift to a friend. The player gets coins for it when the server has passed the gift on.
    /// </summary>
    public static void Give(string friend, Action given, Action failed) =>
        MyHttpUtil.giftToFriend(
            friend,
            () =>
            {
                if (!Registry.Account.HadGiftToday(friend))
                    Note([friend], CoinsOfOne);
                given();
            },
            failed
        );

    /// <summary>Notes a gift to each friend who hasn't got one today, and returns how many these are.</summary>
    public static int NoteAll()
    {
        var rest = Registry.Account.Friends.Where(LacksGift).Distinct().ToList();
        if (rest.Count > 0)
            Note(rest, rest.Count * CoinsOfEachInAll);
        return rest.Count;
    }

    private static bool LacksGift(string friend) => !Registry.Account.HadGiftToday(friend);

    private static void Note(List<string> friends, int coins) =>
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.FriendsGivenGift.AddRange(friends);
            SaveUtil.saveFriendGift();
            LikeBoard.GiveCoins(coins);
        });
}
