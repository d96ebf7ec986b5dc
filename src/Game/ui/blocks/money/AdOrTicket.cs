namespace EmberWilds;

/// <summary>Rewards for an advert that was watched to its end, or for a ticket in its place.</summary>
/// <remarks>The question itself is an entry of <see cref="Choices"/>.</remarks>
public static class AdOrTicket
{
    public static int Tickets => Purse.Held(ItemKey.AdvertTicket);

    /// <summary>The key that gives another try today for an advert.</summary>
    /// <param name="offer">What it says while there is another.</param>
    public static void OfferTry(SceneObject key, bool isAnotherLeft, string offer = "增加次数")
    {
        var button = key.Get<Button>();
        button.Refuses = !isAnotherLeft;
        button.Text = LangUtil.getStr(isAnotherLeft ? offer : "今天加满了");
    }

    /// <summary>Without one, the player is told where tickets come from.</summary>
    public static bool TakeTicket()
    {
        if (Tickets >= 1)
            return Registry.Player.Bag.Spend(ItemKey.AdvertTicket, 1);
        Announce.Toast(Consts.AdvertTicketName + "不足，充值任意额度可获赠", seconds: 1);
        return false;
    }

    /// <summary>The first line of whatever is called at an advert's end: the game goes on, and the reward is due or not.</summary>
    public static bool ReturnFromAdvert(bool isWatched)
    {
        Registry.Hud.GoOnAfterAdvert();
        return isWatched;
    }

    /// <summary>The whole of an advert's end. A reward that fails is logged, and the game goes on.</summary>
    /// <param name="failure">Begins the line in the log.</param>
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
