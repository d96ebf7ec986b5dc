namespace EmberWilds;

/// <summary>Things besides the daily tasks for which the tasks' button shows a blue dot.</summary>
public static class Reminders
{
    public static bool HasMail => SaveUtil.checkHasMail() || Registry.HasUnreadMail;

    public static bool HasMissionOnOffer => Registry.Player.SurvivorMissions?.Offered.Count > 0;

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
