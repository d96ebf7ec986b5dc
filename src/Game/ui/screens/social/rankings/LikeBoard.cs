namespace EmberWilds;

/// <summary>A ranking whose players can be liked.</summary>
/// <param name="Key">The name of the ranking for which the server counts the likes.</param>
/// <param name="Name">What the liked player's list of visitors calls the ranking.</param>
/// <param name="Liked">The user ids of those who can't be liked again.</param>
public sealed partial record LikeBoard(string Key, string Name, LikeBoard.Counter Left, List<string> Liked)
{
    private const int CoinsOfLike = 100;

    public const float NoToast = 0;

    public delegate ref int Counter(SysObj account);

    /// <summary>Whether the skin of the player's ranking board can add coins to the reward for a like.</summary>
    public bool PaysForSkin { get; init; }

    /// <summary>The seconds for which the message about the coins is shown, or <see cref="NoToast"/>.</summary>
    public float ToastSeconds { get; init; } = 1;

    /// <summary>Saves how many likes are left.</summary>
    public Action Save { get; init; } = SaveUtil.SaveIdleRewardAndLikes;

    /// <summary>Likes that the server hasn't answered yet count as spent.</summary>
    public int Remaining =>
        Left(Registry.Account) - Registry.Hud.likesUnderWay.Count(like => like.Board == Key);

    public bool Offers(string player) => Remaining > 0 && !IsLiked(player);

    public bool IsLiked(string player) =>
        Liked.Contains(player) || Registry.Hud.likesUnderWay.Contains((Key, player));

    /// <summary>Sends a like. When the server has taken it, the coins are paid and <paramref name="liked"/> is called.</summary>
    public void Give(string player, Action liked, Action? failed = null)
    {
        if (!Offers(player))
            return;
        Registry.Hud.likesUnderWay.Add((Key, player));
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.likePlayer(
            player,
            Key,
            _ =>
            {
                Registry.Hud.hideUiLoadingAnim();
                Registry.Hud.likesUnderWay.Remove((Key, player));
                Liked.Add(player);
                int coinsForSkin = PaysForSkin ? CoinsForSkin() : 0;
                SaveUtil.AllOrNothing(() =>
                {
                    Left(Registry.Account)--;
                    Save();
                    GiveCoins(CoinsOfLike + coinsForSkin);
                });
                if (ToastSeconds != NoToast)
                    TellCoins(coinsForSkin);
                liked();
                CountForEvents();
            },
            () =>
            {
                Registry.Hud.likesUnderWay.Remove((Key, player));
                failed?.Invoke();
            }
        );
        MyHttpUtil.visitPlayer(player, VisitMark.LikeInRanking, Name);
    }

    private void TellCoins(int coinsForSkin)
    {
        string more = coinsForSkin > 0 ? $"（其中外观奖励{coinsForSkin}）" : "";
        Announce.Toast($"获得硬币 x{CoinsOfLike + coinsForSkin}{more}", ToastSeconds);
    }

    public static void GiveCoins(int coins = CoinsOfLike) =>
        Registry.Player.Bag.Gain(new CollectObj(ItemKey.Coins, coins), PlayerItemListObj.NotInServerLog);

    public static void CountForEvents()
    {
        Registry.Player.NewServerEvent?.CountDeed(EventQuestKind.LikePlayer);
        Registry.Player.ThemeDays?.CountDeed(EventQuestKind.LikePlayer);
    }

    private static int CoinsForSkin()
    {
        var skins = Registry.Account.Skins;
        return skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreLikesAndCoins)
            ? (int)MathF.Ceiling(skins.BonusOf(SkinGroup.Ranking, RankingLook.MoreLikesAndCoins) * CoinsOfLike)
            : 0;
    }
}
