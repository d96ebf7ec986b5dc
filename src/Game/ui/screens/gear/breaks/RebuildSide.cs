/*
 * Fills one half of the rebuild comparison from a piece and a level that the caller supplies, and
 * bundles the same widgets for the window's Break.
 */
namespace EmberWilds;

/// <summary>A piece before or after its rebuild.</summary>
public sealed class RebuildSide : Component
{
    public Image side_icon;
    public Label side_name,
        side_lv;

    public Label side_val;
    public UI_Loop_Anim side_anim_up;

    public BreakSide Widgets =>
        new(Object.Get<Image>(), side_icon, side_name, side_lv, side_val, side_anim_up);

    public void Show(CollectObj gear, int level)
    {
        ItemSlot.Show(Widgets.Frame, side_icon, gear);
        ItemSlot.Name(side_name, gear);
        side_lv.Text = ItemSlot.Level(level);
        // At most two base values are shown, two spaces apart.
        side_val.Text = string.Join(
            "  ",
            BaseValue.Of(gear).Take(2).Select(value => $"{value.Word} {value.Amount}")
        );
    }
}
