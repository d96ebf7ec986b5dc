/*
 * Counts breaks as one combo while less than two seconds pass between them. ComBoInc raises the
 * count and shows the badge, ContinueCombo only renews the time, and ComboTick ends the combo once
 * it runs out.
 */
namespace EmberWilds;

// The counter of lines that break soon after each other
public sealed partial class EffectSpawner
{
    private int ComboCount;
    private float ComboCountdown;

    public void ComBoInc()
    {
        ComboLabel.Text = LangUtil.getStr("{0}连击", $"{++ComboCount}");
        ContinueCombo();
        // Stops an earlier pop, which would pull at the same scale.
        World.Tweens.Kill(comboBadge);
        comboBadge.Active = true;
        comboBadge.LocalScale = new(0.5f);
        World.Tweens.Scale(comboBadge, Vector2.One, PopSeconds).Ease(Ease.OutBack);
    }

    public void ContinueCombo() => ComboCountdown = REFRESH_COMBO_TIME;

    protected override void Update() => ComboTick();

    private void ComboTick()
    {
        if (ComboCount == 0)
            return;
        ComboCountdown -= Clock.Delta;
        if (ComboCountdown <= 0)
            EndCombo();
    }

    private void EndCombo()
    {
        ComboCount = 0;
        comboBadge.Active = false;
    }
}
