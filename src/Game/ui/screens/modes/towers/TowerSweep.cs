namespace EmberWilds;

/// <summary>Gives the player rewards for the floors of the mine or of the abyss that he has passed, without a fight.</summary>
public static class TowerSweep
{
    public const int StaminaCost = 10;

    /// <summary>Sweeps the mine or the abyss, which costs a try and stamina.</summary>
    /// <param name="kind">A <see cref="SweepKind"/>.</param>
    public static void Begin(int kind, ref int triesLeft, Action saveTries)
    {
        if (triesLeft < 1)
            return;
        triesLeft--;
        SaveUtil.AllOrNothing(() =>
        {
            saveTries();
            Stamina.Spend(StaminaCost);
            Registry.Hud.RunSweep(kind);
        });
    }
}
