namespace EmberWilds;

/// <summary>Gives rewards for an advert that was watched to its end, or for a ticket instead.</summary>
/// <remarks>The question whether the player wants to watch an advert or give a ticket is in <see cref="Choices"/>.</remarks>
public static class AdOrTicket
{
    public static int Tickets => Purse.Held(ItemKey.AdvertTicket);

    /// <summary>Sets up the button with which the player watches an advert to get one more try today.</summary>
    /// <param name="offer">The button's text while he can get another try.</param>
    public static void OfferTry(SceneObject key, bool isAnotherLeft, string offer = "增加次数")
    {
        var button = key.Get<Button>();
        button.Refuses = !isAnotherLeft;
        button.Text = LangUtil.getStr(isAnotherLeft ? offer : "今天加满了");
    }

    /// <summary>Takes a ticket from the bag. Without one, the player is told where tickets come from.</summary>
    public static bool TakeTicket()
    {
        if (Tickets >= 1)
            return Registry.Player.Bag.Spend(ItemKey.AdvertTicket, 1);
        Announce.Toast(Consts.AdvertTicketName + "不足，充值任意额度可获赠", seconds: 1);
        return false;
    }

    /// <summary>
    /// Lets the game go on after an advert, and returns whether the reward is due. Call it first in every
    /// method that runs at an advert's end.
    /// </summary>
    public static bool ReturnFromAdvert(bool isWatched)
    {
        Registry.Hud.GoOnAfterAdvert();
        return isWatched;
    }

    /// <summary>
    /// Does all that an advert's end needs. If the reward fails, that is logged and the game goes on.
    /// </summary>
    /// <param name="failure">The beginning of the line in the log.</param>
    public static void Reward(bool isWatched, Action reward, string failure)
    {
        try
        {
            if (ReturnFromAdvert(isWatched))
                reward();
        }
        catch (Exception error)
        {
            Log.Error(failure + error);
        }
    }
}
