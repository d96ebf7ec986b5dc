/*
 * Draws one bar for each need of a supply group. The static Show picks the needs of the group from
 * SupplyNeed.Current and hands each to the bar at its Slot.
 */
namespace EmberWilds;

/// <summary>A bar that shows how far one of the shelter's needs is met.</summary>
public class SupplyBar : Component
{
    private static readonly Colour MetColour = Colour.FromBytes(88, 255, 100);

    public Image icon;
    public Label caption,
        count;
    public Bar bar;
    public SceneObject tick;

    public static void Show(ReadOnlySpan<SupplyBar> bars, int group)
    {
        // All are hidden first, since a group may have fewer needs than there are bars.
        foreach (var bar in bars)
            bar.Object.Active = false;
        foreach (var need in SupplyNeed.Current.Where(need => need.Group == group))
            bars[need.Slot].Show(need);
    }

    private void Show(SupplyNeed need)
    {
        // Capped, so that 120 points handed in for 100 read 100/100.
        int points = Math.Min(need.HandedIn, need.PointsNeeded);
        Object.Active = true;
        icon.Art = ItemPictures.OnFloor(GdeRootUtil.Needed<GDEItemRootData>(need.Keys[0]).imgId);
        caption.Text = need.Caption;
        tick.Active = points == need.PointsNeeded;
        // A need of 0 points counts as met, so the division never meets a zero. The cast keeps the
        // fraction: 30 of 40 gives 0.75, not 0.
        bar.Value = tick.Active ? 1 : (float)points / need.PointsNeeded;
        count.Text = $"{points}/{need.PointsNeeded}";
        count.Tint = tick.Active ? MetColour : Colour.White;
    }
}
