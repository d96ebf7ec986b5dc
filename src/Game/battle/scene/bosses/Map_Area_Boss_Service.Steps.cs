namespace EmberWilds;

// The steps of which openings are made
public partial class Map_Area_Boss_Service
{
    private static void Line(string text, float seconds) => Registry.Hud.ShowSpeech(text, seconds);

    private static void Sound([SoundName] string name) => Audio_Util.Play(name);

    /// <summary>Not for one who has fallen in the middle of his speech.</summary>
    private void Music([SoundName] string name)
    {
        if (IsFightOn)
            Audio_Util.PlayMusic(name);
    }

    private static void Shake() => Util.shakeCamera(ShakeKind.Slam, jolts: 2);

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

    private void At(float seconds, params Action[] actions)
    {
        foreach (var action in actions)
        {
            if (seconds == 0)
                action();
            else
                After(seconds, action);
        }
    }

    private void Anim(string state)
    {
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

    private void LetDarknessReturn(float seconds) => ScaleDarkness(times: 1, seconds);

    /// <summary>He sees further when the ring of darkness round him grows.</summary>
    private void ScaleDarkness(float times, float seconds) =>
        World
            .Tweens.Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize * times, seconds)
            .Ease(Ease.Linear);

    private void LiftDarkness() => World.Tweens.Fade(Registry.Hero.DarknessPicture, toAlpha: 0, seconds: 5);

    /// <summary>Not for a player who has fallen before the opening was over: the fight begins anew.</summary>
    private void ShowHealthBar()
    {
        if (IsFightOn)
            Registry.Hud.showBossHpBar();
    }

    private void Begin()
    {
        enableBossAI();
        FreePlayer();
        ShowHealthBar();
    }

    private void RouseSecond() => Rouse(boss_2);

    private void FlyInFloors() => Array.ForEach([.. boss_map_1_floor_arr.SkipLast(1)], FlyIn);

    private void FlyInLastFloor() => Array.ForEach([.. boss_map_1_floor_arr.TakeLast(1)], FlyIn);

    private void HangOnThread()
    {
        boss_4_enter_line = boss!.skill_8_line!;
        (boss_4_enter_line.Active, boss_4_enter_line.LocalScale) = (true, new(0.75f, 8));
    }

    private void PullThreadIn()
    {
        if (boss_4_enter_line != null)
            World.Tweens.Scale(boss_4_enter_line, new(0.75f, 0), seconds: 0.2f);
    }

    /// <summary>Who has only talked makes off: the second object takes the place of the first, and moves away.</summary>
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
