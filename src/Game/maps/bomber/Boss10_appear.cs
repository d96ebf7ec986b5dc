/*
 * Stages the motorbike's ram that turns the drive into a boss fight. When the player enters, the
 * zone switches its collider off, and startEvent sets off two things side by side: the tween that
 * moves the motorbike, and the routine Ram that explodes it, ends the drive and starts the boss.
 * Only the constants keep the two in step. reset stops both before it puts the scene back.
 */
namespace EmberWilds;

/// <summary>The end of the prison's road, where a motorbike rams the car.</summary>
public class Boss10_appear : ChapterEvent
{
    /// <summary>
    /// The impact comes before the charge is over: at 0.45 of 0.5 s the motorbike has covered 90 %
    /// of its way when Ram hides it.
    /// </summary>
    private const float ChargeSeconds = 0.5f,
        ImpactSeconds = 0.45f,
        DazedSeconds = 1,
        ViewAboveFeet = 0.8f,
        BetweenThem = 2.3f;
    private static readonly Vector2 Flank = new(1, 1);

    public SceneObject motor_10;

    public SceneObject motor_10_img,
        start_pos;

    public Collider box;
    public SceneObject[] deadEffectAnimArr = [];
    public Map_Area_Boss_Service boss_Service;
    public playerDriveCar playerDriveCar;

    public override void reset()
    {
        World.Routines.StopAll(this);
        World.Tweens.Kill(motor_10);
        Crash.Hide(deadEffectAnimArr);
        motor_10.Position = start_pos.Position;
        motor_10_img.Active = box.Enabled = true;
    }

    public void startEvent()
    {
        motor_10_img.Get<Figure>().Play("move");
        World.Tweens.Value(motor_10, from: 0, to: 1, ChargeSeconds, Charge).Ease(Ease.Linear);
        World.Routines.Run(this, Ram());

        // Reads the player's place anew at each call, so the motorbike also meets a car that is
        // still moving.
        void Charge(float share) =>
            motor_10.Position = Vector2.Lerp(start_pos.Position, Registry.Hero.Feet.Position + Flank, share);
    }

    protected override void PlayerEnters()
    {
        box.Enabled = false;
        startEvent();
    }

    private IEnumerator<float> Ram()
    {
        yield return ImpactSeconds;
        motor_10_img.Active = false;
        World.Routines.Run(this, Crash.Explode(deadEffectAnimArr, shakesEachTime: false));
        Crash.Shake();
        if (Registry.IsDriving)
            playerDriveCar.driveEnd();
        Registry.Hud.hideBtnDriveCar();
        playerDriveCar.Object.Position = Vector2.Zero;
        // Waits at least once, and then a second more for as long as the player is dead, so that
        // the battle does not begin against a dead player.
        do yield return DazedSeconds;
        while (Registry.IsPlayerDead);
        StandBesideHim();
        boss_Service.startBossBattle();
    }

    /// <summary>Places the bosses beside the player.</summary>
    private void StandBesideHim()
    {
        var feet = Registry.Hero.Feet.Position;
        var takeOffPoint = boss_Service.bossStartPoint_2!;
        foreach (var point in (SceneObject[])[boss_Service.bossStartPoint, takeOffPoint])
            point.Position = feet + new Vector2(BetweenThem, 0);
        boss_Service.Cinematics!.Object.Position = feet + new Vector2(BetweenThem / 2, ViewAboveFeet);
    }
}
