namespace EmberWilds;

/// <summary>A clearing of the forest, where the guardian comes a moment after the player.</summary>
public class Map_Forst_Load : Component
{
    private const float WaitSeconds = 1;

    /// <summary>
    /// The guardian of each day, with its <see cref="Normal_Boss_Service"/>; null for the days that lead to other clearings.
    /// </summary>
    public SceneObject? boss_day_1,
        boss_day_2,
        boss_day_3,
        boss_day_4,
        boss_day_5,
        boss_day_6,
        boss_day_7;

    protected override void Start() => After(WaitSeconds, CallGuardian);

    private void CallGuardian()
    {
        SceneObject?[] days =
        [
            boss_day_1,
            boss_day_2,
            boss_day_3,
            boss_day_4,
            boss_day_5,
            boss_day_6,
            boss_day_7,
        ];
        if (days.ElementAtOrDefault(Registry.ForestDayInFight - 1) is not { } guardian)
            return;
        guardian.Active = true;
        guardian.Get<Normal_Boss_Service>().startBossBattle();
    }
}
