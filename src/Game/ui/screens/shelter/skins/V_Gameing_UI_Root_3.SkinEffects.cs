/*
 * Shows what a skin does, as the part of showSkinInfo that depends on isSuper. At Owned the skin's
 * own effect stands with the ultimate ones and an arrow; at Ultimate its own effect gives way and
 * the rays appear.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject skinSuperGroup,
        skinSuperArrow,
        skinSuperRays,
        skinThreeTicketTip;

    [Count(3)]
    public Label[] skinSuperEffectArr;

    private void ShowSkinEffects(UI_SkinItem row)
    {
        var skin = row.skinItemObj;
        skinInfoEffect.Text = SkinTexts.Effect(skin.Record);
        skinInfoEffect.Object.Active = row.isSuper != SkinRules.Ultimate;
        // Hidden also for a skin not owned yet, whose stage is 0 even if it has an ultimate form.
        skinSuperGroup.Active = row.isSuper != SkinRules.NoStage;
        skinSuperArrow.Active = row.isSuper == SkinRules.Owned;
        skinSuperRays.Active = row.isSuper == SkinRules.Ultimate;
        foreach (var (i, label) in skinSuperEffectArr.Index())
        {
            var effect = skin.superBaseList?.ElementAtOrDefault(i);
            label.Object.Active = effect != null;
            label.Text = effect == null ? "" : SkinTexts.Effect(effect);
        }
    }
}
