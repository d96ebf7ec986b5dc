namespace EmberWilds;

// Whether enemies are near: then the view of the fight is clear
public partial class V_Gameing_UI_Root
{
    private float _foeLastNearAt = -CalmSeconds;

    private static bool IsFoeInReach => Registry.MonstersInReach?.Exists(static enemy => enemy.Exists) == true;

    /// <summary>Enemies are near, or were just now: what isn't about the fight waits.</summary>
    private bool IsInFight =>
        !Registry.IsChapterWonOrBossEntering
        && (BossHealthBar.Active || IsFoeInReach || Clock.Now < _foeLastNearAt + SecondsBetweenWaves);

    /// <summary>Enemies come from the upper right, too. What calls there returns when all has been quiet for a while.</summary>
    private void ClearViewOfFight()
    {
        if (IsFoeInReach)
            _foeLastNearAt = Clock.Now;
        ShowTopRows();
    }
}
