namespace EmberWilds.Rehearsal;

/// <summary>Waits for a moment at which a restart must change nothing.</summary>
public sealed class QuietRestart(Session session)
{
    private const int MostTries = 30;
    private const float StaminaGlanceSeconds = 5,
        SettlesSeconds = 1;

    /// <summary>The player must rest in the hub (the camp or the shelter) where the game will begin.</summary>
    public void Await()
    {
        TakeFirstWeapon();
        AwaitPeace();
        AwaitStamina();
        OpenDueOffer();
        Registry.Account.ZoneSupplies.SettleAndGetToday();
    }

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

    /// <summary>Only at the end of a fight the game saves the ammunition and computes the power rating.</summary>
    private void AwaitPeace() =>
        session.RunUntil(() => Registry.Hero is { isFighting: false, KeepsFacingTarget: false });

    /// <summary>A due sale of gear sets would otherwise open with the first map after the restart.</summary>
    private void OpenDueOffer()
    {
        MyHttpUtil.getServerTime(succeeded: null);
        session.Run(SettlesSeconds);
        Registry.Hud.PackAndSaleWindows.OfferDueSetAndShowKeys();
    }

    private void AwaitStamina()
    {
        for (int tries = 0; IsDue(); tries++)
        {
            if (tries == MostTries)
                throw session.Failure("stamina doesn't come back");
            MyHttpUtil.getServerTime(succeeded: null); // the game learns the time from the server's replies
            session.Run(StaminaGlanceSeconds);
        }

        bool IsDue() =>
            Registry.Stamina < Consts.MostStamina
            && Registry.Account.NextStamina < session.Server.Now.AddMinutes(1);
    }
}
