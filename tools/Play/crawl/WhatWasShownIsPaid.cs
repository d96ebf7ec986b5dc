/*
 * Tests purchases by comparing the bag before and after. Watch acts only on buttons whose caption
 * is a price; it notes the paid sum, the pictures on screen and the bag, and holds back the
 * server's confirmation. The returned function confirms the payment, may let midnight pass, then
 * resumes the server and looks for new items. It has to be called after each Watch, or the
 * confirmation stays held back.
 */
using System.Text.RegularExpressions;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>
/// Checks that a purchase with real money brings only items that were shown in the window, or promised elsewhere for this
/// price.
/// </summary>
internal sealed partial class WhatWasShownIsPaid : ICrawlRule
{
    private const string Confirmation = "user.pullChargeResult";
    private const int MostMidnights = 2;
    private const float AnswerSeconds = 3;

    private int _midnights;

    private static int Charged => Registry.Account.YuanPaid;
    private static bool IsOrderOpen => SaveUtil.getAllChargeOrderId().Length > 0;

    public Func<string?> Watch(Session session, SceneObject key)
    {
        if (
            key.Find<Button>()?.Caption is not { } caption
            || Price().Match(caption.Text) is not { Success: true } price
        )
            return () => null;
        if (IsOrderOpen || !MapScenes.IsAtHome) // away from home the player's companions collect items
            return () => null;
        var (charged, text, promised) = (Charged, caption.Text, Promised(price.Groups[1].Value));
        // Has to be read before the press, since the window may be gone afterwards.
        var shown = Front.Shown<Image>(session.World.Interface.Root).Select(image => image.Art).ToHashSet();
        var owned = Amounts(session.Player);
        session.Server.HoldBack(Confirmation);
        return () =>
        {
            if (Registry.OpenConfirmation == ConfirmKind.Pay)
                session.Tap("twiceOkBtn");
            // _midnights grows only when an order is open, so the first two open orders of this
            // instance are confirmed on the next day and later ones on the same day.
            if (IsOrderOpen && _midnights++ < MostMidnights)
            {
                PassMidnight(session);
                owned = Amounts(session.Player); // the new day brings items that don't belong to the purchase
            }
            session.Server.Resume();
            session.Run(AnswerSeconds);
            if (Charged == charged)
                return null;
            // Lists the kinds of items whose amount has grown, where a kind missing before counts
            // as 0. Gold that rises from 100 to 160 is dropped as promised, and another item
            // passes if its icon was among the pictures.
            var strange = Amounts(session.Player)
                .Where(thing => thing.Value > owned.GetValueOrDefault(thing.Key))
                .Select(thing => thing.Key)
                .Except(promised)
                .Where(thing => !shown.Contains(ItemPictures.Icon(ClacUtil.CopyOfItemRecord(thing).imgId)));
            return string.Join(", ", strange) is { Length: > 0 } things
                ? $"{text} have brought what wasn't shown: {things}"
                : null;
        };
    }

    /// <summary>Returns the items that come with every purchase at this price.</summary>
    private static List<string> Promised(string price) =>
        [
            ItemKey.Gold,
            .. ChargeGifts.WaitingFor(price).SelectMany(ChargeGifts.ThingsOf).Select(thing => thing.Key),
            .. GdeRootUtil.getRootData<GDEChargeRootData>($"charge_{price}") is { } row
            && EventRewards.Read(row.reward3) is { } extra
                ? [extra.Key]
                : Array.Empty<string>(),
        ];

    private static void PassMidnight(Session session)
    {
        // At 21:30 this skips two and a half hours, to 0:00 of the next day.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        Registry.ServerNow = session.Server.Now;
        MyHttpUtil.getServerTime(succeeded: null);
        session.Run(AnswerSeconds);
    }

    private static Dictionary<string, int> Amounts(PlayerObj player) =>
        player
            .Bag.Items.GroupBy(item => item.Key)
            .ToDictionary(same => same.Key, same => same.Sum(item => item.count));

    /// <summary>
    /// Takes 6 from "6元"; "1.5元" doesn't match, as the digits must be one block before the final
    /// sign.
    /// </summary>
    [GeneratedRegex(@"^\D*(\d+)元$")]
    private static partial Regex Price();
}
