namespace EmberWilds;

/// <summary>Takes the controls and leads the camera on a tour of the map, unless the player has won this map before.</summary>
public class M_Camera_View : PlayerZone
{
    private const float LastStepEnds = 0.313f,
        FadeSeconds = 1,
        BlackSeconds = 2;

    /// <summary>The maps that the camera shows even to a player who has won them.</summary>
    private static readonly int[] AlwaysShown = [MapId.Camp, MapId.LastSubway, MapId.PrisonTrain];

    public SceneObject? moveSeeCamera;

    public Cinematic Cinematics;

    public float ShadowScaleTo = 1;
    public float moveTime,
        holdTime,
        backTime;

    /// <summary>Whether the screen goes black at the end, and the player is moved to <see cref="goToPos"/>.</summary>
    public bool isBlcakChangePos;

    public SceneObject? goToPos;

    /// <summary>The first evening in the shelter, which follows the tour; null elsewhere.</summary>
    public FirstEvening? evening;

    private static bool IsNewHere =>
        Registry.Player.Reached.Difficulty <= Difficulty.Normal
        && (
            Registry.Player.curDifficult != Difficulty.Normal
            || Registry.Player.getCurMapId() >= Registry.Player.Reached.Chapter
        );

    public void startCarmerView()
    {
        Cutscene.Begin();
        After(LastStepEnds, () => Registry.Hero.Movement.playIdleAnim());
        moveSeeCamera?.Active = true;
        Cinematics.Play();
        Widen(ShadowScaleTo, moveTime);
        After(moveTime + holdTime, () => Widen(times: 1, backTime));
        After(moveTime + holdTime + backTime, isBlcakChangePos ? blackScreenGoToPoint : Cutscene.End);
    }

    public void blackScreenGoToPoint()
    {
        Registry.Hero.TravelCover.Darken();
        After(FadeSeconds, () => Registry.Hero.setPlayerPos(goToPos!.Position, WhoComesAlong.All));
        if (evening != null)
            After(FadeSeconds, evening.Gather);
        After(FadeSeconds + BlackSeconds, Arrive);
    }

    /// <summary>Lets the way arrow point to this zone until the tour.</summary>
    protected override void Start()
    {
        if (Object.Find<OnceInALife>() is not { IsToCome: true } || !IsNewHere)
            return;
        WayAhead.LeadTo(new SceneObject(World, "way_in", Object) { Position = Object.Get<Collider>().Middle });
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        SwitchZone(isOn: false);
        if (!AlwaysShown.Contains(Registry.Player.getCurMapId()) && !IsNewHere)
            return;
        World.Routines.Run(this, ShowWhenFree());
    }

    private static bool IsFree => Registry.CurrentMap is not { Fight.IsOn: true };

    /// <summary>Begins the tour as soon as the player is free.</summary>
    private IEnumerator<float> ShowWhenFree()
    {
        while (!IsFree || Registry.IsPlayerDead || Registry.InControl != Guide.Player)
            yield return Routines.NextFrame;
        Cutscene.Begin();
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        startCarmerView();
    }

    private void Arrive()
    {
        Registry.Hero.TravelCover.Lighten();
        Cutscene.End();
        OpenGifts();
        if (evening != null)
            World.Routines.Run(this, DineAfterGifts(evening));
        else
            GoOn();
    }

    /// <summary>Begins the evening as soon as the player has closed the window with his gifts.</summary>
    private IEnumerator<float> DineAfterGifts(FirstEvening dinner)
    {
        while (OpenWindows.curOpenWinList.Count > 0)
            yield return Routines.NextFrame;
        Cutscene.Begin();
        dinner.Begin(then: GoOn);
    }

    private void GoOn()
    {
        if (Object.Find<OnceInALife>() is not { } tour)
            return;
        tour.NoteAsOver();
        WayAhead.LeadTo(null);
    }

    private static void OpenGifts()
    {
        bool isAtCamp = Registry.Player.getCurMapId() == MapId.Camp;
        if (isAtCamp && Registry.Account.SeasonTicketTaken == 0)
            Announce.To(() => Registry.Hud.passBtnClick());
        else if (Registry.Player.getCurMapId() == MapId.Shelter)
            Announce.To(() => Registry.Hud.NewcomerGifts.new_day_reward_btn_click());
    }

    private void Widen(float times, float seconds) =>
        World
            .Tweens.Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize * times, seconds)
            .Ease(Ease.Linear);
}
