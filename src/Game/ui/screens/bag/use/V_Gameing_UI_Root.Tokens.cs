/*
 * Turns season tokens into pass experience or points, and leads season tickets to the pass
 * purchase.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Sub-type of the season token that can be used after its season, too.</summary>
    private const int LastingToken = 1;

    private static bool IsInSeason(CollectObj token) => token.SeasonOfToken == Registry.Account.SeasonNumber;

    /// <summary>
    /// LastingToken is exempt, so such a token is never out of season.
    /// </summary>
    private static bool IsOutOfSeason(CollectObj token) =>
        !IsInSeason(token) && token.Record.subType != LastingToken;

    private bool RedeemToken(CollectObj token)
    {
        if (IsOutOfSeason(token))
            return Refuse("无法使用，需要在指定赛季中使用", seconds: 3);
        // A token of this season gives experience until the last level; after that, or for a
        // lasting token of another season, it gives points.
        bool raisesLevel = IsInSeason(token) && !Registry.Account.SeasonLevel.IsLast;
        var worth = new CollectObj(
            raisesLevel ? ItemKey.PassExperience : ItemKey.PassPoints,
            token.Record.point
        );
        Registry.Player.Bag.Gain(worth, PlayerItemListObj.NotInServerLog);
        token.count = 0;
        Registry.Player.ApplyAndSaveUseOf(token);
        return true;
    }

    private bool GoToPassPurchase()
    {
        // Set before passBtnClick is queued, so the flag is there when the pass opens.
        Registry.OpensPassSale = true;
        LeaveBag();
        Announce.To(() => passBtnClick());
        return false;
    }
}
