namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Label? map_time_label;

    public void setBossHpProVal(float val) => NotBuilt.Yet();

    public void setBossBlockProVal(float val) => NotBuilt.Yet();

    public void showBossBlockBar() => NotBuilt.Yet();

    public void hideBossBlockBar() => NotBuilt.Yet();

    public void addOneNewComboKill(int exp) => NotBuilt.Yet();

    public SceneObject? guide_for_ten_bg;

    public void comboKillOver(bool isGameOver) => NotBuilt.Yet();

    public void closeStoryUi() => NotBuilt.Yet();

    public void closeItemInfo() => NotBuilt.Yet();

    public void hideBtnSearch() => NotBuilt.Yet();

    public void hideBtnDriveCar() => NotBuilt.Yet();

    public void hideBtnTalk() => NotBuilt.Yet();

    public void hideBtnBoom() => NotBuilt.Yet();

    public void hideBtnMusic() => NotBuilt.Yet();

    public void hideBtnGrowBug() => NotBuilt.Yet();

    public void hideBtnGrowWater() => NotBuilt.Yet();

    public void hideBossHpBar() => NotBuilt.Yet();

    public void checkGuideShowUI() => NotBuilt.Yet();

    public void hideWayArrow() => NotBuilt.Yet();

    public void hideOtherBaseCityName() => NotBuilt.Yet();

    public void hideTopName() => NotBuilt.Yet();

    public void stopAttackOp() => NotBuilt.Yet();

    public void updateBuffShowTxt() => NotBuilt.Yet();

    public void showPowerChangeNum(string num) => NotBuilt.Yet();

    public void clearSkillCd(int idx) => NotBuilt.Yet();

    public void openBuffChoose(bool isByAd) => NotBuilt.Yet();
}
