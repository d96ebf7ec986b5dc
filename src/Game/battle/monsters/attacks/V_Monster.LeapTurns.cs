namespace EmberWilds;

// Monsters leap in turn, two at a time, so that the player has room to answer
public partial class V_Monster
{
    // They leap in twos: whoever steps out of the first one's way has to look where the second one comes down
    private const float SecondFollowsAfter = 0.3f,
        PairSeconds = 1,
        BetweenPairs = 1.5f,
        WhenBeset = 3;

    /// <summary>When it has last had its turn to leap.</summary>
    private float _leapsSince = float.MinValue;

    /// <summary>Its next attack is a leap.</summary>
    private bool _isItsTurnToLeap;

    private bool _leapsAsSecond;

    /// <summary>Not in the chapter that shows what a leap is, nor in a train, where two leave no room.</summary>
    private static bool TheyLeapInTwos => Registry.Player.getCurMapId() >= MapId.MinePit && !IsInTrain;

    /// <summary>The first chapter teaches to fight, and its halls are narrow. Nor is there a place for it in a room, or for whoever drives.</summary>
    private bool LeapsHere =>
        Registry.Player.getCurMapId() is var map
        && map != MapId.FirstChapter
        && MapId.IsChapter(map)
        && !Registry.IsDriving
        && !isInRoom;

    /// <summary>Slowed or held he couldn't get off any mark, and the first landing would bring all others.</summary>
    private static bool HeroCanRun => !Registry.IsSlowed && !V_Player.IsFrozenOrStunned;

    /// <summary>Its target is out of reach, but not of a leap's. Two have their turn, one after the other, and less often while somebody has got at him.</summary>
    public bool TakesTurnToLeap(Vector2 target)
    {
        bool isLeaper =
            !IsBossOrElite() && !IsOffspring && attackType == Melee && !Charges && nearWeaponBox != null;
        if (!isLeaper || Vector2.Distance(Position, target) is < Leap.Nearest or > Leap.Furthest || !LeapsHere)
            return false;
        if (!IsOnScreen || !HeroCanRun)
            return false;
        bool isBeset = false;
        var last = this;
        foreach (var other in Registry.Monsters)
        {
            isBeset |= !other.isDead && Vector2.Distance(other.Position, target) < Leap.Nearest;
            if (other._leapsSince > last._leapsSince)
                last = other;
        }
        bool isSecond = TheyLeapInTwos && !last._leapsAsSecond && Clock.Now < last._leapsSince + PairSeconds;
        float rest =
            isBeset ? WhenBeset
            : isSecond ? SecondFollowsAfter
            : BetweenPairs;
        if (Clock.Now < last._leapsSince + rest)
            return false;
        if (World.Paths.BlockedLength(Position, target) > Leap.WidestObstacle)
            return false;
        (_leapsSince, _leapsAsSecond) = (Clock.Now, isSecond);
        return _isItsTurnToLeap = true;
    }
}
