namespace EmberWilds;

/// <summary>Freezers that shoot balls of ice down a channel once the player has stepped into it.</summary>
public class Map_7_ice_ball_event_1 : ChapterEvent
{
    private const float FirstBallSeconds = 0.001f,
        BallGapSeconds = 0.6f,
        MarkedBeforeSeconds = 0.8f;

    /// <summary>Null = the bosses' ice ball.</summary>
    public SceneObject? iceBallPb;
    public float shootSkipTime;

    public float flyTime;

    public int shootCount = 1;

    /// <summary>In the scene, each start has a child with a figure, which recoils at each shot.</summary>
    public SceneObject[] shootStartPos = [];

    public SceneObject[] shootEndPos = [];

    public int curShootIdx;

    public bool isEventStart;

    private float _secondsUntilVolley;

    public static long DamageOf(long maxHealth, int difficulty)
    {
        int percent = difficulty switch
        {
            Difficulty.Normal => 10,
            Difficulty.Hard => 12,
            Difficulty.Nightmare => 14,
            _ => 16,
        };
        return maxHealth * percent / 100;
    }

    public void startEvent()
    {
        (isEventStart, curShootIdx, _secondsUntilVolley) = (true, 0, 0);
        MarkNextPath(secondsBefore: 0);
    }

    public override void reset() =>
        (isEventStart, curShootIdx, _secondsUntilVolley) = (false, 0, shootSkipTime);

    protected override void PlayerEnters() => startEvent();

    protected override void Update()
    {
        if (Registry.IsPlayerDead)
            isEventStart = false;
        if (isEventStart && CountDown(ref _secondsUntilVolley, shootSkipTime))
            FireVolley();
    }

    private void FireVolley()
    {
        var (from, to) = (shootStartPos[curShootIdx], shootEndPos[curShootIdx]);
        for (int i = 0; i < shootCount; i++)
            After(FirstBallSeconds + i * BallGapSeconds, () => FireBall(from, to));
        curShootIdx = (curShootIdx + 1) % shootStartPos.Length;
        After(shootSkipTime - MarkedBeforeSeconds, () => MarkNextPath(MarkedBeforeSeconds));
    }

    private void MarkNextPath(float secondsBefore)
    {
        if (!isEventStart)
            return;
        var (from, to) = (shootStartPos[curShootIdx].Position, shootEndPos[curShootIdx].Position);
        float seconds = secondsBefore + (shootCount - 1) * BallGapSeconds + flyTime;
        // An effect that begins far off the screen isn't drawn. So the frost spreads from the middle of the long
        // channel to both ends
        foreach (var end in (ReadOnlySpan<Vector2>)[from, to])
            World.Effects.Play("frost_line", (from + to) / 2, target: end, seconds: seconds, important: true);
    }

    private void FireBall(SceneObject from, SceneObject to)
    {
        if (UltimatePool.spawn(iceBallPb ?? Registry.IceBall, asker: Object.Name) is { } ball)
        {
            long damage = DamageOf(Registry.Player.maxHp, Registry.Player.getCurDifficult());
            ball.Get<boss_skill_one_ball>().Damage = new(HitKind.Critical, damage);
            ball.Position = from.Position;
            World.Tweens.Kill(ball);
            World.Tweens.Move(ball, to.Position, flyTime).Ease(Ease.Linear);
            Registry.Hero.Threats.Watch(attacker: null, ball);
        }
        from.FindBelow<Figure>()?.Play("shoot", from: 0);
        Audio_Util.Play("ice_shoot", from);
    }
}
