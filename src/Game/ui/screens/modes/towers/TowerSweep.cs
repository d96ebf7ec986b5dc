namespace EmberWilds;

/// <summary>Sweeps the floors of the mine and of the abyss that the player has passed.</summary>
public static class TowerSweep
{
    public const int StaminaCost = 10;

    /// <summary>Sweeps the passed floors, if a try is left. That is looked up once more, since the question before may have waited for long.</summary>
    /// <param name="kind">A <see cref="SweepKind"/>.</param>
    /// <param name="saveTries">Saves what <paramref name="triesLeft"/> belongs to.</param>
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
