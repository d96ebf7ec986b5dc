namespace EmberWilds;

// Weapon and skill keys of the HUD, and the map's event lines
public partial class V_Gameing_UI_Root
{
    public SceneObject btnChangeJiJia;
    public Label[] map_event_label;

    public void hideKey(int idx) => NotBuilt.Yet();

    public void setCurUseWeapon(int num) => NotBuilt.Yet();

    public void updateOneWeaponBullet(int curNum, WeaponObj wp) => NotBuilt.Yet();

    public void updateOneWeaponIcon(int curNum, WeaponObj wp) => NotBuilt.Yet();

    public void updateBodyToolSkillShow() => NotBuilt.Yet();

    public void updateKitSkillShow() => NotBuilt.Yet();

    public void updateMiJingBEventTxt() => NotBuilt.Yet();

    public void useQ() => NotBuilt.Yet();

    public void useFoodKey() => NotBuilt.Yet();

    public void useWaterKey() => NotBuilt.Yet();

    public void ShowMechKey() => btnChangeJiJia.Active = true;

    /// <summary>The rescue mode's line about the field in which the player stands.</summary>
    public void ShowFieldEvent(int field) =>
        map_event_label[0].Text = LangUtil.getYingJiuEventTxt(field, MyGameGolbal.yingJiuEventRoot!);
}
