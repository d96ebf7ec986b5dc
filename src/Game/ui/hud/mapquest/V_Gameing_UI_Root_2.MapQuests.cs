/*
 * Slides the panel with the quests of the map in and out. resetMapQuest opens it and starts a
 * timer, and TickMapQuest folds it when the timer runs out after 4 seconds. A click toggles the
 * panel without a timer, so a panel opened by hand stays. Both ways meet in SlideMapQuest, which
 * keeps the flag, the timer, the icon and the place in step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private static readonly Colour OpenMapQuest = new(0.62f, 0.94f, 0.48f),
        DoneMapQuest = new(1, 1, 0.3764706f);

    private const float MapQuestSlideSeconds = 0.3f,
        MapQuestShownSeconds = 4,
        MapQuestSlide = 330;

    public SceneObject mapQuestMain;

    public ref SceneObject MapQuestPanel => ref mapQuestMain;

    /// <summary>The part of the panel that slides off the screen.</summary>
    public SceneObject mapQuestBg;

    /// <summary>The button that brings the panel back.</summary>
    public SceneObject mapQuestOpenIcon;
    public bool isMapQuestCurOpen = true;

    public ref bool IsMapQuestShown => ref isMapQuestCurOpen;

    public bool isMapQuestChangeIng;

    private RealTimer _mapQuestFolds;

    public Label mapQuestTxt1,
        mapQuestTxt2,
        mapQuestTxt3;

    /// <param name="quest">The number of the quest, 1 to 3.</param>
    public void ShowMapQuest(int quest, string text) => MapQuestLabel(quest)?.Text = text;

    public void ShowMapQuestDone(int quest, bool isDone) =>
        MapQuestLabel(quest)?.Tint = isDone ? DoneMapQuest : OpenMapQuest;

    public void mapQuestChangeShow(SceneObject? btn) => mapQuestChange();

    public void mapQuestChange()
    {
        // Only clicks wait for a running slide to end; resetMapQuest and the timer don't.
        if (isMapQuestChangeIng)
            return;
        // The bar of buttons is closed before the panel comes in.
        if (!IsMapQuestShown)
            Registry.Hud.closeBtnBarClick();
        SlideMapQuest(!IsMapQuestShown);
    }

    public void resetMapQuest()
    {
        SlideMapQuest(isOpen: true);
        // Set after the slide, because SlideMapQuest clears the timer.
        _mapQuestFolds.Set(Clock, MapQuestShownSeconds);
    }

    public void ShowMapQuests() => resetMapQuest();

    private void WireMapQuest()
    {
        mapQuestBg.OnClick(mapQuestChangeShow);
        mapQuestOpenIcon.OnClick(mapQuestChangeShow);
    }

    private void TickMapQuest()
    {
        if (_mapQuestFolds.RunsOut(Clock))
            SlideMapQuest(isOpen: false);
    }

    private void SlideMapQuest(bool isOpen)
    {
        IsMapQuestShown = isOpen;
        // Drops an old countdown, which would otherwise fold a panel that the player has opened by
        // hand.
        _mapQuestFolds = default;
        mapQuestOpenIcon.Active = !isOpen;
        // A slide can begin while another runs, and two tweens would pull the panel to different
        // places.
        World.Tweens.Kill(mapQuestBg);
        isMapQuestChangeIng = true;
        // The place is written into the layout, too. Otherwise a change of the screen's size would bring the panel back
        float x = isOpen ? 0 : -MapQuestSlide;
        var flap = mapQuestBg.Get<Widget>();
        flap.Place = flap.Place! with { At = new(x, 0) };
        World.Tweens.MoveLocalX(mapQuestBg, x, MapQuestSlideSeconds).InRealTime();
        // Runs in real time like the tween, so that the panel moves and accepts clicks again even
        // while game time stands still.
        After(MapQuestSlideSeconds, () => isMapQuestChangeIng = false, realTime: true);
    }

    /// <summary>
    /// Numbers other than 1 and 2 lead to the third label.
    /// </summary>
    private Label? MapQuestLabel(int quest) =>
        quest switch
        {
            1 => mapQuestTxt1,
            2 => mapQuestTxt2,
            _ => mapQuestTxt3,
        };
}
