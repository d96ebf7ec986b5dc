/*
 * Opens the week card window on the theme whose button was tapped. ThemeKeys ties each handler to
 * its button, and WireKeys attaches them.
 */
namespace EmberWilds;

public partial class V_Week_Bonus_UI
{
    public void stone_week_btn_click(SceneObject? btn) => OpenTheme(StoneWeek);

    public void pet_week_btn_click(SceneObject? btn)
    {
        // The pet button first closes the item details and clears the highlight of the chosen pet,
        // if there is one.
        Registry.Hud.closeItemInfo();
        if (Registry.ChosenPet is { Exists: true } cell)
            cell.hideChooseBg();
        OpenTheme(PetWeek);
    }

    public void jixian_week_btn_click(SceneObject? btn) => OpenTheme(LimitChallengeWeek);

    public void rock_week_btn_click(SceneObject? btn) => OpenTheme(GemWeek);

    public void core_week_btn_click(SceneObject? btn) => OpenTheme(CoreWeek);

    public void pet_break_btn_click(SceneObject? btn) => OpenTheme(PetBreakWeek);

    public void jijia_week_btn_click(SceneObject? btn) => OpenTheme(MechWeek);

    public void wing_week_btn_click(SceneObject? btn) => OpenTheme(WingWeek);

    private void WireKeys()
    {
        // A button that is null is skipped, so its theme simply has no way in from there.
        foreach (var (key, _, _, click) in ThemeKeys)
            key?.OnClick(click);
    }
}
