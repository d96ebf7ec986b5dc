/*
 * Passes an object's drawing order on to the pictures that belong to it. updateOrderBySort sets
 * the main picture and then gives health bars, shields, found things and hanging things fixed
 * offsets from the same number, so that they keep their layers whenever the object moves in depth.
 * Hands are ordered from the hero's figure instead, and can be updated separately.
 */
namespace EmberWilds;

public static partial class Util
{
    // How far in front of the object these pictures are drawn
    private const int FoundThings = 21,
        SearchShine = 69,
        HangingThings = 81,
        AllyBarGround = 1,
        AllyBar = 2,
        MonsterBarGround = 5,
        MonsterBar = 10,
        BossShield = 5;

    public static void updatePlayerHandOrder()
    {
        if (Registry.Hero is not { } actor)
            return;
        // Facing up, the hands go behind the body: with a body order of 100 they get 99, 98 and
        // 99, otherwise 101, 102 and 103.
        bool isAway = actor.Movement.playerDir == Facing.Up;
        int body = actor.Figure.Order;
        SetOrder(actor.playerHandSp, isAway ? body - 1 : body + 1);
        SetOrder(actor.playerHand_A_Sp, isAway ? body - 2 : body + 2);
        SetOrder(actor.playerHand_B_Sp, isAway ? body - 1 : body + 3);
    }

    private static void SetOrder(Drawable? picture, int order)
    {
        if (picture != null)
            picture.Order = order;
    }

    public static void updateOrderBySort(SortLiveUtil sortLiveUtil, int order)
    {
        var sort = sortLiveUtil;
        if (!sort.Object.ActiveInHierarchy)
            return;
        if (sort.Picture != null)
        {
            sort.Picture.Order = order;
            if (sort.elem_type == SortLiveUtil.Player)
                OrderPlayer();
            if (sort.elem_type == SortLiveUtil.Monster && sort.vMonster is { } m)
                OrderMonster(m, order);
            if (sort.elem_type == SortLiveUtil.OtherPlayer && sort.vOtherPlayer is { } o)
                SetOrder(Shown(o.hpBarSp, o.hpBarFlipSp), order + AllyBar);
            if (sort.elem_type == SortLiveUtil.Follower && sort.vFollowerFight is { } f)
            {
                SetOrder(Shown(f.hpBarSp, f.hpBarFlipSp), order + AllyBar);
                SetOrder(f.hpBarBgSp, order + AllyBarGround);
            }
            // lastOrder spares the loop over the pictures while the order stays the same.
            if (sort.v_search is { } spot && spot.lastOrder != order)
                OrderSearchSpot(spot, order);
            if (sort.childSort is { } children && children.lastOrder != order)
                OrderChildren(children, order);
        }
        // Runs even when the object has no picture of its own.
        sort.vBuildBackSort?.updateChildShow();
    }

    private static void OrderPlayer()
    {
        updatePlayerHandOrder();
        if (Registry.Hero is { IsMech: true, wing.IsSwitchedOn: true } actor)
            actor.Movement.syncWingSort();
    }

    private static void OrderMonster(V_Monster monster, int order)
    {
        // Only a boss or elite with a block bar has its shield moved. At +5 it shares the order of
        // the bar's background and stays below the bar at +10.
        if (
            monster is { blockHpBarSp: not null, ShieldEffect: { IsSwitchedOn: true } shield }
            && monster.IsBossOrElite()
        )
            shield.Order = order + BossShield;
        SetOrder(Shown(monster.hpBarSp, monster.hpBarFlipSp), order + MonsterBar);
        SetOrder(monster.hpBarBgSp, order + MonsterBarGround);
    }

    /// <summary>
    /// Falls back to the mirrored bar without checking that it is on; SetOrder ignores null.
    /// </summary>
    private static Sprite? Shown(Sprite? bar, Sprite? flipped) =>
        bar is { IsSwitchedOn: true } ? bar : flipped;

    private static void OrderSearchSpot(V_Search spot, int order)
    {
        spot.lastOrder = order;
        if (spot.shineAnim != null)
            SetOrder(spot.searchSp, order + SearchShine);
        // With order 100 the things get 121, 122 and so on, below the shine at 169 for up to 48
        // things.
        for (int i = 0; i < spot.itemShowSpArr.Count; i++)
            spot.itemShowSpArr[i].Order = order + FoundThings + i;
    }

    private static void OrderChildren(M_SortChild children, int order)
    {
        children.lastOrder = order;
        int next = order + HangingThings;
        foreach (var picture in children.itemShowSpArr)
        {
            // Hidden pictures use up no number, so the visible ones stay consecutive.
            if (picture.Object.Active)
                picture.Order = next++;
        }
    }
}
