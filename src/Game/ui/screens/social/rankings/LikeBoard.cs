namespace EmberWilds;

/// <summary>A ranking whose players can be liked, a few times a day, for coins.</summary>
/// <param name="Key">What the server counts the likes by.</param>
/// <param name="Name">What the liked player reads in his list of visitors.</param>
/// <param name="Left">How many are left today.</param>
/// <param name="Liked">Who has got one since the game began, and gets no second. With a new list each time the same player can be liked again.</param>
public sealed partial record LikeBoard(string Key, string Name, LikeBoard.Counter Left, List<string> Liked)
{
    private const int CoinsOfLike = 100;

    /// <summary>The coins alone tell it.</summary>
    public const float NoToast = 0;

    public delegate ref int Counter(SysObj account);

    /// <summary>A worn look adds its coins.</summary>
    public bool PaysForSkin { get; init; }

    /// <summary>How long the player reads what he got, or <see cref="NoToast"/>.</summary>
    public float ToastSeconds { get; init; } = 1;

    /// <summary>The record of the idle reward also holds the likes that are left on most rankings.</summary>
    public Action Save { get; init; } = SaveUtil.SaveIdleRewardAndLikes;

    /// <summary>Without those whose answer is still on its way.</summary>
    public int Remaining =>
        Left(Registry.Account) - Registry.Hud.likesUnderWay.Count(like => like.Board == Key);

    /// <summary>The player can be liked now: a like is left, and he hasn't got one yet.</summary>
    public bool Offers(string player) => Remaining > 0 && !IsLiked(player);

    /// <summary>This player has a like from the own one already, or it is on its way.</summary>
    public bool IsLiked(string player) =>
        Liked.Contains(player) || Registry.Hud.likesUnderWay.Contains((Key, player));

    /// <summary>Pays when the server has taken it, and then calls. Without an answer the player can be liked again.</summary>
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
