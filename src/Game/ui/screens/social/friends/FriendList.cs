namespace EmberWilds;

/// <summary>The lists in the friends' window, by the numbers of their tabs.</summary>
public static class FriendList
{
    public const int Friends = 1;

    /// <summary>Players who ask for the player's friendship.</summary>
    public const int Requests = 2;
    public const int Search = 3;

    /// <summary>Players whom the server recommends as friends.</summary>
    public const int Recommended = 4;

    public const int MostFriends = 40;
    public const int MostGiftsADay = MostFriends;

    public static string Title(int friendList) =>
        friendList switch
        {
            Friends => "好友列表",
            Requests => "申请列表",
            Search => "查找玩家",
            _ => "推荐玩家",
        };

    public static string Nobody(int friendList) =>
        friendList switch
        {
            Friends => "还没有好友，去推荐里认识几个",
            Requests => "没有新的好友申请",
            Search => "没有找到这位玩家",
            _ => "附近没有别的玩家",
        };
}
