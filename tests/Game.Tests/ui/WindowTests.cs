/*
 * Opens the windows of the interface one after another in a world without a player and gathers
 * faults in one list, which is asserted at the end. The list has two sources: the test's own
 * checks, and errors in the log, which Note adds from the constructor until Dispose.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class WindowTests : IDisposable
{
    private readonly List<string> _faults = [];

    public WindowTests() => Log.Written += Note;

    private void Note(Log.Level level, string text)
    {
        if (level == Log.Level.Error)
            _faults.Add(text);
    }

    /// <summary>
    /// Without this the log would keep calling Note on a finished test.
    /// </summary>
    public void Dispose() => Log.Written -= Note;

    [Fact]
    public void Every_window_opens_and_all_its_texts_fit()
    {
        using var world = GameWorld.Make(new WorldSetup(TestGame.Content));
        TestGame.LoadTables();
        world.Camera.Screen = new(1024, 768);
        // These owners of windows can only run with a player
        world.Interface.Layouts.Owner<V_Gameing_UI_Root>().Enabled = false;
        world.Interface.Layouts.Owner<V_Gameing_UI_Root_2>().Enabled = false;
        world.Interface.Layouts.Owner<V_Gameing_UI_Root_3>().Enabled = false;
        world.Interface.Layouts.Owner<V_Gameing_UI_MAP>().Enabled = false;
        world.Interface.Layouts.Owner<V_Gold_Quest_About>().Enabled = false;
        world.Interface.Layouts.Owner<V_Activity_Blessing_UI>().Enabled = false;
        world.Interface.Layouts.Owner<V_GUA_JI_UI>().Enabled = false;
        world.Interface.Layouts.Owner<V_Activity_Update_UI>().Enabled = false;
        // The names are copied first, so windows may come and go during the loop.
        foreach (string name in world.Interface.Layouts.Windows.ToList())
        {
            world.Interface.Open(name);
            for (int frame = 0; frame < 3; frame++)
                world.Frame(Clock.StepSeconds);
            var open = world.Interface.Root.Children.Where(o => o.Active && o.Find<Widget>() != null).ToList();
            if (open.Count == 0)
                _faults.Add($"{name} shows nothing");
            _faults.AddRange(
                open.SelectMany(o => o.AllBelow<Label>())
                    .Where(l => l.Object.ActiveInHierarchy && (l.IsCutShort || !Fits(world, l)))
                    .Select(l => $"\"{l.Text}\" of {l.Object.Path} is too long")
            );
            // A window that CloseTop declines to close is no fault; one that stays in the list
            // after a successful close is.
            if (OpenWindows.CloseTop() && OpenWindows.curOpenWinList.Count > 0)
                _faults.Add($"the back key doesn't close {name}");
            // Switched off by hand, or what is still open would be counted for the next name.
            foreach (var window in open)
                window.Active = false;
        }
        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    /// <summary>Whether a label fits on its button, or on the screen when it belongs to no button.</summary>
    private static bool Fits(World world, Label label)
    {
        bool onKey = label.Object.Parent!.Find<Button>()?.Caption == label;
        var room = onKey ? label.Object.Parent.Get<Widget>().Area : world.Interface.Root.Get<Widget>().Area;
        // A caption is measured from its button, other labels from the root. Only the width
        // counts: a caption at 10 that spans -60 to 60 ends at 70, too far for a button that ends
        // at 65.
        float at = onKey ? label.Object.LocalPosition.X : label.Object.Position.X;
        return at + label.Area.Low.X >= room.Low.X && at + label.Area.High.X <= room.High.X;
    }
}
