/*
 * Runs the boss's health and shield bars and moves the mode's banners out of the boss's way.
 * Showing or hiding the health bar first sets its Active flag, then arranges the top rows and the
 * banners, whose place depends on that flag. The shield bar is switched on separately, but goes
 * away together with the health bar.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiBossHp;

    public ref SceneObject BossHealthBar => ref uiBossHp;

    public SceneObject uiBossBlock;
    public Bar uiBossHpPro,
        uiBossBlockPro;
    public Label uiBossNameTxt,
        uiBossHpTxt;

    private Placement? _bannersInMiddle;

    /// <summary>
    /// Holds 101 texts, so that a whole percentage from 0 to 100 is its own index.
    /// </summary>
    private static readonly string[] Percents = [.. Enumerable.Range(0, 101).Select(percent => $"{percent}%")];

    /// <summary>
    /// An unknown boss gets an empty name. Hiding the bar leaves the name in place, and
    /// ShowGuardianBeaten reads it from this label.
    /// </summary>
    public void NameBoss(string bossKey) =>
        uiBossNameTxt.Text = TextTable.Of("boss_names")[bossKey] is [var boss, ..] ? boss["name"] : "";

    public void showBossHpBar()
    {
        setBossHpProVal(share: 1);
        BossHealthBar.Active = true;
        ShowTopRows();
        PlaceBannersBesideBoss();
    }

    public void hideBossHpBar()
    {
        BossHealthBar.Active = false;
        hideBossBlockBar();
        ShowTopRows();
        PlaceBannersBesideBoss();
    }

    /// <summary>Puts the clock and the announcements of a mode beside a boss, whose head is in the middle.</summary>
    private void PlaceBannersBesideBoss()
    {
        const float belowKeys = 84,
            leftOfCombo = 60;
        var column = largeBanners.Object.Get<Widget>();
        // Keeps the first place, from which both layouts are made; without it the column could not
        // return to the middle.
        _bannersInMiddle ??= column.Place!;
        column.Place = BossHealthBar.Active
            ? _bannersInMiddle with
            {
                Top = belowKeys,
                Right = leftOfCombo,
            }
            : _bannersInMiddle;
        column.Arrange();
    }

    public void showBossBlockBar()
    {
        uiBossBlockPro.Value = 1;
        uiBossBlock.Active = true;
    }

    public void hideBossBlockBar() => uiBossBlock.Active = false;

    /// <summary>Shows the boss's health, as a share from 0 to 1.</summary>
    public void setBossHpProVal(float share)
    {
        uiBossHpPro.Value = share;
        // Rounds up, so that a boss with a little health left does not show 0%: a share of 0.421
        // becomes 43%.
        uiBossHpTxt.Text = Percents[(int)MathF.Ceiling(uiBossHpPro.Value * 100)];
    }

    /// <summary>Shows the boss's shield, as a share from 0 to 1.</summary>
    public void setBossBlockProVal(float share) => uiBossBlockPro.Value = share;
}
