/*
 * Clears a road block by whichever step is due: with a charge at hand the player hits the use key,
 * with the materials he makes a charge, and otherwise a material lying on the map becomes his
 * errand, so ClearRoad has to be called again after each step.
 */
namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private void ClearRoad(Map_2_LuZhang block)
    {
        if (block.checkHasBoomItem())
        {
            _thumbs.Hit(Key.E);
            return;
        }
        var recipe = Registry.ShelterWindows.uiMakeItemJsList.Find(row =>
            row.ItemRecord.Key == V_Gameing_UI_Root.FirstBomb
        );
        if (recipe == null || block.isStartBoomIng)
            return;
        if (recipe.Materials.AreHeld)
            Craft(recipe);
        else
            _errand = LyingAbout(recipe.Materials) ?? throw Failure("nothing is left to make a charge of");
    }

    /// <summary>
    /// A material of which he holds enough is passed over: with 2 needed and 2 held, a third piece
    /// isn't fetched.
    /// </summary>
    private V_Collect? LyingAbout(Materials materials) =>
        Registry
            .CurrentMap!.Object.AllBelow<V_Collect>()
            .Where(thing =>
                thing.IsSwitchedOn
                && materials.Needs.Any(need =>
                    need.Key == thing.Item?.Key && Purse.Held(need.Key) < need.Amount
                )
            )
            .MinBy(thing => Vector2.Distance(thing.Position, Feet));

    private void Craft(UI_MakeItem recipe)
    {
        Goal = "making a charge";
        _thumbs.Rest();
        var bench = Registry.ShelterWindows;
        if (!bench.WorkbenchKey.ActiveInHierarchy)
            _session.Tap(Registry.Hud.KeyBarOpener);
        _session.Tap(bench.WorkbenchKey);
        // Going back is due only after both taps; if the workbench has closed in between, there is
        // no window left to leave.
        if (
            TapIfStillOpen(recipe)
            // From some level on there are two buttons: for one piece, and for all
            && TapIfStillOpen(bench.makeUseBtn.IsSwitchedOn ? bench.makeUseBtn : bench.makeUseBtn_1)
        )
            _session.Back();
    }

    /// <summary>A new level closes the workbench.</summary>
    private bool TapIfStillOpen(Component key)
    {
        // The wait comes before the check, so that a window that closes meanwhile is noticed
        // before the tap.
        _session.Run(Session.GlanceSeconds);
        if (!key.IsSwitchedOn)
            return false;
        _session.TapAtOnce(key.Object);
        return true;
    }
}
