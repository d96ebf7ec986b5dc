namespace EmberWilds;

/// <summary>The row of a recipe in the list of the workbench or of the craftsman.</summary>
public abstract class RecipeRow : Component, IChoosable
{
    /// <summary>The recipe's record: what it makes, and of what.</summary>
    public GDEMakeItemRootData makeItemBase = null!;

    /// <inheritdoc cref="makeItemBase"/>
    public ref GDEMakeItemRootData RecipeRecord => ref makeItemBase;

    /// <summary>The record of the item that the recipe makes.</summary>
    public GDEItemRootData itemBase = null!;

    /// <inheritdoc cref="itemBase"/>
    public ref GDEItemRootData ItemRecord => ref itemBase;
    public Image item_frame,
        item_icon;
    public Label makeItemName,
        level_txt;
    public SceneObject choose_img,
        new_icon,
        level_icon,
        ready_icon;

    /// <summary>True while the player hasn't looked at the recipe yet.</summary>
    public bool isNew;

    /// <summary>The materials from which one piece is made.</summary>
    public Materials Materials { get; private set; } = null!;

    /// <summary>Whether the recipe makes a weapon or a piece of equipment.</summary>
    public bool IsGear => ItemRecord.type is ItemKind.Weapon or ItemKind.Equipment;

    public void init(GDEMakeItemRootData rootData, bool isNew)
    {
        (RecipeRecord, this.isNew) = (rootData, isNew);
        ItemRecord = ClacUtil.CopyOfItemRecord(rootData.item_key);
        Materials = Materials.Of(rootData);
        Object.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            Choose();
            ItemSlot.ClosePreview();
            new_icon.Active = this.isNew = false;
        });
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.Show(item_frame, item_icon, ItemRecord);
        ItemSlot.Write(makeItemName, LangUtil.getStr(ItemRecord.name), ItemRecord.rarity);
        new_icon.Active = isNew;
        level_icon.Active = IsGear;
        if (IsGear)
            level_txt.Text = LevelIn(ItemRecord.true_key) + "级";
    }

    /// <summary>
    /// Returns the level from the item key of a piece of gear, which consists of kind, level and rarity.
    /// </summary>
    private static string LevelIn(string key) => key.Split('_')[1];

    /// <summary>Shows a tick while the bag holds all materials of the recipe.</summary>
    public void ShowWhetherReady() => ready_icon.Active = Materials.AreHeld;

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    /// <summary>Marks the recipe as the chosen one, and shows its card.</summary>
    public abstract void Choose();

    /// <summary>
    /// Takes the materials and hands over the items made of them. When materials are lacking, it takes nothing and
    /// returns null.
    /// </summary>
    protected CollectObj? Make(int count, string origin)
    {
        CollectObj? made = null;
        SaveUtil.AllOrNothing(() =>
        {
            if (!Materials.Take(count))
                return;
            made = new CollectObj(RecipeRecord.item_key, count);
            Registry.Player.Bag.Gain(made, origin);
        });
        return made;
    }

    /// <summary>Counts the item for quests and achievements if it is medicine or food.</summary>
    protected void CountMedicineOrFood(int count)
    {
        var player = Registry.Player;
        if (ItemRecord.type is not (ItemKind.Healing or ItemKind.Food))
            return;
        player.DailyQuests.CountDeed(DailyQuestKind.MakeMedicineOrFood, count);
        if (ItemRecord.type == ItemKind.Healing)
            player.Achievements.check_Achieve_make_heal_count(count);
        else
            player.Achievements.check_Achieve_make_food_count(count);
    }
}
