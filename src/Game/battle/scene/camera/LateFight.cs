namespace EmberWilds;

/// <summary>Fights with so many monsters, effects and numbers that the player needs help to see who strikes him.</summary>
public static class LateFight
{
    /// <summary>The highest difficulty on which fights are easy to read as they are.</summary>
    private const int LastPlain = Difficulty.Merciless;

    public static bool IsOn
    {
        get
        {
            if (Registry.Player is not { } player)
                return false;
            bool hasOwnDifficulty = MapId.IsChapter(player.getCurMapId());
            return (hasOwnDifficulty ? player.getCurDifficult() : player.HighestOpenDifficulty) > LastPlain;
        }
    }
}
