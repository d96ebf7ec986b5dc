namespace EmberWilds;

/// <summary>Gifts to friends, which bring the giver coins: one a day for each friend.</summary>
public static class FriendGifts
{
    private const int CoinsOfOne = 100,
        CoinsOfEachInAll = 50;

    public static bool AreGiftsUsedUp => Registry.Account.FriendsGivenGift.Count >= FriendList.MostGiftsADay;

    /// <summary>Each friend that the server told of has got his today.</summary>
    public static bool HaveAllGotTheirs =>
        Registry.Account.Friends.Count > 0 && !Registry.Account.Friends.Exists(LacksGift);

    /// <summary>It is paid for when the server has passed it on. The same one may be asked for twice, and counts once.</summary>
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

    /// <summary>The server has sent one to every friend. Returns how many hadn't got theirs yet.</summary>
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
