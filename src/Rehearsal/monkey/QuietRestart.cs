namespace EmberWilds.Rehearsal;

/// <summary>Waits for a moment at which a restart must change nothing: all that begins with the game has happened.</summary>
public sealed class QuietRestart(Session session)
{
    private const int MostTries = 30;
    private const float StaminaGlanceSeconds = 5,
        SettlesSeconds = 1; // the game counts strength anew a moment after the save has changed

    /// <summary>The player is at rest in a hub, where the game will begin.</summary>
    public void Await()
    {
        TakeFirstWeapon();
        AwaitPeace();
        AwaitStamina();
        OpenDueOffer();
        Registry.Account.ZoneSupplies.SettleAndGetToday(); // begins today's, even when no more are given out
    }

    /// <summary>The game begins with it in hand, and he can't change weapons in every moment, nor at a wheel.</summary>
    private void TakeFirstWeapon()
    {
        for (
            int tries = 0;
            !Registry.IsDriving && session.Player.UsualWeapons.SlotInHand != EquipType.Melee;
            tries++
        )
        {
            if (tries == MostTries)
                throw session.Failure("the first weapon can't be taken in hand");
            session.Press(Key.D1);
            session.Run(seconds: 1);
        }
    }

    /// <summary>Rounds are saved, and strength is counted anew, only when a fight is over.</summary>
    private void AwaitPeace() =>
        session.RunUntil(() => Registry.Hero is { isFighting: false, KeepsFacingTarget: false });

    /// <summary>The next sale of sets opens whenever a map begins, and so with the start of the game.</summary>
    private void OpenDueOffer()
    {
        MyHttpUtil.getServerTime(succeeded: null);
        session.Run(SettlesSeconds);
        Registry.Hud.PackAndSaleWindows.OfferDueSetAndShowKeys();
    }

    /// <summary>It comes back with time, which must not happen just while the game starts.</summary>
    private void AwaitStamina()
    {
        for (int tries = 0; IsDue(); tries++)
        {
            if (tries == MostTries)
                throw session.Failure("stamina doesn't come back");
            MyHttpUtil.getServerTime(succeeded: null); // the game knows the time by the server's replies
            session.Run(StaminaGlanceSeconds);
        }

        bool IsDue() =>
            Registry.Stamina < Consts.MostStamina
            && Registry.Account.NextStamina < session.Server.Now.AddMinutes(1);
    }
}
