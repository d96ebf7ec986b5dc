namespace EmberWilds;

/// <summary>Gives rewards for an advert that was watched to its end, or for a ticket instead.</summary>
public static class AdOrTicket
{
    public static int Tickets => Purse.Held(ItemKey.AdvertTicket);

    public static void OfferTry(SceneObject key, bool isAnotherLeft, string offer = "增加次数")
    {
        var button = key.Get<Button>();
        button.Refuses = !isAnotherLeft;
        button.Text = LangUtil.getStr(isAnotherLeft ? offer : "今天加满了");
    }

    /// <summary>Spends a ticket in place of an advert. Returns false if the player has none.</summary>
    public static bool TakeTicket()
    {
        if (Tickets >= 1)
            return Registry.Player.Bag.Spend(ItemKey.AdvertTicket, 1);
        Announce.Toast(Consts.AdvertTicketName + "不足，充值任意额度可获赠", seconds: 1);
        return false;
    }

    /// <summary>Call this first in every method that runs at an advert's end. Returns whether the reward is due.</summary>
    public static bool ReturnFromAdvert(bool isWatched)
    {
        Registry.Hud.GoOnAfterAdvert();
        return isWatched;
    }

    /// <summary>
    /// Gives the reward if the advert was watched to its end. If the reward fails, that is logged and the game goes on.
    /// </summary>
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
