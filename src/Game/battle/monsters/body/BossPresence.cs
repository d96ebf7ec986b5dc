namespace EmberWilds;

/// <summary>Keeps the player visible in a boss fight, and moves the camera towards a big boss.</summary>
public sealed class BossPresence : Component
{
    public const float CoveringAlpha = 0.55f;

    private const float ShieldAlpha = 0.35f,
        FadeSeconds = 0.15f,
        FlashStrength = 0.35f,
        FlashSeconds = 0.12f;

    /// <summary>The radius round the player's middle within which the boss fades, in world units.</summary>
    private const float SeenAround = 0.8f;

    /// <summary>A boss's picture also covers a player up to this far in front of the boss's feet, in world units.</summary>
    private const float SameDepth = 0.2f;

    /// <summary>How far the camera moves towards the boss at most, in world units.</summary>
    public const float MostLean = 0.6f;

    /// <summary>How far the camera moves up at most to show the boss's head, in world units.</summary>
    private const float MostLeanToHead = 1.4f;
    private const float LeanPerDistance = 0.25f,
        LeanSeconds = 0.3f,
        FarthestLeanedTo = 8;

    private V_Monster _boss = null!;
    private Vector2 _lean;
    private float _faded,
        _flashLeft;

    /// <summary>Brightens the boss weakly.</summary>
    public void Flash() => _flashLeft = FlashSeconds;

    protected override void Awake() => _boss = Object.Get<V_Monster>();

    protected override void OnDisable()
    {
        Lean(Vector2.Zero);
        World.Camera.RoomAboveTarget = CameraRig.Headroom;
    }

    protected override void LateUpdate()
    {
        float stays = MathF.Exp(-Clock.Delta / LeanSeconds);
        Lean(Vector2.Lerp(WantedLean(), _lean, stays));
        World.Camera.RoomAboveTarget = float.Lerp(WantedRoom(), World.Camera.RoomAboveTarget, stays);
        if (_flashLeft > 0)
        {
            _flashLeft = Math.Max(0, _flashLeft - Clock.Delta);
            _boss.Figure.Flash = FlashStrength * _flashLeft / FlashSeconds;
        }
        FadeOverPlayer();
    }

    private void FadeOverPlayer()
    {
        var figure = _boss.Figure;
        float faded = Math.Clamp(_faded + (CoversPlayer() ? 1 : -1) * Clock.Delta / FadeSeconds, 0, 1);
        if (faded > 0 && Registry.Hero is { Exists: true } player)
            figure.FadesOnlyAt = new(player.Middle.Position, SeenAround);
        if (faded == _faded)
            return;
        _faded = faded;
        figure.Tint = figure.Tint with { A = float.Lerp(1, CoveringAlpha, faded) };
        if (_boss.ShieldEffect is { } shield)
            shield.Tint = shield.Tint with { A = float.Lerp(1, ShieldAlpha, faded) };
        if (faded == 0)
            figure.FadesOnlyAt = null;
    }

    private void Lean(Vector2 lean)
    {
        World.Camera.Offset += lean - _lean;
        _lean = lean;
    }

    private Vector2 WantedLean()
    {
        if (_boss.isDead || Registry.Hero is not { Exists: true } player)
            return Vector2.Zero;
        if (_boss.isJumping)
            return _lean;
        Vector2 from = player.Middle.Position,
            to = _boss.Middle.Position;
        float distance = Vector2.Distance(from, to);
        if (distance > FarthestLeanedTo)
            return Vector2.Zero;
        float toHead = HeadAbove(player) - World.Camera.HalfHeight;
        if (!_boss.HasBarsInHud)
            return new(0, DrawsViewUp(player) ? LeanToElite(toHead) : 0);
        var lean = Bursts.DirectionFromTo(from, to) * Math.Min(MostLean, distance * LeanPerDistance);
        return lean with { Y = Math.Max(lean.Y, Math.Min(toHead, MostLeanToHead)) };
    }

    private static float LeanToElite(float toHead) =>
        Math.Max(0, Math.Min(toHead, 2 * MostLeanToHead - toHead));

    /// <summary>Whether this boss moves the camera up.</summary>
    private bool DrawsViewUp(V_Player player)
    {
        foreach (var other in Registry.Monsters)
        {
            if (other == _boss || other.isDead || !other.IsBossOrElite())
                continue;
            if (
                other.Position.Y < player.Feet.Position.Y
                || other.Figure.Bounds.High.Y > _boss.Figure.Bounds.High.Y
            )
                return false;
        }
        return true;
    }

    private float WantedRoom()
    {
        const float most = 2.1f;
        return
            !_boss.HasBarsInHud
            || _boss.isDead
            || _boss.isJumping
            || Registry.Hero is not { Exists: true } player
            ? CameraRig.Headroom
            : Math.Clamp(HeadAbove(player), CameraRig.Headroom, most);
    }

    private float HeadAbove(V_Player player)
    {
        const float healthBar = 0.4f;
        return _boss.Figure.Bounds.High.Y + healthBar - player.Position.Y;
    }

    private bool CoversPlayer() =>
        !_boss.isDead
        && Registry.Hero is { Exists: true } player
        && player.Feet.Position.Y >= Position.Y - SameDepth
        && HerosView.IsCoveredBy(_boss);
}
