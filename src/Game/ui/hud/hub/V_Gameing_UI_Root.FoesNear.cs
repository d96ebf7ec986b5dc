/*
 * Tracks when enemies were last near or in sight, and from that hides, moves or pales the signs on
 * the screen. ClearViewOfFight stores the two times and then has the rows laid out, while
 * SeeThroughWhatHidesFighters measures the fighters and fades each sign that covers one. Both
 * share Translucence, whose boxes and HasEnemies stay as the last LookForFighters call left them.
 */
namespace EmberWilds;

// While enemies are near, moves everything aside that would hide the fight
public partial class V_Gameing_UI_Root
{
    public Fades signsInPeace;

    public Widget buffLines;

    /// <summary>
    /// Starting at -4 keeps IsFoeInSight false at time 0, since 0 &lt; -4 + 4 fails.
    /// </summary>
    private float _foeLastNearAt = -CalmSeconds,
        _foeLastSeenAt = -CalmSeconds;

    private Translucence Translucence => field ??= new(World);

    private static bool IsFoeInReach => Registry.MonstersInReach?.Exists(static enemy => enemy.Exists) == true;

    /// <summary>
    /// Only enemies in reach count here, not those merely on the screen, and the time after the
    /// last one bridges the gap between waves.
    /// </summary>
    private bool IsInFight =>
        !Registry.IsChapterWonOrBossEntering
        && (BossHealthBar.Active || IsFoeInReach || Clock.Now < _foeLastNearAt + SecondsBetweenWaves);

    /// <summary>Whether a boss or another enemy was in sight a moment ago.</summary>
    private bool IsFoeInSight =>
        BossHealthBar.Active
        || MapId.IsModeFight(Registry.Player.getCurMapId())
        || Clock.Now < _foeLastSeenAt + CalmSeconds;

    /// <summary>
    /// The times are set before ShowTopRows because it reads IsFoeInSight. An enemy last seen at 10
    /// s keeps the rows hidden until 14 s.
    /// </summary>
    private void ClearViewOfFight()
    {
        if (IsFoeInReach)
            _foeLastNearAt = Clock.Now;
        if (IsFoeInReach || Translucence.HasEnemies)
            _foeLastSeenAt = Clock.Now;
        ShowTopRows();
    }

    /// <summary>The signs that become paler over a fighter.</summary>
    private Widget[] SignsOverWorld =>
        field ??= [
            StickHolder.Get<Widget>(),
            .. QuickKeys,
            .. SkillKeyPlaces.Keys,
            FireKey.Get<Widget>(),
            contextKeys.Get<Widget>(),
            UI_PAUSE.Get<Widget>(),
            BagKey.Get<Widget>(),
            KeyBarOpener.Get<Widget>(),
            BossHealthBar.Get<Widget>(),
            uiBossBlock.Get<Widget>(),
            UI_EXP.Get<Widget>(),
            UI_POWER.Get<Widget>(),
            uiPlayerBuffGrid.Get<Widget>(),
            buffLines,
            ModeBoardText,
            UI_FOOD,
            UI_WATER,
            RewardWindows.MapQuestPanel.Get<Widget>(),
            buff_list_show_btn.Get<Widget>(),
            largeBanners.Object.Get<Widget>(),
            ParentOf(mapNameBg),
            ParentOf(SpeechText),
            comboSign.Get<Widget>(),
            ParentOf(combo_kill_reward_txt),
            notesOnRight,
            getItemLines,
            atkMainTransform.Object.Get<Widget>(),
            ParentOf(ToastText),
            ParentOf(ErrorText),
        ];

    /// <summary>Whether the player looks at the map, and not at a window or a scene.</summary>
    private bool IsFightInFront =>
        !IsAsideForWindow && !World.Interface.HasVeil && Registry.InControl != Guide.Scene;

    private void SeeThroughWhatHidesFighters()
    {
        Translucence.LookForFighters();
        var warning = _isWarning ? ParentOf(ErrorText) : null;
        // Signs that aren't allowed to pale are still passed on, because Pale then brings them
        // back to full opacity step by step. A shown warning is among them, so it stays readable
        // over a fighter.
        foreach (var sign in SignsOverWorld)
            Translucence.Pale(sign, isAllowed: IsFightInFront && sign != warning);
    }

    private static Widget ParentOf(Component sign) => sign.Object.Parent!.Get<Widget>();

    /// <summary>
    /// Unlike WouldHideEnemy, this also answers true behind a window or during a scene.
    /// </summary>
    public bool HidesEnemy(Drawable sign) => Translucence.HidesEnemy(sign);

    public bool WouldHideEnemy(Widget news) => IsFightInFront && Translucence.HidesEnemy(news);

    private void ShowSignsOnLeft()
    {
        const float BelowFaces = 338,
            BelowGauges = 134;
        signsInPeace.IsShown = RewardWindows.mapQuestOpenIcon.Get<Fades>().IsShown = !IsFoeInSight;
        // The lines move up to 134 only if the mode board's text is hidden too; otherwise they
        // stay at 338, even in a fight.
        float top = IsFoeInSight && !ModeBoardText.Object.Active ? BelowGauges : BelowFaces;
        // Without this return the fade would start anew on every call, as ShowTopRows calls this
        // each time.
        if (buffLines.Place!.Top == top)
            return;
        buffLines.Object.Get<Fades>().FadeToNewPlace();
        buffLines.Place = buffLines.Place with { Top = top };
        buffLines.Arrange();
    }
}
