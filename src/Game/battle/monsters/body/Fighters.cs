/*
 * Turns a fighter's number into its follower, its stats or the middle of its body. Stats and
 * Middle handle the two players themselves and pass other numbers on to the follower methods,
 * which end in null for a number they don't know. Places come only from actors that exist, while
 * stats are returned without that check.
 */
namespace EmberWilds;

/// <summary>Finds the fighters of the player's side by their <see cref="FighterId"/>.</summary>
public static class Fighters
{
    public static bool IsFollower(int fighter) => fighter is FighterId.Follower or FighterId.SecondFollower;

    public static V_FollowerFight? Follower(int fighter) =>
        fighter switch
        {
            FighterId.Follower => Living(Registry.FollowerActor),
            FighterId.SecondFollower => Living(Registry.SecondFollowerActor),
            _ => null,
        };

    public static FollowerFightObj? FollowerStats(int fighter) =>
        fighter switch
        {
            FighterId.Follower => Registry.Follower,
            FighterId.SecondFollower => Registry.SecondFollower,
            _ => null,
        };

    public static FighterStats? Stats(int fighter) =>
        fighter switch
        {
            FighterId.Player => Registry.Player,
            FighterId.OtherPlayer => Registry.OtherPlayer,
            _ => FollowerStats(fighter),
        };

    public static SceneObject? Middle(int fighter) =>
        fighter switch
        {
            FighterId.Player => Living(Registry.Hero)?.Middle,
            FighterId.OtherPlayer => Living(Registry.OtherPlayerActor)?.Middle,
            _ => Follower(fighter)?.Middle,
        };

    /// <summary>
    /// Folds a null actor and one that no longer exists into null, so callers need a single test.
    /// V_Monster.TargetMiddle relies on this to fall back from a lost target to the player.
    /// </summary>
    private static T? Living<T>(T? actor)
        where T : Component => actor is { Exists: true } ? actor : null;
}
