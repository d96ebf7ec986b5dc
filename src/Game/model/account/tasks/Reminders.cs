namespace EmberWilds;

/// <summary>What waits for the player beside the tasks of the directory, which marks it in blue.</summary>
public static class Reminders
{
    public static bool HasMail => SaveUtil.checkHasMail() || Registry.HasUnreadMail;

    public static bool HasMissionOnOffer => Registry.Player.SurvivorMissions?.Offered.Count > 0;

    /// <summary>A charge of the motorcycle, an advert or coins for nothing are left today.</summary>
    public static bool HasFreebieLeftToday
    {
        get
        {
            var account = Registry.Account;
            return MotorCharges.Left(account) > 0
                || account.TelevisionAdvertsLeft > 0
                || account.CoinExchangesToday < Features.FreeCoinExchangesADay;
        }
    }
}
