using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The keys to other windows: the bag, and the bar that folds out
public partial class V_Gameing_UI_Root
{
    public SceneObject btnB,
        UI_B,
        bagPoint,
        btnBarOpen,
        btnBarClose;

    /// <summary>The buffs of a challenge.</summary>
    public SceneObject buff_list_show_btn,
        buff_list_show_txt;

    public void openBtnBar(SceneObject? btn)
    {
        if (Hero.v_playerInput.isMoveing)
            return;
        closeBtnBarPoint();
        btnBarBg.Active = btnBarClose.Active = true;
        btnBarOpen.Active = false;
        hideTen(true);
        Audio_Util.Play("ui_click");
    }

    public void closeBtnBarClick(SceneObject? btn)
    {
        btnBarBg.Active = btnBarClose.Active = false;
        closeBtnBarPoint();
        btnBarOpen.Active = !isInJiXian && !isInSpeedBattle && !isInLivePlaying;
        Audio_Util.Play("ui_click");
        if (!isOpenAnyWindow)
            showTen();
    }

    public void openBtnBarPoint() => btnBarPoint.Active |= !btnBarBg.Active;

    public void closeBtnBarPoint() => btnBarPoint.Active = false;

    private void WireButtonBar()
    {
        btnBarOpen.OnClick(openBtnBar);
        btnBarClose.OnClick(closeBtnBarClick);
        btnBarBg.OnClick(closeBtnBarClick);
        ui_Guild_Btn.Object.Active = Player.curLevel >= Consts.const_guild_open_level - 2;
        Leads(UI_B, () => bagOpenBtnClick(null));
        Leads(buff_list_show_btn, () => openJiXianBuffList(null));
        Leads(player_step_txt.Object, () => player_step_txt_click(null));
        Leads(ui_Guild_Btn.Object, NotBuilt.Yet);
        foreach (var key in v_Gameing_UI_Root_2.BarKeys)
            Leads(key, NotBuilt.Yet);
    }

    /// <summary>A key whose window is still to come says so.</summary>
    private void Leads(SceneObject key, Action open) =>
        key.OnClick(_ =>
        {
            try
            {
                open();
            }
            catch (NotBuiltException)
            {
                showAlertTxt(LangUtil.getStr("该功能尚未开放"), 2, false);
            }
        });

    /// <summary>Dots for growth that the player can afford. Nothing here takes them away.</summary>
    private void checkGrowPoint()
    {
        var bag = Player.itemListObj;
        isOhter90Enough = Player.petListObj.getMinLv() <= 998 && bag.getItemCount("other90", true) >= 80;
        isOhter85Enough = Player.curLevel <= 50 && bag.getItemCount("other85", true) >= 3;
        if (isOhter90Enough)
            openBtnBarPoint();
        bagPoint.Active |= isOhter85Enough && !uiBagObj.Active;
    }
}
