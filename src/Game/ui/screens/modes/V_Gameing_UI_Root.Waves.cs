namespace EmberWilds;

// Monster waves
public partial class V_Gameing_UI_Root
{
    public void monsterWaveGetRewardBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void openBuffChoose(bool isFirst) => NotBuilt.Yet();

    public void buff_choose_close_btn_click(SceneObject? btn) => NotBuilt.Yet();

    public void openJiXianBuffList(SceneObject? btn) => NotBuilt.Yet();
}
