namespace EmberWilds;

// The three quests of a chapter's map
public partial class V_Gameing_UI_Root_2
{
    private static readonly Colour OpenMapQuest = new(0.62f, 0.94f, 0.48f),
        DoneMapQuest = new(1, 1, 0.3764706f);

    private const float MapQuestSlideSeconds = 0.3f,
        MapQuestShownSeconds = 4,
        MapQuestSlide = 330;

    /// <summary>The whole panel.</summary>
    public SceneObject mapQuestMain;

    /// <inheritdoc cref="mapQuestMain"/>
    public ref SceneObject MapQuestPanel => ref mapQuestMain;

    /// <summary>Its part that slides out of the picture.</summary>
    public SceneObject mapQuestBg;

    /// <summary>The key that brings it back.</summary>
    public SceneObject mapQuestOpenIcon;
    public bool isMapQuestCurOpen = true;

    /// <summary>The panel with the map's quests isn't folded away.</summary>
    public ref bool IsMapQuestShown => ref isMapQuestCurOpen;

    /// <summary>It slides in or out.</summary>
    public bool isMapQuestChangeIng;

    private RealTimer _mapQuestFolds;

    public Label mapQuestTxt1,
        mapQuestTxt2,
        mapQuestTxt3;

    /// <param name="quest">1 to 3.</param>
    public void ShowMapQuest(int quest, string text) => MapQuestLabel(quest)?.Text = text;

    public void ShowMapQuestDone(int quest, bool isDone) =>
        MapQuestLabel(quest)?.Tint = isDone ? DoneMapQuest : OpenMapQuest;

    public void mapQuestChangeShow(SceneObject? btn) => mapQuestChange();

    /// <summary>Slides the quests in or out.</summary>
    public void mapQuestChange()
    {
        if (isMapQuestChangeIng)
            return;
        // The bar and the quests never stand open together
        if (!IsMapQuestShown)
            Registry.Hud.closeBtnBarClick();
        SlideMapQuest(!IsMapQuestShown);
    }

    /// <summary>When a chapter begins its quests are shown for a moment.</summary>
    public void resetMapQuest()
    {
        SlideMapQuest(isOpen: true);
        _mapQuestFolds.Set(Clock, MapQuestShownSeconds);
    }

    /// <inheritdoc cref="resetMapQuest"/>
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
        _mapQuestFolds = default;
        mapQuestOpenIcon.Active = !isOpen;
        World.Tweens.Kill(mapQuestBg);
        isMapQuestChangeIng = true;
        // Also for the layout, or a screen that changes its size would bring it back
        float x = isOpen ? 0 : -MapQuestSlide;
        var flap = mapQuestBg.Get<Widget>();
        flap.Place = flap.Place! with { At = new(x, 0) };
        World.Tweens.MoveLocalX(mapQuestBg, x, MapQuestSlideSeconds).InRealTime();
        After(MapQuestSlideSeconds, () => isMapQuestChangeIng = false, realTime: true);
    }

    private Label? MapQuestLabel(int quest) =>
        quest switch
        {
            1 => mapQuestTxt1,
            2 => mapQuestTxt2,
            _ => mapQuestTxt3,
        };
}
