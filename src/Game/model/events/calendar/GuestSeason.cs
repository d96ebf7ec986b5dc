namespace EmberWilds;

/// <summary>The weeks in which two guests are in the shelter.</summary>
public static class GuestSeason
{
    public static bool HasBegun => Registry.LastServerTime >= ClacUtil.strToTime(Consts.GuestsComeOn);

    public static bool IsOn => HasBegun && Registry.LastServerTime <= ClacUtil.strToTime(Consts.GuestsLeaveOn);
}
