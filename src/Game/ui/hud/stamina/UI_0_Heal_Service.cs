/*
 * Shows the stamina as current/maximum and rewrites the label only when the number has changed;
 * _shown starts as null, so the first Update writes it.
 */
namespace EmberWilds;

public class UI_0_Heal_Service : Component, ITouched
{
    public Label heal_val_txt;

    private int? _shown;

    public void showMy() => Object.Active = true;

    public void hideMy() => Object.Active = false;

    public void OnClick() => Registry.Hud.showAlertTxt(LangUtil.getStr("每小时恢复6点体力。"), seconds: 5);

    protected override void Update()
    {
        if (_shown == Registry.Stamina)
            return;
        _shown = Registry.Stamina;
        heal_val_txt.Text = $"{LangUtil.getStr("体力:")} {Registry.Stamina}/{Consts.MostStamina}";
    }
}
