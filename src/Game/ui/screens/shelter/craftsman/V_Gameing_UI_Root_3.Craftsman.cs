/*
 * Runs the craftsman's window from the list of jobs to the finished item. initNpcMaker fills the
 * list, and openNpcMaker opens the window and chooses the first row. That row's Choose calls
 * showNpcMakerInfo, which fills the card and ties the make button to the materials.
 * npcMakerWorkStart makes the chosen job's item at once, and closing the window clears the choice.
 */
using System.Globalization;

namespace EmberWilds;

// The smithy, where the craftsman makes weapons and boxes
public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// New jobs go in at this index, behind the first six rows: with 9 rows at index 6, but with
    /// only 4 at index 4, the end of the list.
    /// </summary>
    private const int FixedJobs = 6;

    public SceneObject uiNpcMakerMain,
        npcMakerItemPb;
    public Grid npcMakerGrid;
    public RecipeCard npcMakerCard;
    public Puppet npcMakerSmith;
    public Label npcMakerCostTimeLabel,
        npcMakerLack;
    public Button npc_maker_close_btn;
    public Button npcMakerUseBtn;

    public List<UI_NpcMakerItem> uiNpcMakerItemJsList = [];

    private WindowDoor NpcMakerDoor =>
        new(uiNpcMakerMain, npcMakerCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_baseCity_make");
    private RowList<UI_NpcMakerItem> NpcMakerRows =>
        field ??= new(npcMakerItemPb, npcMakerGrid, uiNpcMakerItemJsList);

    public void initNpcMaker() =>
        NpcMakerRows.Fill(Registry.Player.CraftsmanRecipes, (row, job) => row.init(job, isNew: false));

    /// <summary>Adds a row for the craftsman's work.</summary>
    public void addNpcMakerPrefabToGrid(GDEMakeItemRootData npcMakeBase, bool isNew = true) =>
        NpcMakerRows
            .Insert(isNew ? Math.Min(FixedJobs, uiNpcMakerItemJsList.Count) : uiNpcMakerItemJsList.Count)
            .init(npcMakeBase, isNew);

    public void openNpcMaker()
    {
        // A call while the window is open closes it, provided IsPastWindowChange holds; in other
        // cases the door decides in Open whether anything happens.
        if (Registry.Hud.IsPastWindowChange && NpcMakerDoor.IsOpen)
            npcMakerCloseBtnClick();
        else if (NpcMakerDoor.Open())
        {
            NpcMakerRows.LayOut();
            NpcMakerRows.First?.Choose();
            Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Craftsmen));
        }
    }

    public void npcMakerCloseBtnClick(SceneObject? btn = null)
    {
        // The choice is dropped only when the door reports that it has closed, so an open window
        // keeps its chosen job.
        if (!NpcMakerDoor.Close(btn))
            return;
        Registry.Hud.closeItemInfo();
        RowList.ChooseNone(ref Registry.ChosenCraftsmanJob);
    }

    public void showNpcMakerInfo(UI_NpcMakerItem row)
    {
        npcMakerCard.Show(row, InfoType.Craftsman);
        uiNpcMakerItemJsList.ForEach(each => each.ShowWhetherReady());
        npcMakerUseBtn.RefusesFor(() => row.Materials.Lack, npcMakerLack);
        // This time is only shown: the item is ready at once
        int seconds = int.Parse(row.RecipeRecord.cd_time, CultureInfo.InvariantCulture);
        npcMakerCostTimeLabel.Text = LangUtil.getStr("制作用时:") + ClacUtil.DurationText(seconds);
    }

    public void npcMakerWorkStart(SceneObject? btn)
    {
        if (Registry.ChosenCraftsmanJob is not { } row)
            return;
        // The materials are taken in this call, so its answer decides, whatever the button showed
        // before; on failure none of the effects below play.
        if (!row.makeThisItem())
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("材料不足"), seconds: 3);
            return;
        }
        Audio_Util.Play("ui_open_baseCity_make");
        row.showWorking();
        npcMakerSmith.Act("action1");
        npcMakerCard.Celebrate();
        // The materials are spent, so the ready marks of the rows, the amounts and the button's
        // refusal must be worked out again.
        showNpcMakerInfo(row);
        Announce.Toast("制作完成！");
    }

    private void WireCraftsmen()
    {
        npc_maker_close_btn.OnClick(npcMakerCloseBtnClick);
        npcMakerUseBtn.OnClick(npcMakerWorkStart);
    }
}
