namespace EmberWilds;

/// <summary>Where in the window of a <see cref="ShopEvent"/> something waits to be taken.</summary>
public static class EventDot
{
    public const int Anywhere = 0,
        Gifts = 1,
        Quests = 2,
        DrawRewards = 3,
        VendingMachineDraw = 4;
}
