/*
 * Flies one pooled shot and takes it off the field, choosing the behaviour by Object.Name.
 * OnSpawned reads that name, so PlaneUtil.Load has to write it before the shot is launched.
 * "Rocket" and "AutoBullet" are moved here by Update, while other names keep the velocity given by
 * PlaneUtil.Fire. Hits, borders, the end of the lifetime and the loss of player or target lead to
 * onDestroy, which gives the object back to its pool.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The flight of a single shot.</summary>
public sealed class Bullet_Controller : Component
{
    private const float LifeSeconds = 5,
        IgnitionSeconds = 0.1f,
        RocketStep = 0.3f,
        HomingStep = 0.1f,
        MostSpread = 0.5f;

    public SceneObject? target;
    public SceneObject? backSpawner;
    public SceneObject? player,
        rightColl;

    public Vector2 pos;

    /// <summary>
    /// Read for rockets only. It stays false for the first IgnitionSeconds, so a rocket moves by
    /// its launch velocity before FlyAhead takes over.
    /// </summary>
    public bool enabled;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void OnSpawned()
    {
        enabled = false;
        player = Field.Player;
        PlaneUtil.setLayer(Object.Name == "Enemybullet" ? FieldLayer.Enemies : FieldLayer.Ship, Object);
        backSpawner = PlaneUtil.getChildFrom("BackSpawner", Object);
        SwitchCollider(Object.Name != "acbullet"); // a shot of this name is only for show
        After(LifeSeconds, onDestroy);
        if (Object.Name != "Rocket")
            return;
        rightColl = Field.RightCollider;
        After(IgnitionSeconds, Activate);
    }

    public void Activate() => enabled = true;

    public void onDestroy()
    {
        SwitchCollider(isOn: false); // or the shot would hit whatever else it touches at this time step
        AdvancedObjectPooler.GiveBack(Object);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        string name = other.Object.Name;
        if (Targets.IsHitByShots(name))
        {
            PlaneUtil.InvocateBulletExplotions(Object, Util.rndFloat(0, MostSpread));
            // The right border stops only "Rocket" and "Basicbullet"; shots of other names pass
            // through it. Other borders stop every shot.
            onDestroy();
        }
        else if (name == "RightCollider" ? Object.Name is "Rocket" or "Basicbullet" : Targets.IsBorder(name))
            onDestroy();
    }

    protected override void Update()
    {
        if (Field.isPause)
            return;
        if (player is not { Exists: true })
            onDestroy();
        else if (Object.Name == "Rocket" && enabled)
            FlyAhead();
        else if (Object.Name == "AutoBullet")
            Chase();
    }

    private void FlyAhead()
    {
        if (backSpawner != null)
            PlaneUtil.CreateFire(backSpawner);
        // Worked out anew in each update: the border's X with the ship's present Y, so the rocket
        // follows the ship's height while it flies right.
        pos = new(rightColl!.Position.X, player!.Position.Y);
        Position = PlaneUtil.StepTowards(Position, pos, RocketStep * Clock.ThirtyFifthsPassed);
    }

    private void Chase()
    {
        if (target is { Exists: true })
        {
            Position = PlaneUtil.StepTowards(Position, target.Position, HomingStep * Clock.ThirtyFifthsPassed);
            return;
        }
        // Reached when the target is null or no longer exists: the shot bursts where it is and
        // does not look for another target.
        PlaneUtil.InvocateBulletExplotions(Object, spread: 0.2f);
        onDestroy();
    }

    private void SwitchCollider(bool isOn) => Object.Find<Collider>()?.Enabled = isOn;
}
