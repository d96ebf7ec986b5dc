/*
 * Plays the scene of the first supper. Gather sets the stage and must come before Begin, because
 * BreakUp later restores the daylight noted there. Begin seats the hero and starts the talk after
 * a second; Update waits for the talk to end, darkens the view and plans BreakUp and Wake, which
 * gives the controls back and calls the caller's action.
 */
namespace EmberWilds;

/// <summary>The player's first evening in the shelter.</summary>
public sealed class FirstEvening : Component
{
    private const string Words = "first_evening";
    private const float FadeSeconds = 1,
        NightSeconds = 1.2f;

    /// <summary>The evening light, and the people who sit there only tonight.</summary>
    public SceneObject supper;
    public SceneObject lamps;

    private AmbientLight _day;
    private Action? _then;

    public void Gather()
    {
        // Read before supper is switched on, since supper brings the evening light with it.
        _day = World.Lights.AmbientLight;
        (supper.Active, lamps.Active) = (true, false);
        Registry.CurrentMap.PassingWords.Forget();
        Registry.Hero.BecomeHimself();
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
    }

    /// <summary>Called while the player has no controls.</summary>
    public void Begin(Action then)
    {
        Registry.Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
        After(FadeSeconds, () => Talk(then));
    }

    private void Talk(Action then)
    {
        // Set only when the talk starts; if Begin set it, Update would take the second before the
        // talk for its end.
        _then = then;
        Registry.Hud.PlayTalk(StoryLines.OfTalk(Words), partner: null);
        Registry.Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
    }

    protected override void Update()
    {
        if (_then is not { } then || Registry.Hud.isPlayingStory)
            return;
        // Cleared at once, or the next frame would start the ending again.
        _then = null;
        Cutscene.Begin();
        Registry.Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
        Registry.Hero.TravelCover.Darken();
        After(FadeSeconds, BreakUp);
        // The people vanish after 1 second, under the cover of the dark, and the hero wakes 2.2
        // seconds after the darkening began.
        After(FadeSeconds + NightSeconds, () => Wake(then));
    }

    private void BreakUp()
    {
        (supper.Active, lamps.Active) = (false, true);
        World.Lights.AmbientLight = _day;
    }

    private static void Wake(Action then)
    {
        Registry.Hero.TravelCover.Lighten();
        Registry.Hero.showPet();
        Registry.Hero.ShowFollowers();
        Registry.Hero.Movement.playIdleAnim();
        Cutscene.End();
        then();
    }
}
