/*
 * Adapts MakerRow to the mech forge: it adds the number of pieces made and the material's icon,
 * keeps the choice in Registry.ChosenMechRecipe, and shows and flashes the thing on the forge
 * window's stand.
 */
namespace EmberWilds;

/// <summary>The forge's row for a mech part or for a better material.</summary>
public class UI_JiJiaMakeItem : MakerRow
{
    public Label countLabel;
    public Image goldIcon;

    protected override string Source => "机甲制作";

    private static MechStand Stand => Registry.Hud.MechMakingWindow.jijia_maker_stand;

    public override void updateInfo()
    {
        base.updateInfo();
        countLabel.Text = ItemSlot.Times(Item.count);
        goldIcon.Art = ItemPictures.Icon(ClacUtil.CopyOfItemRecord(needKey).imgId);
    }

    protected override void Mark() => RowList.Choose(ref Registry.ChosenMechRecipe, this);

    protected override void ShowOnStage() => Stand.Show(Item);

    protected override void ShowMade() => Stand.Flash();
}
