namespace EmberWilds;

/// <summary>The row for a pair of wings, in the window where wings are made.</summary>
public class UI_WingMakeItem : MakerRow
{
    protected override string Source => "翅膀制作";

    /// <param name="price">The price in <see cref="ItemKey.WingCraft"/>.</param>
    public void init([ItemKey] string itemKey, int price) => init(itemKey, ItemKey.WingCraft, price);

    protected override void Mark() => RowList.Choose(ref Registry.ChosenWingRecipe, this);

    protected override void ShowOnStage() => Registry.Hud.v_Wing_Make_UI.LightUp(Item);

    protected override void ShowMade() => Registry.Hud.v_Wing_Make_UI.Flash(Item);
}
