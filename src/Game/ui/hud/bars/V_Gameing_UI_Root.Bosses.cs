namespace EmberWilds;

// The bars of a boss's health and shield
public partial class V_Gameing_UI_Root
{
    /// <summary>The bar of a boss's health, with everything on it.</summary>
    public SceneObject uiBossHp;

    public ref SceneObject BossHealthBar => ref uiBossHp;

    /// <summary>The bar of a boss's shield, with everything on it.</summary>
    public SceneObject uiBossBlock;
    public Bar uiBossHpPro,
        uiBossBlockPro;
    public Label uiBossNameTxt,
        uiBossHpTxt;

    private static readonly string[] Percents = [.. Enumerable.Range(0, 101).Select(percent => $"{percent}%")];

    /// <summary>Writes the name of a boss over his health bar.</summary>
    public void NameBoss(string bossKey) =>
        uiBossNameTxt.Text = TextTable.Of("boss_names")[bossKey] is [var boss, ..] ? boss["name"] : "";

    public void showBossHpBar()
    {
        setBossHpProVal(share: 1);
        BossHealthBar.Active = true;
        ShowTopRows();
    }

    public void hideBossHpBar()
    {
        BossHealthBar.Active = false;
        hideBossBlockBar();
        ShowTopRows();
    }

    /// <summary>Shows the bar of the boss's shield, full.</summary>
    public void showBossBlockBar()
    {
        uiBossBlockPro.Value = 1;
        uiBossBlock.Active = true;
    }

    /// <summary>Hides the bar of the boss's shield.</summary>
    public void hideBossBlockBar() => uiBossBlock.Active = false;

    /// <summary>Shows how much is left of the boss's health, 0 to 1.</summary>
    public void setBossHpProVal(float share)
    {
        uiBossHpPro.Value = share;
        uiBossHpTxt.Text = Percents[(int)MathF.Ceiling(uiBossHpPro.Value * 100)];
    }

    /// <summary>Shows how much is left of the boss's shield, 0 to 1.</summary>
    public void setBossBlockProVal(float share) => uiBossBlockPro.Value = share;
}
