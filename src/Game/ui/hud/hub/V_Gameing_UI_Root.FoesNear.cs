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

    /// <summary>Keys, gauges and lines can still be read while an enemy comes up behind them.</summary>
    private void SeeThroughWhatHidesFoes()
    {
        Translucence.LookForEnemies(arePaled: !IsAsideForWindow);
        Translucence.Pale(keyRow);
        Translucence.Pale(skillsForThumb.Object.Parent!.Get<Widget>(), where: skillsForThumb);
        Translucence.Pale(ToastText.Object.Parent!.Get<Widget>(), where: alertTxtBg2);
        Translucence.Pale(ErrorText.Object.Parent!.Get<Widget>(), where: errTxtBg);
        Translucence.Pale(SpeechText.Object.Parent!.Get<Widget>(), where: storyTxtBg1);
        Translucence.Pale(comboSign.Get<Widget>(), where: combo_kill_txt);
        for (int i = 0; i < contextKeys.Children.Count; i++)
            Translucence.Pale(contextKeys.Children[i].Get<Widget>());
        Translucence.Pale(FireKey.Get<Widget>());
        if (StickInUse?.Base is { } stick)
            Translucence.Pale(stick);
        Translucence.Pale(UI_LEFT_BAR.Get<Widget>(), where: hpPro.Object.Get<Widget>());
        Translucence.Pale(UI_FOOD);
        Translucence.Pale(UI_WATER);
        Translucence.Pale(BossHealthBar.Get<Widget>());
        Translucence.Pale(uiBossBlock.Get<Widget>());
        Translucence.Pale(UI_PAUSE.Get<Widget>());
        Translucence.Pale(BagKey.Get<Widget>());
        Translucence.Pale(KeyBarOpener.Get<Widget>());
    }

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
