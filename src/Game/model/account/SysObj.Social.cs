/*
 * Loads the account's friends, the friends who were given a gift, and the counts for the rating
 * prompt and for sharing. Both lists hold user ids, which the save joins with '|'; isFriend and
 * isGift answer by searching them. The init methods only read the save, so they belong at login,
 * before anything asks for these values.
 */
namespace EmberWilds;

public partial class SysObj
{
    public List<string> curFriendList = [];

    public ref List<string> Friends => ref curFriendList;

    public List<string> curGiftToFriendList = [];

    public ref List<string> FriendsGivenGift => ref curGiftToFriendList;

    public int shareCloseAll;

    public int shareCurDayCount;

    /// <summary>The save keeps these counts of shared pictures; nothing else uses them.</summary>
    public int sharePetOrangeCount,
        sharePetRedCount,
        sharePetRed2Count,
        shareGuangJianCount,
        sharePassCount,
        shareVisitCount,
        shareVorn1Count,
        shareVorn2Count,
        shareStoneRedCount,
        sharePetChangeCount;

    public int rateGoodCount,
        rateBadCount,
        rateCloseCount;

    public void initFirend()
    {
        // Split turns an empty text into one empty id, so empty and null are skipped. The ids are
        // added to the list, not put in its place: a second call would enter each friend twice.
        if (SaveUtil.LoadFriendInfo() is { Length: > 0 } friends)
            Friends.AddRange(friends.Split('|'));
        if (SaveUtil.LoadFriendGift() is { Length: > 0 } gifts)
            FriendsGivenGift.AddRange(gifts.Split('|'));
    }

    public bool isFriend(string userid) => Friends.Contains(userid);

    public bool HadGiftToday(string userid) => isGift(userid);

    /// <summary>
    /// No date is checked here; the answer covers whatever ids the list holds.
    /// </summary>
    public bool isGift(string userid) => FriendsGivenGift.Contains(userid);

    public void initRateAbout()
    {
        var saved = new SavedRecord("rating prompt", SaveUtil.loadRateAbout());
        rateGoodCount = saved.Amount(0);
        rateBadCount = saved.Amount(1);
        rateCloseCount = saved.Amount(2);
    }

    public void initShareAbout()
    {
        // Each value is found by its position alone. A new count belongs after 11, since one put
        // in between would shift the values of existing saves.
        var saved = new SavedRecord("shares", SaveUtil.loadShareAbout());
        shareCloseAll = saved.Amount(0);
        shareCurDayCount = saved.Amount(1);
        sharePetOrangeCount = saved.Amount(2);
        sharePetRedCount = saved.Amount(3);
        sharePetRed2Count = saved.Amount(4);
        shareGuangJianCount = saved.Amount(5);
        sharePassCount = saved.Amount(6);
        shareVisitCount = saved.Amount(7);
        shareVorn1Count = saved.Amount(8);
        shareVorn2Count = saved.Amount(9);
        shareStoneRedCount = saved.Amount(10);
        sharePetChangeCount = saved.Amount(11);
    }
}
