/*
 * Supplies the single steps from which the bosses' openings are put together. At plans them, and
 * the rest pass the work to the HUD, the sound, the camera or the tweens. A step may run seconds
 * after it was planned, when the boss is dead or the fight is over, so several test for that
 * first. Begin closes an opening and hands control back to the player.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    /// <summary>
    /// The share of World.Camera.Offset that comes from this class. Others add to the same offset,
    /// so LeanCamera must know its own part to change nothing else.
    /// </summary>
    private Vector2 _cameraLean;

    /// <summary>Shows a line of the talk.</summary>
    private static void Line(string text, float seconds) => Registry.Hud.ShowSpeech(text, seconds);

    private static void Sound([SoundName] string name) => Audio_Util.Play(name);

    private void Music([SoundName] string name)
    {
        if (IsFightOn)
            Audio_Util.PlayMusic(name);
    }

    private static void Shake() => Util.shakeCamera(ShakeKind.Slam, jolts: 2);

    /// <summary>
    /// Takes back the control that startBossBattle and TurnPlayer gave to the scene.
    /// </summary>
    private static void FreePlayer()
    {
        Registry.InControl = Guide.Player;
        Registry.Hud.RefreshControls();
    }

    private static void TurnPlayer(int facing)
    {
        Registry.InControl = Guide.Scene;
        Registry.Hero.Movement.playerDir = facing;
        Registry.Hero.Movement.playIdleAnim();
    }

    /// <summary>Runs these actions at a time of the opening, in seconds from its start.</summary>
    private void At(float seconds, params Action[] actions)
    {
        foreach (var action in actions)
        {
            // Steps at 0 run inside the call, in the order given, so their effect is there before
            // the opening method returns; the others wait for a timer.
            if (seconds == 0)
                action();
            else
                After(seconds, action);
        }
    }

    private void Anim(string state)
    {
        // The field is null once the death has been counted, and a dead boss must not be brought
        // back to a talking pose.
        if (boss is { isDead: false })
            boss.anim.Play(state, from: 0);
    }

    private void Move(SceneObject? point, float seconds, Ease ease = Ease.Linear)
    {
        if (boss != null && point != null)
            World.Tweens.Move(boss.Object, point.Position, seconds).Ease(ease);
    }

    private void LeadCamera() => Cinematics?.Play();

    private void TurnBoss() => boss?.FaceTarget();

    private void PushBackDarkness(float times) => ScaleDarkness(times, seconds: 4);

    /// <summary>
    /// The factor applies to the usual size and not to the present one, so 1 restores the ring
    /// exactly, even after it was pushed back to four times that size.
    /// </summary>
    private void LetDarknessReturn(float seconds) => ScaleDarkness(times: 1, seconds);

    /// <summary>Changes the size of the dark ring round the player.</summary>
    private void ScaleDarkness(float times, float seconds) =>
        World
            .Tweens.Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize * times, seconds)
            .Ease(Ease.Linear);

    private void LiftDarkness() => World.Tweens.Fade(Registry.Hero.DarknessPicture, toAlpha: 0, seconds: 5);

    private void ShowHealthBar()
    {
        if (IsFightOn)
            Registry.Hud.showBossHpBar();
    }

    /// <summary>
    /// FreePlayer runs even if the boss was killed during his speech; otherwise the player would
    /// stay without control.
    /// </summary>
    private void Begin()
    {
        enableBossAI();
        FreePlayer();
        ShowHealthBar();
    }

    private void RouseSecond() => Rouse(boss_2);

    /// <summary>
    /// Leaves out the last floor, which FlyInLastFloor brings separately: of four floors, three
    /// come here. With an empty array both do nothing.
    /// </summary>
    private void FlyInFloors() => Array.ForEach([.. boss_map_1_floor_arr.SkipLast(1)], FlyIn);

    private void FlyInLastFloor() => Array.ForEach([.. boss_map_1_floor_arr.TakeLast(1)], FlyIn);

    /// <summary>Shows the boss, who waits beyond the edge of the screen, and the ground before him.</summary>
    private void LookAtBoss()
    {
        // Aims a quarter of the screen's width to the left of the boss, which puts him halfway
        // between the middle and the right edge. With a half width of 4, the aim is 2 units before
        // him.
        var before = new Vector2(World.Camera.HalfSize.X / 2, 0);
        // Needs a living reference in boss. The lean is measured from the hero, whom the camera
        // follows.
        LeanCamera(boss!.Position - before - Registry.Hero.Position);
    }

    private void LookBack() => LeanCamera(Vector2.Zero);

    private void LeanCamera(Vector2 to)
    {
        const float seconds = 1;
        // Starts from the lean reached so far, so LookBack needs no knowledge of where LookAtBoss
        // went.
        var from = _cameraLean;
        World
            .Tweens.Value(
                Object,
                from: 0,
                to: 1,
                seconds,
                share =>
                {
                    var lean = Vector2.Lerp(from, to, share);
                    // Adds only the change since the last step: when the lean grows from 1 to 1.5,
                    // the offset gains 0.5, and what others added to it stays.
                    World.Camera.Offset += lean - _cameraLean;
                    _cameraLean = lean;
                }
            )
            .Ease(Ease.InOutSine);
    }

    private void HangOnThread()
    {
        // Kept in a field so that PullThreadIn can later shrink its length from 8 to 0 at the same
        // width.
        boss_4_enter_line = boss!.skill_8_line!;
        (boss_4_enter_line.Active, boss_4_enter_line.LocalScale) = (true, new(0.75f, 8));
    }

    private void PullThreadIn()
    {
        if (boss_4_enter_line != null)
            World.Tweens.Scale(boss_4_enter_line, new(0.75f, 0), seconds: 0.2f);
    }

    /// <summary>
    /// Swaps the first figure for the second, which then moves to the jump point; Vanish hides it
    /// afterwards. Both bossPb_2 and bossJumpPoint1 must be set.
    /// </summary>
    private void Leave(float seconds)
    {
        (bossPb.Active, bossPb_2!.Active) = (false, true);
        World.Tweens.Move(bossPb_2, bossJumpPoint1!.Position, seconds).Ease(Ease.OutSine);
    }

    private void Vanish() => bossPb_2!.Active = false;

    private void Shine()
    {
        if (boss == null)
            return;
        boss.Figure.Show("init_shine", show: true);
        World.Effects.Play("spawn_shine", scale: 3, on: boss.Object);
    }
}
