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

    private bool IsFoeOnScreen()
    {
        foreach (var monster in Registry.Monsters)
        {
            if (monster is not { IsSwitchedOn: true, isDead: false, ActsByItself: true })
                continue;
            var way = Vector2.Abs(monster.Position - World.Camera.Position);
            if (way.X < World.Camera.HalfSize.X && way.Y < World.Camera.HalfSize.Y)
                return true;
        }
        return false;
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
