namespace EmberWilds;

// The right page of the collection book
public partial class V_Gameing_UI_Root_2
{
    private static readonly Colour HonorShadow = new(0.07f, 0.05f, 0.12f);

    public Image honor_info_rarity_back,
        honor_info_icon_rarity_bg,
        honor_info_icon,
        honorPhoto,
        honorStill;
    public Puppet honorFigure;
    public Widget honorBurst;

    [Count(5)]
    public SceneObject[] honor_info_icon_star_arr;
    public Label honor_info_name,
        honor_item_info,
        honor_info_desc;

    /// <summary>The text about the bonus for the whole row.</summary>
    public Label honor_info_desc_2;
    public Label honor_info_point,
        honor_info_pro_txt;

    public Button honor_info_fire_btn;
    public SceneObject honor_info_fire_btn_alert_point,
        honor_info_has_fire;

    public void showHonorInfo(UI_HonorItem cell)
    {
        var text = new HonorText(cell);
        honor_info_rarity_back.Art = cell.rarity_front.Art;
        ItemSlot.Show(honor_info_icon_rarity_bg, honor_info_icon, text.Thing);
        ItemSlot.ShowFirst(honor_info_icon_star_arr, cell.star);
        ItemSlot.Write(honor_info_name, text.Name, cell.rarity);
        ItemSlot.Write(honor_item_info, text.Description, cell.rarity);
        honor_info_point.Text = $"{text.Points}";
        honor_info_desc.Text = text.Bonus;
        honor_info_desc_2.Text = text.SetBonus;
        ShowHonorPhoto(cell, text.Thing);
        bool isGot = cell.status != HonorBook.Missing,
            isLit = cell.status == HonorBook.Lit;
        honor_info_pro_txt.Text = isGot ? "收集进度:1/1" : "收集进度:0/1";
        honor_info_fire_btn.Object.Active = !isLit;
        honor_info_fire_btn.Usable = honor_info_fire_btn_alert_point.Active = isGot && !isLit;
        honor_info_has_fire.Active = isLit;
    }

    private void ShowHonorPhoto(UI_HonorItem cell, CollectObj thing)
    {
        bool isPet = cell.ItemRecord.type == ItemKind.Pet;
        honorFigure.Kind = isPet ? Doll.PetFigure(thing.Record) : "";
        honorStill.Object.Active = !isPet;
        honorStill.Art = ItemPictures.Icon(cell.ItemRecord.imgId);
        honor_info_icon.Tint =
            honorFigure.Tint =
            honorStill.Tint =
                cell.status == HonorBook.Missing ? HonorShadow : Colour.White;
        honorPhoto.Tint = Util.getColor32ByRarity(cell.rarity);
    }

    public void honor_info_fire_btn_click(SceneObject? btn)
    {
        if (Registry.ChosenBookCell is not { status: HonorBook.Got } cell)
            return;
        LightHonor(cell);
        cell.status = HonorBook.Lit;
        if (Registry.Player.CollectionBook.checkFireSet(cell))
            foreach (var other in uiHonorItemList.Where(other => IsOfSameSet(other, cell)))
            {
                other.isSetOn = true;
                other.updateInfo();
            }
        cell.updateInfo();
        Registry.Player.ComputeStats();
        ShowHonorPoints();
        checkHonorTabPoint();
        showHonorInfo(cell);
        Cheer.Flash(cell.ItemRecord.type == ItemKind.Pet ? honorFigure : honorStill, honorBurst);
        honorFigure.Act("action1");
        Announce.Toast("图鉴激活成功！");
        Audio_Util.Play("ui_talent_level_up");
    }

    private static void LightHonor(UI_HonorItem cell)
    {
        switch (cell.ItemRecord.type)
        {
            case ItemKind.Pet:
                Registry.Player.CollectionBook.fireOnePet(cell);
                break;
            case ItemKind.Stone:
                Registry.Player.CollectionBook.fireOneStone(cell);
                break;
            case ItemKind.Core:
                Registry.Player.CollectionBook.fireOneCore(cell);
                break;
        }
    }

    private static bool IsOfSameSet(UI_HonorItem cell, UI_HonorItem lit) =>
        cell.ItemRecord == lit.ItemRecord && (cell.rarity != Rarity.Pink || cell.star > 0);
}
