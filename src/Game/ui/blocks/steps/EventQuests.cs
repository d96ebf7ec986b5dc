namespace EmberWilds;

/// <summary>The quests of the new server's event and of the theme days, which count the same deeds.</summary>
public static class EventQuests
{
    /// <param name="kind">An <see cref="EventQuestKind"/>.</param>
    /// <param name="timesOrReached">How often it was done, or the floor or chapter that was reached.</param>
    /// <param name="value">The rarity of what was merged; 0 for all else.</param>
    public static void Count(int kind, int timesOrReached = 1, int value = 0)
    {
        var player = Registry.Player;
        player.NewServerEvent.CountDeed(kind, timesOrReached, value);
        player.ThemeDays.CountDeed(kind, timesOrReached, value);
    }
}
