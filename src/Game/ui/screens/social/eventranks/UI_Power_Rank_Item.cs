/*
 * Draws a player's row for several rankings with one layout, where type and sub_type decide the
 * text of the value, its colour and the board for likes. init takes the player's record, sets both
 * numbers and the zone, and calls updateInfo, which draws the place through the base class and
 * then the value. Likes gives a board only for the power and headquarters rankings, and
 * LikeIsGiven updates the window that belongs to the ranking.
 */
namespace EmberWilds;

/// <summary>The row of a player in one of the rankings that <see cref="EventRankType"/> names.</summary>
public sealed class UI_Power_Rank_Item : EventRankedRow
{
    /// <summary>An <see cref="EventRankType"/>.</summary>
    public int type;

    /// <summary>What a one-day contest counts, a <see cref="FunContestKind"/>.</summary>
    public int sub_type;

    /// <summary>
    /// The season is part of the key, so each season has a board of its own: season 3 gives
    /// "b_floor_level_3". The count of likes left is passed by reference, so the board can change
    /// it in the account itself. Other rankings get null and so have no board.
    /// </summary>
    protected override LikeBoard? Likes =>
        type switch
        {
            EventRankType.Power => new(
                Key: $"power_rank_{ClacUtil.CurrentPowerSeason()}",
                Name: "战力榜",
                account => ref account.PowerLikesLeft,
                Liked: [] // liked players aren't remembered: the same player can be liked again
            )
            {
                ToastSeconds = LikeBoard.NoToast,
            },
            EventRankType.Headquarters => new(
                Key: $"b_floor_level_{Registry.Account.SeasonNumber}",
                Name: "总部层级榜",
                account => ref account.HeadquartersLikesLeft,
                Liked: []
            )
            {
                ToastSeconds = LikeBoard.NoToast,
            },
            _ => null,
        };

    /// <summary>
    /// sub_type matters only for the Fun ranking, and a pair without a case gives an empty text.
    /// Some counts carry a plus sign: 120 is shown as "拾取数:120+" for PickingUp, but as "连击数:120"
    /// for LongestCombo.
    /// </summary>
    private string ValueText =>
        (type, sub_type) switch
        {
            (EventRankType.Power, _) => LangUtil.getStr("战力: {0}", Util.powerToStr(rankVal)),
            (EventRankType.Headquarters, _) => Filled("怪物总部层级: {0}", rankVal),
            (EventRankType.Blessing, _) => Filled("积分: {0}", rankVal),
            (EventRankType.Holiday, _) => Filled("糖果: {0}", rankVal),
            (EventRankType.Hunting, _) => Filled("得分: {0}", rankVal),
            (EventRankType.Fun, FunContestKind.PickingUp) => Filled("拾取数:{0}+", rankVal),
            (EventRankType.Fun, FunContestKind.LongestCombo) => Filled("连击数:{0}", rankVal),
            (EventRankType.Fun, FunContestKind.Searching) => Filled("搜索数:{0}+", rankVal),
            (EventRankType.Fun, FunContestKind.Defeating) => Filled("击败数:{0}+", rankVal),
            (EventRankType.VendingMachine, _) => Filled("普通兑换券: {0}", rankVal),
            _ => "",
        };

    /// <param name="placeFromZero">From 0.</param>
    public void init(int placeFromZero, RankDataForOnePlayer onePlayer, int rankKind, int subType = 0)
    {
        // Comes first because the lines below use the numbers of this player's record. The zone is
        // set to empty for the other rankings, so that a row used again doesn't keep an old one.
        Take(onePlayer);
        (this.type, this.sub_type) = (rankKind, subType);
        // In rankings over several zones the server sends the number of the zone in place of the likes
        zone = rankKind is EventRankType.Blessing or EventRankType.Holiday
            ? LangUtil.getStr("（{0}区）", $"{like_num}")
            : "";
        // The hunt goes by the place in the record, less 1 because updateInfo counts from 0:
        // rankNum 4 is passed as 3, and Draw gets 4 again. Other rankings go by the position that
        // the caller gives.
        updateInfo(rankKind == EventRankType.Hunting ? rankNum - 1 : placeFromZero);
    }

    /// <param name="place">From 0.</param>
    public void updateInfo(int place)
    {
        // The place follows the argument, while the number shown without a medal is the record's
        // rankNum; the two can differ outside the hunt.
        Draw(place + 1, numberWithoutMedal: rankNum);
        (lv_txt.Text, lv_txt.Tint) = (ValueText, type == EventRankType.Power ? Yellow : Colour.White);
    }

    protected override void LikeIsGiven(LikeBoard board)
    {
        // Only the power ranking reaches the last branch, since other types have no board. The
        // season pass's alert is checked after each like, but the buttons are hidden only when
        // none is left: a count of 1 keeps them, 0 hides them.
        if (type == EventRankType.Headquarters)
        {
            if (board.Left(Registry.Account) < 1)
                Announce.To(() => Registry.Hud?.SeasonPassWindow?.hideAllLikeBtn());
            Announce.To(() => Registry.Hud?.SeasonPassWindow?.checkPassAlert());
        }
        else if (board.Left(Registry.Account) < 1)
            Announce.To(() => Registry.Hud?.IdleAndPowerWindows.hideAllLikeBtn());
    }
}
