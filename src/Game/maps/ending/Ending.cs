namespace EmberWilds;

/// <summary>The end of the story.</summary>
public sealed partial class Ending : PlayerZone
{
    private const string Music = "ending",
        FarewellKey = "m21_farewell",
        Pulling = "dir_left_pull";
    private const float StepSeconds = 0.4f,
        BoardingSeconds = 1.6f,
        HoldSeconds = 2,
        LeavingSeconds = 6,
        FadeSeconds = 1.5f,
        TitleSeconds = 6;

    public M_Can_Talk farewell;

    public SceneObject[] passengers = [];

    public SceneObject boat;

    public SceneObject openBoat,
        shutBoat;
    public SceneObject freeClamp,
        heldClamp;

    public SceneObject stand;

    public SceneObject door;

    public SceneObject away;
    public Cinematic view;

    /// <summary>The exit under the player's feet, which is switched on when the film is over.</summary>
    public SceneObject exit;

    private Film? _film;

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead || !Util.ClearArea(V_Go_Next_Map.TooManyMonsters))
            return;
        SwitchZone(isOn: false);
        // People who still have something to tell the player come first
        if (!UnmissableTalk.HoldBack(then: SayGoodbye, leavesMap: true))
            SayGoodbye();
    }

    /// <summary>Ends the film and shows the HUD again if the player leaves the map early.</summary>
    protected override void OnDestroy()
    {
        if (_film == null || Registry.Hud is not { Exists: true })
            return;
        _film.Object.Destroy();
        Registry.Hud.SkipFilmKey.Object.Active =
            Registry.Hud.filmBars.Active =
            Registry.Hud.TitleCard.Active =
                false;
        Registry.Hud.hud_main.Alpha = 1;
        Registry.Hud.FilmText.Text = "";
        Cutscene.End();
    }

    private IEnumerable<float> Departure()
    {
        TakeScreen();
        view.Play();
        World.Tweens.Move(Registry.Hero.Object, stand.Position, StepSeconds);
        foreach (var passenger in passengers)
        {
            passenger.Get<Figure>().Play("move");
            World.Tweens.Move(passenger, door.Position, BoardingSeconds).Ease(Ease.Linear);
            yield return BoardingSeconds;
            passenger.Active = false;
        }
        // The button that skips the film appears only now: one tap too many after the farewell would have skipped the end of the story
        Registry.Hud.SkipFilmKey.Object.Active = true;
        Registry.Hero.Movement.PlayInScene(Pulling, Facing.Right);
        openBoat.Active = freeClamp.Active = false;
        shutBoat.Active = heldClamp.Active = true;
        Audio_Util.Play("bigPit_machine_stop");
        yield return HoldSeconds;
        World.Tweens.Move(boat, away.Position, LeavingSeconds).Ease(Ease.InQuad);
        yield return LeavingSeconds - FadeSeconds;
        World.Tweens.Fade(_film!.black, toAlpha: 1, FadeSeconds);
        yield return FadeSeconds;
    }
}
