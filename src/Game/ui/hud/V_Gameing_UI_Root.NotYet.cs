namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Label? map_time_label;

    public void setBossHpProVal(float val) => NotBuilt.Yet();

    public void setBossBlockProVal(float val) => NotBuilt.Yet();

    public void showBossBlockBar() => NotBuilt.Yet();

    public void hideBossBlockBar() => NotBuilt.Yet();

    public void addOneNewComboKill(int exp) => NotBuilt.Yet();
}
