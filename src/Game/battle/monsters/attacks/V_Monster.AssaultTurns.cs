namespace EmberWilds;

// Monsters take turns to attack a player who keeps away: one at a time on the first maps, then two at a time
public partial class V_Monster
{
    private const float SecondFollowsAfter = 0.3f, // the least seconds from the first assault of a pair to the second
        PairSeconds = 1, // the most seconds from the first assault of a pair to the second
        BetweenPairs = 1.5f, // the least seconds from one pair to the next
        WhenBeset = 3; // as BetweenPairs, but while another monster stands right beside the player

    /// <summary>
    /// The furthest distance from which an elite or a boss makes an <see cref="Assault"/>, in world units.
    /// </summary>
    private const float FurthestToCloseIn = 6;

    /// <summary>Game time at which the monster last had its turn to attack.</summary>
    private float _comesSince = float.MinValue;

    /// <summary>Game time at which this boss began its last <see cref="Assault"/>.</summary>
    private float _closesInSince = float.MinValue;

    private bool _isItsTurn;

    private bool _goesSecond;

    /// <summary>The monster that had its turn last.</summary>
    private static V_Monster? _lastToCome;
    private static int _searchedIn;

    /// <summary>Whether the monster's next attack is an <see cref="Assault"/>.</summary>
    public bool IsItsTurnToCome => _isItsTurn;

    /// <summary>Whether monsters make their assaults in pairs.</summary>
    private static bool TheyComeInTwos => Registry.Player.getCurMapId() >= MapId.MinePit && !IsInTrain;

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

    /// <summary>How fast the player runs, as a multiple of a new player's speed.</summary>
    private static float RunnerSpeed => IsInTrain ? 1 : 1 + Math.Max(0, Registry.Player.curMoveSpeedUpRate);

    /// <summary>The <see cref="RunnerSpeed"/> without buffs, which may end while the player runs.</summary>
    private static float LastingSpeed =>
        Math.Max(
            1,
            RunnerSpeed - (Registry.Player.Buffs.getOneBuff(BuffKind.MoveSpeedUp)?.Record.value1 ?? 0)
        );

    private static bool HeroCanRun => !Registry.IsSlowed && !V_Player.IsFrozenOrStunned;

    /// <summary>Whether the monster is an elite or a boss that is free to run after the player.</summary>
    private bool IsLedByNobody =>
        IsBossOrElite() && !NeverWalks && !StormsShelter && !isInRoom && !Registry.IsDriving;

    /// <summary>Whether the player is in a chapter of the first difficulty, where bosses wait longer for him.</summary>
    private static bool IsForNewcomer =>
        Registry.IsInChapter && Registry.Player.getCurDifficult() == Difficulty.Normal;

    /// <summary>
    /// Whether an elite or a boss now attacks a player who backs away: by an <see cref="Assault"/>, or by a ring of
    /// balls if that comes next.
    /// </summary>
    public bool ClosesIn(Vector2 target, float chaseSeconds)
    {
        const float slowToStrike = 2;
        var (_, longestWait) = MonsterWait.Seconds(Kind, isFast: false, isMoveBefore: false);
        float patience =
            Kind == Monster_All_Pb.dust_monster || (isBigBoss() && !IsForNewcomer) ? 0.2f
            : longestWait > slowToStrike || (IsElite && GuardsNext) ? 0.3f
            : IsPastFirstChapters ? 1.1f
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
        _isItsTurn = !FollowsAttackOrder || MonsterSkill.Of(PresentAttack()) != MonsterSkill.BallRing;
        return true;
    }

    /// <summary>Whether no other boss has just begun an <see cref="Assault"/>.</summary>
    private bool ClosesInAlone()
    {
        foreach (var other in Registry.Monsters)
            if (other != this && Clock.Now < other._closesInSince + BetweenPairs)
                return false;
        _closesInSince = Clock.Now;
        return true;
    }

    /// <summary>Whether an elite hurries after the player.</summary>
    public bool CatchesUp(Vector2 target, float chaseSeconds)
    {
        const float longChase = 1;
        return IsLedByNobody
            && !isBigBoss()
            && (!IsOnScreen || StrikesAtOnce || (Registry.IsSlowed && chaseSeconds > longChase))
            && Vector2.Distance(Position, target) <= FurthestToCloseIn;
    }

    /// <summary>Whether the monster's attack clip calls the named method.</summary>
    private bool HasBlow(string call) => Figure.Calls(MonsterState.Attack, call);

    /// <summary>Gives the monster its turn for an <see cref="Assault"/> if it may have one.</summary>
    public bool TakeTurn(Vector2 target)
    {
        bool comes =
            !IsBossOrElite() && !IsOffspring && attackType == Melee && !Charges && nearWeaponBox != null;
        bool heStands = Registry.Hero.Running == default;
        float distance = Vector2.Distance(Position, target),
            nearest = heStands ? Assault.Nearest : Assault.NearestOfRunner;
        if (!comes || distance < nearest || distance > Assault.Furthest * RunnerSpeed || !ComesHere)
            return false;
        if (!IsOnScreen || !HeroCanRun)
            return false;
        if (!HasBlow(nameof(enableNearAttackBox)))
            return false;
        var last = LastToCome();
        bool isSecond = TheyComeInTwos && !last._goesSecond && Clock.Now < last._comesSince + PairSeconds;
        if (Clock.Now < last._comesSince + (isSecond ? SecondFollowsAfter : BetweenPairs / RunnerSpeed))
            return false;
        if (Clock.Now < last._comesSince + WhenBeset && heStands && IsBeset(target))
            return false;
        float widest = WayTo(target) is AssaultWay.Rush or AssaultWay.Ambush ? 0 : Assault.WidestObstacle;
        if (World.Paths.BlockedLength(Position, target) > widest)
            return false;
        (_comesSince, _goesSecond) = (Clock.Now, isSecond);
        _lastToCome = this;
        return _isItsTurn = true;
    }

    private V_Monster LastToCome()
    {
        if (_lastToCome != null && _searchedIn == Clock.FrameNumber)
            return _lastToCome;
        var last = this;
        foreach (var other in Registry.Monsters)
            if (other._comesSince > last._comesSince)
                last = other;
        (_lastToCome, _searchedIn) = (last, Clock.FrameNumber);
        return last;
    }

    private static bool IsBeset(Vector2 target)
    {
        foreach (var other in Registry.Monsters)
            if (!other.isDead && Vector2.Distance(other.Position, target) < Assault.Nearest)
                return true;
        return false;
    }
}
