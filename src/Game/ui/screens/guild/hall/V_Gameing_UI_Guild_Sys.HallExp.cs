namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public Bar hallExpBar;

    /// <summary>Raises the shown experience of the guild, but not its level.</summary>
    public void addGuildExpLocal(int exp)
    {
        curGuildExp += exp;
        ShowExp();
    }

    private void ShowExp()
    {
        int next = Membership.selfGuild!.nextLevelExp;
        lbl_hall_exp.Text = LangUtil.getStr("经验值:{0}", $"{InThousands(curGuildExp)}/{InThousands(next)}");
        hallExpBar.Value = next < 1 ? 0 : Math.Min(1, curGuildExp / (float)next);
    }

    /// <summary>Writes a number in full up to 100,000, and in thousands above.</summary>
    public static string InThousands(int exp)
    {
        const int LargestInFull = 100_000;
        return exp <= LargestInFull ? $"{exp}" : $"{MathF.Round(exp / 1000f)}" + LangUtil.getStr("千");
    }
}
