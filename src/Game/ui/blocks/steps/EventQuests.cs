namespace EmberWilds;

/// <summary>
/// Counts the player's deeds for the quests of two events at once: the event for new servers and the theme days.
/// </summary>
public static class EventQuests
{
    /// <param name="kind">The <see cref="EventQuestKind"/> of the deed.</param>
    /// <param name="timesOrReached">How often the deed was done, or the floor that was reached.</param>
    /// <param name="value">The rarity of what a merge made; 0 for all other deeds.</param>
    public static void Count(int kind, int timesOrReached = 1, int value = 0)
    {
        var player = Registry.Player;
        player.NewServerEvent.CountDeed(kind, timesOrReached, value);
        player.ThemeDays.CountDeed(kind, timesOrReached, value);
    }
}
