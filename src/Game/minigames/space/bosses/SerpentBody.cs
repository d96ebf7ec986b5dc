namespace EmberWilds.SpaceShooter;

/// <summary>A car of the train that is the fourth boss, <see cref="Serpent"/>.</summary>
public sealed class SerpentBody : Component
{
    private const float BlinkSeconds = 0.15f,
        LastSeconds = 0.2f,
        Spread = 0.3f,
        QuarterTurn = 90;
    private const int Blinks = 8;

    /// <summary>What this part follows; null for the picture of the train's head.</summary>
    public SceneObject? head;

    public float distanceToHead;
    public bool canMove = true;

    private Action<Collider?>? onCollider;

    protected override void Awake() => Object.Name = "SerpentEnemy";

    /// <summary>Sets the callback. It is called with whatever hits this part, and with null once the part has burst.</summary>
    public void SetColliderEvent(Action<Collider?> callback) => onCollider = callback;

    protected override void Update()
    {
        if (canMove)
            UpdateBodyPart();
    }

    public void UpdateBodyPart()
    {
        if (head is not { Exists: true })
            return;
        var way = head.Position - Position;
        float distance = way.Length();
        Object.Angle = PlaneUtil.AngleOf(way) + QuarterTurn;
        if (distance > distanceToHead)
            Position += way * ((distance - distanceToHead) / distance);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (canMove && other.Object.Name is "Basicbullet" or "AutoBullet" or "Rocket" or "Laser" or "Ball")
            onCollider?.Invoke(other);
    }

    public void SetStatus(bool isWhole)
    {
        canMove = isWhole;
        if (!isWhole)
            World.Routines.Run(this, onDead());
    }

    private IEnumerator<float> onDead()
    {
        if (Object.Find<Collider>() is { } box)
            box.Enabled = false;
        for (int i = 0; i < Blinks; i++)
        {
            AttackBoss.Blink(Object, i);
            PlaneUtil.InvocateBulletExplotions(Object, Spread);
            yield return BlinkSeconds;
        }
        if (head == null)
            PlaneUtil.LastExplotion(Object);
        else
            PlaneUtil.InvocateSmallExplotions(Object, spread: 0);
        foreach (var picture in Object.AllBelow<Drawable>())
            picture.Enabled = false;
        yield return LastSeconds;
        onCollider?.Invoke(null);
    }
}
