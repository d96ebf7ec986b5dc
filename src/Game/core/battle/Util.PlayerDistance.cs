namespace EmberWilds;

public static partial class Util
{
    private const float FarAway = 100;

    /// <summary>How far a place is from the player's feet; 100 while there is no player.</summary>
    public static float fromToPlayer(Vector2 position) =>
        Registry.Hero is { Exists: true } player ? Vector2.Distance(position, player.getFootPos()) : FarAway;

    public static float DistanceToPlayer(Vector2 position) => fromToPlayer(position);
}
