/*
 * Plays the scene in which the player boards the rocket, rises with it and falls back to the
 * ground. Play keeps the caller's action and starts Steps, which takes the screen first and then
 * waits its way through the flight. The last step and the skip button both finish in End, which
 * gives the screen back and runs that action. If the object is destroyed once the scene has begun,
 * OnDestroy restores the HUD.
 */
namespace EmberWilds;

/// <summary>The rocket of the launch site.</summary>
public sealed class LiftOff : Component
{
    private const float BoardingSeconds = 0.7f,
        CountSeconds = 2.2f,
        IgnitionSeconds = 1.6f,
        RiseSeconds = 4.2f,
        RiseHeight = 16,
        AwaySeconds = 1,
        FallSeconds = 1.6f,
        LandedSeconds = 2.6f;
    private const string Lines = "lift_off",
        LinesOfFall = "falls_back";

    public SceneObject hatch;

    public Cinematic view;

    public SceneObject fire;

    public SceneObject smoke;

    private Action? _then;
    private bool _carriesHim;

    public void Play(Action then)
    {
        _then = then;
        World.Routines.Run(this, Steps());
    }

    protected override void OnDestroy()
    {
        // Before TakeScreen has run there is nothing to give back, and without a living hero
        // nobody to show.
        if (!_carriesHim || Registry.Hero is not { Exists: true })
            return;
        GiveScreen();
        Registry.Hero.ShowBody(true);
    }

    private IEnumerator<float> Steps()
    {
        TakeScreen();
        World.Tweens.Move(Registry.Hero.Object, hatch.Position, BoardingSeconds).Ease(Ease.Linear);
        yield return BoardingSeconds;
        Registry.Hero.ShowBody(false);
        view.Play();
        foreach (float wait in Say(Lines, CountSeconds))
            yield return wait;
        fire.Active = smoke.Active = true;
        Audio_Util.Play("bigPit_machine_start");
        Audio_Util.Play("space_3");
        Util.shakeCamera(ShakeKind.Slam, jolts: 2);
        yield return IgnitionSeconds;
        Audio_Util.Play("air_plane");
        World.Tweens.MoveY(Object, Position.Y + RiseHeight, RiseSeconds).Ease(Ease.InQuad);
        yield return RiseSeconds;
        Audio_Util.Play("oil_dead");
        yield return AwaySeconds;
        // Position is read after the rise has ended, so this is the starting height again: from 0
        // up to 16, then 16 - 16 = 0.
        float ground = Position.Y - RiseHeight;
        World.Tweens.MoveY(Object, ground, FallSeconds).Ease(Ease.InQuad);
        yield return FallSeconds;
        fire.Active = false;
        Audio_Util.Play("bigPit_machine_stop");
        Util.shakeCamera(ShakeKind.Slam, jolts: 2);
        foreach (float wait in Say(LinesOfFall, LandedSeconds))
            yield return wait;
        End();
    }

    private static IEnumerable<float> Say(string lines, float secondsEach)
    {
        foreach (var line in TextTable.Of("ending")[lines])
        {
            Registry.Hud.FilmText.Text = line["text"];
            // A long line stays until it can be read: one that needs 3 seconds holds for 3, not
            // for 2.2.
            yield return Math.Max(secondsEach, ReadingTime.Of(line["text"]));
        }
        Registry.Hud.FilmText.Text = "";
    }

    private void Skip(SceneObject? button)
    {
        // The steps must stop first, or they would go on over the restored HUD and reach End a
        // second time.
        World.Routines.StopAll(this);
        End();
    }

    private void End()
    {
        GiveScreen();
        var then = _then;
        // Cleared before the call, so the action runs once for each Play, even if it leads back
        // here.
        _then = null;
        then?.Invoke();
    }

    private void TakeScreen()
    {
        _carriesHim = true;
        foreach (var piece in Object.AllBelow<SeeThrough>()) // otherwise the rocket would fade while the player is in it
            piece.Enabled = false;
        Audio_Util.stopAllMoveSound();
        Registry.Hero.BecomeHimself();
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
        Registry.Hud.hud_main.Alpha = 0;
        Registry.Hud.filmBars.Active = Registry.Hud.SkipFilmKey.Object.Active = true;
        Registry.Hud.SkipFilmKey.OnClick(Skip);
    }

    private static void GiveScreen()
    {
        Registry.Hud.FilmText.Text = "";
        Registry.Hud.filmBars.Active = Registry.Hud.SkipFilmKey.Object.Active = false;
        Registry.Hud.hud_main.Alpha = 1;
    }
}
