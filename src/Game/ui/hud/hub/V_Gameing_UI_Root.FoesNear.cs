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

    private bool IsFoeOnScreen() => IsFoeIn(-World.Camera.HalfSize, World.Camera.HalfSize);

    /// <param name="low">From the middle of the screen, in world units.</param>
    private bool IsFoeIn(Vector2 low, Vector2 high)
    {
        foreach (var monster in Registry.Monsters)
        {
            if (monster is not { IsSwitchedOn: true, isDead: false, ActsByItself: true })
                continue;
            var at = monster.Position - World.Camera.Position;
            if (at.X > low.X && at.X < high.X && at.Y > low.Y && at.Y < high.Y)
                return true;
        }
        return false;
    }

    /// <summary>The keys at the lower edge can still be read while an enemy comes up behind them.</summary>
    private void SeeThroughKeyRow()
    {
        const float Faint = 0.45f,
            Seconds = 0.25f,
            HeightOfFoe = 0.8f;
        var edge = World.Camera.HalfSize;
        bool hidesFoe = IsFoeIn(
            new(edge.X * -0.6f, -edge.Y - HeightOfFoe),
            new(edge.X * 0.6f, edge.Y * -0.8f)
        );
        float step = (1 - Faint) * Clock.Delta / Seconds;
        keyRow.Alpha = Math.Clamp(keyRow.Alpha + (hidesFoe ? -step : step), Faint, 1);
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
