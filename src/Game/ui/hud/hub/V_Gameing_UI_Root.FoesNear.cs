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
        if (IsFoeInReach || IsFoeOnScreen())
            _foeLastSeenAt = Clock.Now;
        ShowTopRows();
    }

    private bool IsFoeOnScreen() => IsFoeIn(new(-1), new(1));

    /// <summary>Somebody's body reaches into this part of the screen, whose corners are (-1, -1) and (1, 1).</summary>
    private bool IsFoeIn(Vector2 low, Vector2 high)
    {
        var (middle, edge) = (World.Camera.Position, World.Camera.HalfSize);
        (low, high) = (middle + low * edge, middle + high * edge);
        foreach (var monster in Registry.Monsters)
        {
            if (monster is not { IsSwitchedOn: true, isDead: false, ActsByItself: true })
                continue;
            var (from, to) = monster.Figure.Bounds;
            if (to.X > low.X && from.X < high.X && to.Y > low.Y && from.Y < high.Y)
                return true;
        }
        return false;
    }

    /// <summary>The keys at the edges can still be read while an enemy comes up behind them.</summary>
    private void SeeThroughKeys()
    {
        SeeThrough(keyRow, IsFoeIn(new(-0.6f, -1), new(0.6f, -0.8f)));
        bool hidesFoe = IsFoeIn(new(0.68f, 0.76f), new(1));
        SeeThrough(BagKey.Get<Widget>(), hidesFoe);
        SeeThrough(KeyBarOpener.Get<Widget>(), hidesFoe);
        SeeThrough(UI_PAUSE.Get<Widget>(), hidesFoe);
    }

    private void SeeThrough(Widget key, bool hidesFoe)
    {
        const float Faint = 0.45f,
            Seconds = 0.25f;
        if (key.Alpha == 0)
            return; // it is away
        float step = (1 - Faint) * Clock.Delta / Seconds;
        key.Alpha = Math.Clamp(key.Alpha + (hidesFoe ? -step : step), Faint, 1);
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
