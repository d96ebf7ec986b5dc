/*
 * Shows the chosen recipe of the workbench and wires its buttons. A row's Choose leads to
 * showMakeInfo, which fills the card, marks the rows that are ready and sets the making buttons by
 * the number of pieces the materials allow. MakeChosen calls it again after each attempt, so that
 * all this follows the bag.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiMakeObj,
        makeItemPb,
        makePoint,
        makeNothing,
        makeKeys;
    public Grid makeGrid;
    public RecipeCard makeCard;
    public Label makeLack;
    public Button make_close_btn;

    public void showMakeInfo(UI_MakeItem row)
    {
        makeCard.Object.Active = makeKeys.Active = true;
        makeCard.Show(row, InfoType.Recipe);
        uiMakeItemJsList.ForEach(each => each.ShowWhetherReady());
        // makeUseBtn_10 later makes exactly this many, so the number must be renewed whenever the
        // bag or the choice changes.
        curCanMakeCount = row.Materials.TimesAffordable(Purse.HeldOutsideSockets);
        bool makesOneOnly = Registry.Player.curLevel < SeveralAtOnceLevel || row.IsGear;
        makeUseBtn.Object.Active = makesOneOnly;
        makeUseBtn_1.Object.Active = !makesOneOnly;
        makeUseBtn_10.Object.Active = !makesOneOnly && curCanMakeCount > 1; // otherwise both buttons would say the same
        makeUseBtn.Usable = makeUseBtn_1.Usable = makeUseBtn_10.Usable = curCanMakeCount > 0;
        KeyRefusals.Tell(row.Materials.Lack, makeLack);
        // With materials for 7 pieces the two buttons offer 1 and 7; with none, this one says 0
        // and can't be used.
        makeUseBtn_1.Text = LangUtil.getStr("制作{0}件", $"{Math.Min(curCanMakeCount, 1)}");
        makeUseBtn_10.Text = LangUtil.getStr("制作{0}件", $"{curCanMakeCount}");
    }

    private void WireCrafting()
    {
        WorkbenchKey.OnClick(makeOpenBtnClick);
        benchKey.OnClick(_ =>
        {
            if (Registry.Hud.KeyBarOpener.Active)
                makeOpenBtnClick();
        });
        make_close_btn.OnClick(makeCloseBtnClick);
        makeUseBtn.OnClick(makeUseBtnClick);
        makeUseBtn_1.OnClick(makeUseBtnClick);
        makeUseBtn_10.OnClick(makeUseBtnClick_10);
        MakeTabs.Bind(tab =>
        {
            // The filter has to run first, since ShowRecipeOfTab asks whether the chosen row is
            // still active.
            makeTabClick(tab);
            ShowRecipeOfTab();
            Audio_Util.Play("ui_click");
        });
    }
}
