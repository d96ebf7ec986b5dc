/*
 * Runs the last fight, in which the four carriers hold the hit points. After the glide, Begin
 * releases carrier 0; Update releases carrier 1 when that is gone, then 2 and 3 together, and
 * starts the end when both are gone. Carriers report their damage to onDamage, which feeds the
 * boss's bar. onDestroy then times the explosions and the burst, and Destroy_ ends the game.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the last stage: a wheel with four carriers.</summary>
public sealed class AttackBoss_5 : AttackBoss
{
    private const float DegreesASecond = 10,
        MostSpread = 0.9f,
        PopupSeconds = 2,
        BurstSeconds = 0.9f,
        LastSeconds = 1.6f;
    private const int LastScore = 100;
    private static readonly float[] Blasts =
    [
        0.1f,
        0.2f,
        0.3f,
        0.4f,
        0.5f,
        0.7f,
        0.8f,
        0.9f,
        1.2f,
        1.3f,
        1.4f,
        1.5f,
    ];

    public bool activated;
    public bool step1;
    public bool step2;

    public bool dest;

    public Enemy_Carrier_Controller[] enemyCarrierBase = [];

    protected override void Start()
    {
        base.Start();
        foreach (var carrier in enemyCarrierBase)
        {
            carrier.SetCallBack(onDamage);
            carrier.Object.FindBelow<Drawable>()?.Tint = Armour.Shut; // the carrier can't be hit yet
        }
        // Replaces the values that the base's Start took from the stage: four carriers with 50
        // each make 200.
        life = maxLife = enemyCarrierBase.Sum(static carrier => carrier.life);
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
        GlideTo(new(PostX, 0), Begin);
    }

    private void Begin()
    {
        Release(carrier: 0);
        activated = true;
        bulletSpawner?.StartShotRoutine();
    }

    private void Release(int carrier)
    {
        var released = enemyCarrierBase[carrier];
        released.Object.Get<Collider>().Enabled = true;
        // The carrier's OnTriggerEnter ignores shots while the carrier isn't enabled.
        released.Enabled = true;
        released.NormalColor();
    }

    /// <summary>
    /// A carrier counts as gone once its object is destroyed, which is after its blinking and not
    /// when its life reaches 0.
    /// </summary>
    private bool IsGone(int carrier) => !enemyCarrierBase[carrier].Exists;

    protected override void Update()
    {
        if (Field.isPause)
            return;
        Object.LocalAngle += DegreesASecond * Clock.Delta;
        if (!step1 && IsGone(carrier: 0))
        {
            step1 = true;
            Release(carrier: 1);
        }
        if (!step2 && IsGone(carrier: 1))
        {
            step2 = true;
            Release(carrier: 2);
            Release(carrier: 3);
        }
        if (!step2 || !IsGone(carrier: 2) || !IsGone(carrier: 3) || isDead || dest)
            return;
        // Set before the end begins, so that the next Update doesn't begin it again.
        dest = isDead = true;
        // Empties the bar: a carrier that is destroyed at the left border doesn't report the life
        // it had left.
        onDamage(life);
        onDestroy();
    }

    public void onDamage(float damage)
    {
        if (damage <= 0)
            return;
        life = MathF.Max(life - damage, 0);
        Registry.SpaceGameWindow?.UpdateBossHp(life, maxLife);
    }

    public void onDestroy()
    {
        callExplotion();
        // The last blast comes after 1.5 seconds and needs the object, which Destroy_ removes
        // after 1.6.
        foreach (float seconds in Blasts)
            After(seconds, callBigExplotion);
        PlaneUtil.addScore(LastScore);
        Points.Show(LastScore, Position, PopupSeconds);
        After(BurstSeconds, Burst);
        After(LastSeconds, Destroy_);
    }

    private void Burst()
    {
        PlaneUtil.LastExplotion(Object);
        // Hides the pictures but keeps the object, since the later blasts still use it.
        foreach (var picture in Object.AllBelow<Drawable>())
            picture.Enabled = false;
    }

    public void callExplotion() =>
        PlaneUtil.InvocateSmallExplotions(Object, spread: Util.rndFloat(0, MostSpread));

    public void callBigExplotion() => PlaneUtil.InvocateExplotions(Object, Util.rndFloat(0, MostSpread));

    private void Destroy_()
    {
        // The controller gets the object first, so destroying it comes last.
        Field.mainController.OnBossDead(Object);
        Field.mainController.GameOver();
        Object.Destroy();
    }
}
