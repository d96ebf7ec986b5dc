/*
 * Puts the player into the car and takes him out again. driveNow hangs the car on the player's
 * object; driveEnd, a reset after death and the loss of the map all undo this through Park. Seat
 * flips what must change together, from the shared driving flags to the camera, so both ways go
 * through it.
 */
namespace EmberWilds;

public partial class playerDriveCar
{
    private const int ExplainsItself = 1;
    private const float CameraSizeInCar = 3.6f,
        ZoomSeconds = 0.9f,
        EngineStartSeconds = 1,
        EngineFadeSeconds = 2,
        DarknessScaleOnFoot = 0.7f;
    private static readonly Vector2 LookAhead = new(0.4f, -0.2f);

    public void driveNow()
    {
        checkDownCarTip = ExitCheckSeconds;
        Registry.Hud.hideBtnDriveCar();
        Registry.Hero.EndSkillShield();
        Registry.Hero.HitBody.closeMoveFastEffect();
        if (type == ExplainsItself && Registry.DrivingHintsLeft > 0)
            Registry.Hud.showAlertTxt(
                LangUtil.getStr("按[02D014][key=w] [key=a] [key=s] [key=d][-]控制汽车前进"),
                seconds: 3
            );
        (ReturnsToStart, inCarTime, SecondsToNextWreck) = (false, Clock.Now, 0);
        HeroWords.RemarkOn(HeroMoment.InCar);
        // Otherwise the press that got the player in could later count as a wish to get out.
        Registry.IsUsePressed = false;

        Registry.Hero.Movement.Halt();
        Registry.Hero.Movement.playerDir = Facing.DownRight;
        Registry.Hero.Movement.playIdleAnim();
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
        Seat(true);
        // The player goes to the car before it becomes his child, so the car stays where it was
        // parked.
        Registry.Hero.Position = Position;
        Object.SetParent(Registry.Hero.Object);
        Object.LocalPosition = default;

        StartEngine();
        Zoom(CameraSizeInCar, darknessScale: 1);
    }

    /// <summary>Ends the drive.</summary>
    public void driveEnd()
    {
        // Must come before the player is moved, as the car would go with him while it hangs on his
        // object.
        Park();
        V_Collect.TakeAllDrops();
        Registry.Hero.setPlayerPos(World.Paths.Nearest(outCarPos.Position), WhoComesAlong.All);
    }

    /// <summary>Makes the drive ready to begin anew.</summary>
    public void reset()
    {
        // True after the player's death, and false from the moment he gets in, so a reset in the
        // middle of a living drive leaves him in the car.
        if (ReturnsToStart)
        {
            if (isInCar)
                Park();
            foreach (var wall in Registry.CurrentMap.Object.AllBelow<Msg_MustDrive>())
                wall.Object.Active = true;
        }
        // The parked car is switched off and on again, so that paths lead round its new place
        parked?.Active = false;
        parked?.Active = !isInCar;
    }

    private void Park()
    {
        // Counts each drive that ends, with or without a hint. It may fall below 0, which driveNow
        // treats like 0.
        Registry.DrivingHintsLeft--;
        Seat(false);
        (inCarTime, joyVec2) = (0, default);
        (motion.moveVec, motion.moveUp, motion.moveDown) = (default, 0, 0);
        // The player's body did the driving, and would go on sliding once he is on foot.
        Registry.Hero.MovingBody.Velocity = default;
        TurnWheels(carSpeed: 0);
        smoke.Active = deadLiZi.Active = false;
        Registry.Hud.hideBtnDriveCar();
        if (ParentWhenParked is { Exists: true })
            Object.SetParent(ParentWhenParked);
        // Has to follow the change of parent, because it divides by the new parent's scale.
        KeepOwnSize();
        if (Registry.Hero.AllowsCompany)
        {
            Registry.Hero.showPet();
            Registry.Hero.ShowFollowers();
        }
        talkPoint.reset();
        ZoomBackAndSilence();
    }

    /// <summary>Removes the car, since its map is gone.</summary>
    private void LeaveWithItsMap()
    {
        // Destroying the car alone would leave the player hidden and the game still set to
        // driving.
        Park();
        Object.Destroy();
    }

    private void Seat(bool isIn)
    {
        Registry.IsDriving = isInCar = car_light.Active = isIn;
        Registry.DrivenCar = isIn ? this : null;
        driveOb?.Active = isIn;
        parked?.Active = !isIn;
        Registry.Hud.driveCar(isIn);
        Registry.mainCamera!.Offset = isIn ? LookAhead : default;
        Registry.Hero.ShowBody(!isIn);
    }

    /// <summary>
    /// Cancels the parent's scale: under a parent scaled to 0.5 the car gets 2.
    /// </summary>
    private void KeepOwnSize() => Object.LocalScale = Vector2.One / Object.Parent!.Scale;

    private void StartEngine()
    {
        Audio_Util.stopAllMoveSound();
        Audio_Util.Stop("drive_car_start");
        Audio_Util.Play("drive_car_start");
        Audio_Util.Stop("drive_car_loop", EngineFadeSeconds);
        After(EngineStartSeconds, Hum);

        void Hum()
        {
            // Checked only when the time is up, since the player may have left the car within that
            // second.
            if (isInCar)
                Audio_Util.Play("drive_car_loop");
        }
    }

    private void ZoomBackAndSilence()
    {
        Zoom(CameraRig.HalfHeightOnFoot, DarknessScaleOnFoot);
        Audio_Util.Stop("drive_car_loop", EngineFadeSeconds);
    }

    private void Zoom(float halfHeight, float darknessScale)
    {
        CameraRig.Zoom(halfHeight, ZoomSeconds);
        // UsualDarknessSize belongs to the scale on foot: there 0.7 / 0.7 gives 1, and in the car
        // 1 / 0.7 gives about 1.43 times the size.
        World.Tweens.Scale(
            Registry.Hero.Darkness,
            Registry.Hero.UsualDarknessSize * darknessScale / DarknessScaleOnFoot,
            ZoomSeconds
        );
    }
}
