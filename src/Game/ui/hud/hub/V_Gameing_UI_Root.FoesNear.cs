namespace EmberWilds;

// Whether enemies are near: then the view of the fight is clear
public partial class V_Gameing_UI_Root
{
    /// <summary>Rank and company, on the left.</summary>
    public Fades signsInPeace;

    /// <summary>The column of the lines that name good effects.</summary>
    public Widget buffLines;

    private float _foeLastNearAt = -CalmSeconds,
        _foeLastSeenAt = -CalmSeconds;

    private Translucence Translucence => field ??= new(World);

    private static bool IsFoeInReach => Registry.MonstersInReach?.Exists(static enemy => enemy.Exists) == true;

    /// <summary>Enemies are near, or were just now: what isn't about the fight waits.</summary>
    private bool IsInFight =>
        !Registry.IsChapterWonOrBossEntering
        && (BossHealthBar.Active || IsFoeInReach || Clock.Now < _foeLastNearAt + SecondsBetweenWaves);

    /// <summary>There are enemies on the screen, or were a moment ago: nothing may lie over them that can wait.</summary>
    private bool IsFoeInSight =>
        BossHealthBar.Active
        || MapId.IsModeFight(Registry.Player.getCurMapId())
        || Clock.Now < _foeLastSeenAt + CalmSeconds;

    /// <summary>Enemies come from all sides, also where the keys stand. What calls there returns when all has been quiet for a while.</summary>
    private void ClearViewOfFight()
    {
        if (IsFoeInReach)
            _foeLastNearAt = Clock.Now;
        if (IsFoeInReach || Translucence.HasEnemies)
            _foeLastSeenAt = Clock.Now;
        ShowTopRows();
    }

    /// <summary>
    /// All that the display lays over the world meanwhile, each key by itself. What has an alpha of its own stands here by its parent.
    /// The health of the hero and of the boss isn't among them: he must never have to guess it.
    /// </summary>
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

    /// <summary>No window, question or scene is in front of the fight. Who has fallen still looks for what has got him.</summary>
    private bool IsFightInFront =>
        !IsAsideForWindow && !World.Interface.HasVeil && Registry.InControl != Guide.Scene;

    /// <summary>All of it can still be read while somebody who fights is behind it.</summary>
    private void SeeThroughWhatHidesFighters()
    {
        Translucence.LookForFighters();
        foreach (var sign in SignsOverWorld)
            Translucence.Pale(sign, isAllowed: IsFightInFront);
    }

    private static Widget ParentOf(Component sign) => sign.Object.Parent!.Get<Widget>();

    /// <summary>A sign that floats in the world lies over an enemy.</summary>
    public bool HidesEnemy(Drawable sign) => Translucence.HidesEnemy(sign);

    /// <summary>Told now, it would lie over an enemy.</summary>
    public bool WouldHideEnemy(Widget news) => IsFightInFront && Translucence.HidesEnemy(news);

    /// <summary>On the left only his health stays, and what acts on him moves up to it.</summary>
    private void ShowSignsOnLeft()
    {
        const float BelowFaces = 338,
            BelowGauges = 134;
        signsInPeace.IsShown = RewardWindows.mapQuestOpenIcon.Get<Fades>().IsShown = !IsFoeInSight;
        float top = IsFoeInSight && !ModeBoardText.Object.Active ? BelowGauges : BelowFaces;
        if (buffLines.Place!.Top == top)
            return;
        buffLines.Object.Get<Fades>().FadeToNewPlace();
        buffLines.Place = buffLines.Place with { Top = top };
        buffLines.Arrange();
    }
}
