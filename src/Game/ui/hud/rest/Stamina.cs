namespace EmberWilds;

/// <summary>Takes the stamina that journeys cost, and gives back the stamina that returns with time.</summary>
public static class Stamina
{
    public const int ChapterCost = 10,
        AbyssCost = 5,
        MineCost = 5;

    private const int AStep = 3;

    /// <param name="overdue">Seconds since stamina was due to come back.</param>
    /// <returns>The stamina now, and the seconds until more of it comes back.</returns>
    public static (int Held, long SecondsToNext) Regrown(int held, long overdue)
    {
        var (steps, rest) = Math.DivRem(overdue, Consts.StaminaStepSeconds);
        long regrown = Math.Min(Consts.MostStamina, held + (steps + 1) * AStep);
        return ((int)regrown, Consts.StaminaStepSeconds - rest);
    }

    /// <summary>Returns whether the player has the stamina. If not, closes the window and offers him ways to get more.</summary>
    public static bool Demand(int cost, OpenWindows.ActionFuncDele closeWindow)
    {
        if (Registry.Stamina >= cost)
            return true;
        closeWindow(button: null);
        Registry.Hud.openChoose(ChooseKind.StaminaShort, cost);
        return false;
    }

    public static bool TrySpend(int cost)
    {
        if (Registry.Stamina < cost)
        {
            Announce.Toast(
                LangUtil.getStr("体力不足{0}点，请等待恢复或在避难所帐篷中快速恢复", $"{cost}"),
                seconds: 3
            );
            return false;
        }
        Spend(cost);
        return true;
    }

    public static void Spend(int cost)
    {
        Registry.Stamina = Math.Max(0, Registry.Stamina - cost);
        SaveUtil.SaveStamina();
    }
}
