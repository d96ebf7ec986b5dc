/*
 * Runs the window that adds a star to Registry.ItemInWork, which must be set before openBreakCore.
 * The cores offered for it gather in Registry.CoreStarMaterials, filled through the list of cores
 * and PutForStar. The main button asks for missing materials until there are enough, then runs
 * AddStar inside SaveUtil.AllOrNothing. updateBreakOver and a successful close both empty the
 * materials, so a choice does not outlive either.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public SceneObject Core_break_main,
        Core_break_close_btn;
    public Stand Core_break_stand;
    public StarSheet Core_break_sheet;
    public Label Core_break_property_txt;

    /// <summary>The slot for which the list of cores was opened, from 0; -1 before the first time.</summary>
    public int cur_click_idx = -1;

    private WindowDoor StarDoor =>
        new(Core_break_main, Core_break_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    /// <summary>Opens the window that gives more stars to <see cref="Registry.ItemInWork"/>.</summary>
    public void openBreakCore()
    {
        StarDoor.Open();
        updateBreakOver();
    }

    public void updateBreakOver()
    {
        int stars = Registry.ItemInWork!.StarsOfCore;
        // The trait is taken for the star count that follows, while the description below uses the
        // value at the present count.
        string trait = CoreStars.Trait(Registry.ItemInWork!, StarSheet.StarAfter(stars));
        var value = StarSheet.Change(
            "属性提升:",
            stars,
            count => CoreStars.Value(Registry.ItemInWork!, count)
        );
        Core_break_stand.Show(Registry.ItemInWork!, Util.getStarStrByLv(stars));
        Core_break_property_txt.Text = LangUtil.getStr(Registry.ItemInWork!.CoreRecord!.desc2, value.Now);
        Core_break_sheet.Show(stars, trait, [value], action: "核心升星");
        resetBreakM();
    }

    public void resetBreakM()
    {
        Registry.CoreStarMaterials.Clear();
        update_m_for_Core_break();
    }

    public void update_m_for_Core_break() =>
        Core_break_sheet.Ask(CoreStars.DemandOf(Registry.ItemInWork!), Registry.CoreStarMaterials);

    /// <param name="slot">Counted from 0.</param>
    public void Core_break_m_add_click(int slot)
    {
        cur_click_idx = slot;
        // The demanded rarity goes along, so that the list can be limited to cores that serve as
        // material.
        openCoreList(ForStar, CoreStars.DemandOf(Registry.ItemInWork!).Rarity);
    }

    public void Core_break_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var (demand, chosen) = (CoreStars.DemandOf(Registry.ItemInWork!), Registry.CoreStarMaterials.Count);
        // If enough cores are held but too few chosen, the press acts as a click on the next free
        // slot. With 3 demanded and 1 chosen, it opens slot 1, the second one.
        if (demand.Held < demand.Count)
            Announce.Toast("材料不足");
        else if (chosen < demand.Count)
            Core_break_m_add_click(chosen);
        else if (Registry.ItemInWork!.StarsOfCore < StarSheet.Most)
            SaveUtil.AllOrNothing(() => AddStar(Registry.ItemInWork!));
    }

    public void Core_break_close_btn_click(SceneObject? btn = null)
    {
        if (StarDoor.Close(btn))
            Registry.CoreStarMaterials.Clear();
    }

    private void PutForStar(CollectObj core)
    {
        // Materials stay without gaps: a filled slot is replaced, and any later slot appends.
        // Clicking slot 2 with one core chosen puts the new core at index 1.
        if (cur_click_idx < Registry.CoreStarMaterials.Count)
            Registry.CoreStarMaterials[cur_click_idx] = core;
        else
            Registry.CoreStarMaterials.Add(core);
        update_m_for_Core_break();
    }

    private void AddStar(CollectObj core)
    {
        // When no star is added, the choice is dropped and the success effects are skipped.
        if (!CoreStars.Add(core, Registry.CoreStarMaterials))
        {
            resetBreakM();
            return;
        }
        Announce.Toast("核心升星成功！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        // Must come before updateBreakOver, which empties the materials and redraws the offerings
        // whose icons are used here.
        Core_break_stand.Absorb(Core_break_sheet.offerings.icons);
        updateBreakOver();
        Core_break_sheet.CheerStar(core.StarsOfCore);

        if (CoreDoor.IsOpen)
        {
            updateCoreGrid();
            updateCoreListInfo();
        }
        Registry.Hud.updateBagNow();
        // Comes after the grid is refreshed, because updateCoreGrid closes the item card. The star
        // window then takes the back key again from the card.
        Registry.Hud.showItemInfo(core);
        StarDoor.BeFirstAtBackKey();
        ChooseRowOfOpenCard();
    }

    private void WireStars()
    {
        Core_break_sheet.offerings.frames.OnClickAt(Core_break_m_add_click);
        Core_break_sheet.key.OnClick(Core_break_btn_click);
        Core_break_close_btn.OnClick(Core_break_close_btn_click);
    }
}
