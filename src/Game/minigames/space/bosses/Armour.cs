namespace EmberWilds.SpaceShooter;

/// <summary>Lets a boss be hit only while it fires, or only from its first shots on.</summary>
public sealed class Armour : Component
{
    private const float ChangeSeconds = 0.12f,
        HalfShip = 0.5f;

    /// <summary>The dark tint of a boss, or of a part of the last boss, that can't be hit.</summary>
    public static readonly Colour Shut = Colour.Parse("6E6884");

    public AttackBoss boss;

    /// <summary>The plates that cover the boss while it doesn't fire; null = it stays open from its first shots on.</summary>
    public SceneObject? plates;

    private bool _touches;
    private float _open = 1;

    private bool IsOpen =>
        boss.bulletSpawner is { UntilVolley: < float.PositiveInfinity } || (_touches && plates == null);

    protected override void Start() => Switch();

    protected override void Update()
    {
        if (boss.isDead)
            return; // a dying boss blinks, which sets its tint
        _touches |= IsOpen && !IsOverShip;
        Switch();
        float change = Clock.Delta / ChangeSeconds;
        _open = Math.Clamp(_open + (IsOpen ? change : -change), 0, 1);
        var tint = Colour.Lerp(Shut, Colour.White, _open);
        foreach (var part in Object.Children)
            part.Find<Sprite>()?.Tint = tint;
    }

    /// <summary>The lower left and the upper right corner of the boss, even while its collider is off.</summary>
    public (Vector2 Low, Vector2 High) Box
    {
        get
        {
            var body = boss.Object.Get<Collider>();
            var half = body.Shape == ColliderShape.Circle ? new Vector2(body.Radius) : body.Size / 2;
            return (body.Middle - half, body.Middle + half);
        }
    }

    private bool IsOverShip =>
        Vector2.Distance(PlaneGameManager.Instance!.Player.Position, boss.Position)
        < boss.Object.Get<Collider>().Radius + HalfShip;

    private void Switch()
    {
        boss.Object.Get<Collider>().Enabled = _touches && IsOpen;
        plates?.Get<Collider>().Enabled = _touches && !IsOpen;
    }
}
