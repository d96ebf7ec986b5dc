/*
 * Runs the life of a wave enemy from setup to removal. Start gathers the ship, the left border and
 * the spawners, so subclasses that override it must call it; Update then calls the subclass's Act
 * while the game runs and both enemy and ship live. Act can request shots through ShootAfter,
 * which calls Shooting after a delay. Contacts go through OnTriggerEnter to TakeHit, and a life of
 * 0 leads to onDestroy for the score and effects and to Leave for the removal.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>What the enemies of the waves have in common.</summary>
public abstract class SmallEnemyBase : Component
{
    private const float FlashSeconds = 0.1f,
        PopupSeconds = 2,
        ShotSpeed = 5,
        MostSpread = 0.4f;
    private const int LastStage = 4,
        MoreLifeAStage = 2;

    public int life = 1;

    /// <summary>In units per 1/35 of a second; 0 or less = a random speed.</summary>
    public float moveSpeed = -1;

    public bool simpleShot = true;

    public SceneObject? left;

    public SceneObject? environment,
        frontSpawner;

    public SceneObject? backSpawner;

    public SceneObject? player;

    public int score = 1;

    public bool shot;

    private readonly List<Vector2> shootStartPosArr = [],
        shootDirArr = [];
    private bool _isDead;

    protected static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        PlaneUtil.setLayer(FieldLayer.Enemies, Object);
        (environment, player, left) = (Field.Environment, Field.Player, Field.LeftCollider);
        frontSpawner = PlaneUtil.getChildFrom("FrontSpawner", Object);
        backSpawner = PlaneUtil.getChildFrom("BackSpawner", Object);
        // A life of 1 stays 1 at stage 0 and becomes 5 at stage 2 and 9 from stage 4 on.
        life += MoreLifeAStage * Math.Clamp(Field.mainController.GetStageIndex(), 0, LastStage);
    }

    protected override void Update()
    {
        if (Field.isPause)
            return;
        if (life <= 0 || player is not { Exists: true } ship)
        {
            // The ship may have been replaced, so the enemy takes the current one and can act
            // again from the next frame.
            player = Field.Player;
            return;
        }
        Act(ship);
    }

    protected abstract void Act(SceneObject ship);

    public virtual void Shooting()
    {
        // Cleared before the checks, so that an enemy which cannot fire now can still ask again.
        shot = false;
        if (!simpleShot || player == null || frontSpawner == null)
            return;
        shootStartPosArr.Clear();
        shootDirArr.Clear();
        var muzzle = frontSpawner.Position;
        ShootUtil.SingleShootArrowPosAndDirection(
            muzzle,
            muzzle - Vector2.UnitX,
            count: 1,
            angle: 0,
            spacing: 0.5f,
            shootStartPosArr,
            shootDirArr
        );
        // The direction is taken from the muzzle to the ship's position at this moment.
        PlaneUtil.CreateEnemyBullet(shootStartPosArr, player.Position - muzzle, ShotSpeed);
    }

    public virtual void onDestroy()
    {
        _isDead = true;
        callExplotion();
        PlaneUtil.addScore(score);
        Field.PlayAudio(
            Object.Name switch
            {
                "SmallEnemy" => ShooterSound.SmallEnemyDies,
                "Shell" => ShooterSound.ShellDies,
                _ => ShooterSound.EnemyDies,
            }
        );
        Points.Show(score, Position, PopupSeconds);
        Field.mainController.RemoveEnemy(Object);
        Leave();
    }

    public void callExplotion() =>
        PlaneUtil.InvocateSmallExplotions2(Object, spread: Util.rndFloat(0, MostSpread));

    public void NormalColor() => PlaneUtil.NormalColor(Object);

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Several shots can touch the enemy before it is gone; the score must count once.
        if (_isDead)
            return;
        switch (other.Object.Name)
        {
            case "Rocket" or "Basicbullet" or "AutoBullet":
                TakeHit(1);
                break;
            case "Laser" or "Ball":
                TakeHit(3);
                break;
            case "Protective":
                TakeHit(life);
                break;
            case "LeftCollider":
                // Reaching the left border brings no points, sound or explosion.
                Leave();
                break;
        }
    }

    protected void ShootAfter(float seconds)
    {
        if (shot)
            return;
        shot = true;
        After(seconds, Shooting);
    }

    private void TakeHit(int damage)
    {
        PlaneUtil.HitColor(Object);
        After(FlashSeconds, NormalColor);
        // Stopping at 0 lets the test below catch excess damage: 2 - 3 gives 0, not -1.
        life = Math.Max(0, life - damage);
        if (life == 0)
            onDestroy();
    }

    private void Leave()
    {
        _isDead = true;
        Object.Active = false; // the enemy must hit nobody until the frame ends
        Object.Destroy();
    }
}
