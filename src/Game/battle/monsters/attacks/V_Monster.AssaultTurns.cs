namespace EmberWilds;

// Monsters come for who keeps away in turn, two at a time, so that the player has room to answer
public partial class V_Monster
{
    // They come in twos: whoever steps out of the first one's way has to look where the second one strikes
    private const float SecondFollowsAfter = 0.3f,
        PairSeconds = 1,
        BetweenPairs = 1.5f,
        WhenBeset = 3;

    /// <summary>From further away an elite or a boss walks.</summary>
    private const float FurthestToCloseIn = 6;

    /// <summary>When it has last had its turn.</summary>
    private float _comesSince = float.MinValue;

    /// <summary>When this boss has last closed in.</summary>
    private float _closesInSince = float.MinValue;

    private bool _isItsTurn;

    private bool _goesSecond;

    /// <summary>Its next attack is an <see cref="Assault"/>.</summary>
    public bool IsItsTurnToCome => _isItsTurn;

    /// <summary>Not in the chapter that shows what a leap is, nor in a train, where two leave no room.</summary>
    private static bool TheyComeInTwos => Registry.Player.getCurMapId() >= MapId.MinePit && !IsInTrain;

    /// <summary>The first chapter teaches to fight, and its halls are narrow. Nor is there a place for it in a room, or for whoever drives.</summary>
    private bool ComesHere =>
        Registry.Player.getCurMapId() is var map
        && map != MapId.FirstChapter
        && (MapId.IsChapter(map) || IsModeOfWalkers(map))
        && !Registry.IsDriving
        && !isInRoom;

    private static bool IsModeOfWalkers(int map) =>
        MapId.IsSecretRealm(map)
        || MapId.IsArchery(map)
        || MapId.IsArena(map)
        || map is MapId.GuildChapter or MapId.GuildMine or MapId.MechBattle;

    /// <summary>Slowed or held he couldn't get off any mark, and the first landing would bring all others.</summary>
    private static bool HeroCanRun => !Registry.IsSlowed && !V_Player.IsFrozenOrStunned;

    /// <summary>An elite or a boss that lets nobody lead it about.</summary>
    private bool IsLedByNobody =>
        IsBossOrElite() && !NeverWalks && !StormsShelter && !isInRoom && !Registry.IsDriving;

    /// <summary>It comes for who backs away in its own way, and then goes on in its order of attacks.</summary>
    public bool ClosesIn(Vector2 target, float chaseSeconds)
    {
        const float slowToStrike = 2;
        var (_, longestWait) = MonsterWait.Seconds(Kind, isFast: false, isMoveBefore: false);
        float patience =
            Kind == Monster_All_Pb.dust_monster ? 0.2f // it has been long on its way under the ground
            : longestWait > slowToStrike || (IsElite && GuardsNext) ? 0.3f
            : IsPastFirstHours ? 1.1f
            : Registry.Player.getCurMapId() == MapId.FirstChapter ? 3
            : 1.6f;
        if (!IsLedByNobody || nearWeaponBox == null || (chaseSeconds <= patience && !StrikesAtOnce))
            return false;
        if (!HeroCanRun || Vector2.Distance(Position, target) > FurthestToCloseIn)
            return false;
        if (!IsOnScreen && !isBigBoss())
            return false;
        if (!HasBlow(nameof(enableNearAttackBox)) && !HasBlow(nameof(enableShootAttack)))
            return false;
        if (isBigBoss() && !ClosesInAlone())
            return false;
        return _isItsTurn = true;
    }

    /// <summary>Two bosses that land at once stand in each other, and nobody can tell them apart.</summary>
    private bool ClosesInAlone()
    {
        foreach (var other in Registry.Monsters)
            if (other != this && Clock.Now < other._closesInSince + BetweenPairs)
                return false;
        _closesInSince = Clock.Now;
        return true;
    }

    /// <summary>An elite strikes only where it is seen, and is often slower than he: left behind beyond the screen's edge it hurries. So it does when he has been slowed, since it marks no ground then.</summary>
    public bool CatchesUp(Vector2 target, float chaseSeconds)
    {
        const float longChase = 1;
        return IsLedByNobody
            && !isBigBoss()
            && (!IsOnScreen || StrikesAtOnce || (Registry.IsSlowed && chaseSeconds > longChase))
            && Vector2.Distance(Position, target) <= FurthestToCloseIn;
    }

    /// <summary>A clip with an attack of its own has no blow with which to land.</summary>
    private bool HasBlow(string call) => Figure.Calls(MonsterState.Attack, call);

    /// <summary>Its target is out of reach, but not of a leap's. Two have their turn, one after the other, and less often while somebody has got at him.</summary>
    public bool TakesTurn(Vector2 target)
    {
        bool comes =
            !IsBossOrElite() && !IsOffspring && attackType == Melee && !Charges && nearWeaponBox != null;
        bool heStands = Registry.Hero.Running == default;
        float distance = Vector2.Distance(Position, target),
            nearest = heStands ? Assault.Nearest : Assault.NearestOfRunner;
        if (!comes || distance < nearest || distance > Assault.Furthest || !ComesHere)
            return false;
        if (!IsOnScreen || !HeroCanRun)
            return false;
        if (!HasBlow(nameof(enableNearAttackBox)))
            return false;
        bool isBeset = false;
        var last = this;
        foreach (var other in Registry.Monsters)
        {
            isBeset |= heStands && !other.isDead && Vector2.Distance(other.Position, target) < Assault.Nearest;
            if (other._comesSince > last._comesSince)
                last = other;
        }
        bool isSecond = TheyComeInTwos && !last._goesSecond && Clock.Now < last._comesSince + PairSeconds;
        float rest =
            isBeset ? WhenBeset
            : isSecond ? SecondFollowsAfter
            : BetweenPairs;
        if (Clock.Now < last._comesSince + rest)
            return false;
        float widest = WayTo(target) is AssaultWay.Rush or AssaultWay.Ambush ? 0 : Assault.WidestObstacle;
        if (World.Paths.BlockedLength(Position, target) > widest)
            return false;
        (_comesSince, _goesSecond) = (Clock.Now, isSecond);
        return _isItsTurn = true;
    }
}
