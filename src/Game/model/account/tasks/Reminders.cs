namespace EmberWilds;

/// <summary>
/// Things that wait for the player besides the daily tasks (<see cref="FuncJumpListObj"/>). The button that opens the
/// tasks shows a blue dot for these things, too.
/// </summary>
public static class Reminders
{
    public static bool HasMail => SaveUtil.checkHasMail() || Registry.HasUnreadMail;

    public static bool HasMissionOnOffer => Registry.Player.SurvivorMissions?.Offered.Count > 0;

    /// <summary>Whether the player can still send the motorcycle for a chapter's loot, watch an advert or get free coins today.</summary>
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
