using Engine;

namespace EmberWilds;

/// <summary>The newcomer's first evening in the shelter: soup by the fire, and those whom he will know are there. Then it is day.</summary>
public sealed class FirstEvening : Component
{
    private const string Words = "first_evening";
    private const float FadeSeconds = 1,
        NightSeconds = 1.2f;

    /// <summary>The dusk, and who sits there only tonight.</summary>
    public SceneObject supper;

    /// <summary>The street lamps round the fire, which have been put out for the night.</summary>
    public SceneObject lamps;

    private AmbientLight _day;
    private Action? _then;

    private static V_Player Hero => Registry.Hero!;
    private static V_Gameing_UI_Root Hud => Registry.Hud!;

    /// <summary>While the screen is dark.</summary>
    public void Gather()
    {
        _day = World.Lights.AmbientLight;
        (supper.Active, lamps.Active) = (true, false);
        Registry.CurrentMap!.PassingWords.Forget();
        Hero.BecomeHimself();
        Hero.hidePet();
        Hero.HideFollowers();
    }

    /// <summary>Called when it gets light again; he is still held.</summary>
    /// <param name="then">It is the next morning.</param>
    public void Begin(Action then)
    {
        Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
        After(FadeSeconds, () => Talk(then));
    }

    private void Talk(Action then)
    {
        _then = then;
        Hud.PlayTalk(StoryLines.OfTalk(Words), partner: null);
        Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
    }

    protected override void Update()
    {
        if (_then is not { } then || Hud.isPlayingStory)
            return;
        _then = null;
        Cutscene.Begin();
        Hero.Movement.playSquatAnim(SquatPose.Sitting, Facing.Up);
        Hero.TravelCover.Darken();
        After(FadeSeconds, BreakUp);
        After(FadeSeconds + NightSeconds, () => Wake(then));
    }

    private void BreakUp()
    {
        (supper.Active, lamps.Active) = (false, true);
        World.Lights.AmbientLight = _day;
    }

    private static void Wake(Action then)
    {
        Hero.TravelCover.Lighten();
        Hero.showPet();
        Hero.ShowFollowers();
        Hero.Movement.playIdleAnim();
        Cutscene.End();
        then();
    }
}
