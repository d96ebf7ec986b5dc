/*
 * Raises the stars of a pink accessory by using up others, and lists the trait that belongs to
 * each star. Registry.ItemInWork is the accessory being raised and Registry.StoneStarMaterials
 * holds the stacks chosen for it; both must be in place before the methods that read them run.
 * openBreakStone draws the window, a click on a slot opens the list of materials, and
 * Stone_break_btn_click checks the demand before AddStar spends the copies. The trait window
 * stands apart and takes its accessory as an argument.
 */
namespace EmberWilds;

public partial class V_STONE_SYS_UI
{
    public SceneObject Stone_break_main;

    public SceneObject Stone_break_close_btn,
        stone_8_epic_main,
        stone_8_epic_close_btn;

    public Stand Stone_break_stand,
        stone_8_epic_stand;
    public StarSheet Stone_break_sheet;

    [Count(StarSheet.Most)]
    public Label[] stone_8_epic_txt_arr;

    [Count(StarSheet.Most)]
    public SceneObject[] stone_8_epic_lit_arr,
        stone_8_epic_star_arr;

    /// <summary>The slot for which the list of accessories was opened, from 0; -1 before that.</summary>
    public int cur_click_idx = -1;
    /// <summary>
    /// Worked out anew at each access and cut to the demand. If 4 copies are needed and the chosen
    /// stacks have 2 and 5 free copies, the result holds 2 of the first and 2 of the second. At
    /// full stars the demand is 0 and the list is empty.
    /// </summary>
    private static List<CollectObj> ChosenCopies =>
        StoneStars.Copies(Registry.StoneStarMaterials, StoneStars.DemandOf(Registry.ItemInWork!).Count);

    private WindowDoor StarDoor =>
        new(Stone_break_main, Stone_break_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_open_achieve");
    private WindowDoor TraitDoor => new(stone_8_epic_main, closeStone8Epic, Door.ClosesOnBackKey);

    /// <summary>Opens the window that gives more stars to <see cref="Registry.ItemInWork"/>.</summary>
    public void openBreakStone()
    {
        if (Registry.ItemInWork != null && StarDoor.Open())
            updateBreakOver();
    }

    public void updateBreakOver()
    {
        int stars = Registry.ItemInWork!.StarsOfAccessory;
        string trait = StoneStars.Trait(Registry.ItemInWork!, StarSheet.StarAfter(stars));
        Stone_break_stand.Show(Registry.ItemInWork!, Util.getStarStrByLv(stars));
        Stone_break_sheet.Show(stars, trait, StoneStars.Values(Registry.ItemInWork!), action: "配件升星");
        // The chosen materials are dropped here, so a redraw of the whole window starts with empty
        // slots; update_m_for_Stone_break redraws the demand and keeps them.
        resetBreakM();
    }

    public void resetBreakM()
    {
        Registry.StoneStarMaterials.Clear();
        update_m_for_Stone_break();
    }

    public void update_m_for_Stone_break() =>
        Stone_break_sheet.Ask(StoneStars.DemandOf(Registry.ItemInWork!), ChosenCopies);

    /// <param name="slot">Counted from 0.</param>
    public void Stone_break_m_add_click(int slot)
    {
        cur_click_idx = slot;
        Registry.ShelterWindows.openStoneList(
            SocketCell.ForStars,
            StoneStars.DemandOf(Registry.ItemInWork!).Rarity
        );
    }

    public void Stone_break_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // The order of the checks matters. With 3 needed and 2 chosen, the list opens for slot 2,
        // the first empty one, as slots count from 0. At full stars demand and held are both 0, so
        // the first two checks pass and the last one stops the click.
        var (demand, chosen) = (StoneStars.DemandOf(Registry.ItemInWork!), ChosenCopies.Count);
        if (demand.Held < demand.Count)
            Announce.Toast("材料不足");
        else if (chosen < demand.Count)
            Stone_break_m_add_click(chosen);
        else if (Registry.ItemInWork!.StarsOfAccessory < StarSheet.Most)
            SaveUtil.AllOrNothing(() => AddStar(Registry.ItemInWork!));
    }

    public void Stone_break_close_btn_click(SceneObject? btn)
    {
        // The choice survives if the door does not close.
        if (StarDoor.Close(btn))
            Registry.StoneStarMaterials.Clear();
    }

    /// <summary>Lists what each star of a pink accessory activates. The 8 in the name is <see cref="Rarity.Pink"/>.</summary>
    public void openStone8Epic(CollectObj item)
    {
        TraitDoor.Open();
        stone_8_epic_stand.Show(item, Util.getStarStrByLv(item.StarsOfAccessory));
        foreach (var (index, label) in stone_8_epic_txt_arr.Index())
        {
            int star = index + 1;
            // With 2 affixes, stars 1 and 2 are marked active and the rest inactive.
            bool isActive = star <= item.StoneAffixes.Count;
            string state = isActive ? "[44FF45]（已激活）[-]" : "[929292]（未激活）[-]";
            label.Text =
                $"{Util.getColorByRarity(Rarity.Orange)}{star}星: {StoneStars.Trait(item, star)}[-]{state}";
            stone_8_epic_lit_arr[index].Active = stone_8_epic_star_arr[index].Active = isActive;
        }
    }

    public void closeStone8Epic(SceneObject? btn) => TraitDoor.Close(btn);

    private void AddStar(CollectObj stone)
    {
        // Spend takes every copy or none, so a refusal leaves the accessory unchanged.
        if (!StoneStars.Spend(ChosenCopies))
            return;
        stone.StarsOfAccessory++;
        stone.RewriteTexts(asPinkStone: true);
        stone.updateStoneEpic();
        // Saved after the star, the texts and the affixes have changed, so that the stored item
        // carries them.
        SaveUtil.SavePlayerItemList();
        Registry.Player.CollectionBook.NoteStarOfStone(
            stone.Record.pb_key + Consts.StarRow,
            stone.StarsOfAccessory
        );
        Announce.Toast("配件升星成功！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        Wearer.Recount();
        // The offering icons are used before updateBreakOver clears the materials and redraws the
        // sheet. The cheer follows that redraw, so it plays on the sheet with the new star count.
        Stone_break_stand.Absorb(Stone_break_sheet.offerings.icons);
        updateBreakOver();
        Stone_break_sheet.CheerStar(stone.StarsOfAccessory);
        Registry.Hud.showItemInfo(Registry.ItemOnCard!);
        StarDoor.BeFirstAtBackKey();
    }

    private void WireStars()
    {
        Stone_break_sheet.offerings.frames.OnClickAt(Stone_break_m_add_click);
        Stone_break_sheet.key.OnClick(Stone_break_btn_click);
        Stone_break_close_btn.OnClick(Stone_break_close_btn_click);
        stone_8_epic_close_btn.OnClick(closeStone8Epic);
    }
}
