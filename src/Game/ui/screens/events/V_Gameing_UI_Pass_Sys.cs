namespace EmberWilds;

/// <summary>Season pass window.</summary>
public partial class V_Gameing_UI_Pass_Sys : Component
{
    public SceneObject? buy_pass_main;

    /// <summary>1 the pass, 2 the advanced one.</summary>
    public void buyPassNow(int type) => NotBuilt.Yet();

    public void getExp(int exp) => NotBuilt.Yet();

    public void openPassMain(bool isReset, bool isRank) => NotBuilt.Yet();

    public void open_new_pass_alert(bool isMust) => NotBuilt.Yet();

    public void buyLevelUpNow() => NotBuilt.Yet();

    public void checkPassAlert() => NotBuilt.Yet();

    /// <summary>The day's likes are spent.</summary>
    public void hideAllLikeBtn() => NotBuilt.Yet();

    public void updatePointTxt() => NotBuilt.Yet();
}
