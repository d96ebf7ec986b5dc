namespace EmberWilds;

// The bars of a boss's health and shield
public partial class V_Gameing_UI_Root
{
    public SceneObject uiBossHp,
        uiBossBlock;
    public Bar uiBossHpPro,
        uiBossBlockPro;
    public Label uiBossNameTxt,
        uiBossHpTxt;

    private static readonly string[] Percents = [.. Enumerable.Range(0, 101).Select(percent => $"{percent}%")];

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

    public void showBossBlockBar()
    {
        uiBossBlockPro.Value = 1;
        uiBossBlock.Active = true;
    }

    public void hideBossBlockBar() => uiBossBlock.Active = false;

    public void setBossHpProVal(float share)
    {
        uiBossHpPro.Value = share;
        uiBossHpTxt.Text = Percents[(int)MathF.Ceiling(uiBossHpPro.Value * 100)];
    }

    public void setBossBlockProVal(float share) => uiBossBlockPro.Value = share;
}
