/*
 * Walks the ways in Ways, layout by layout, and turns what it meets into findings. Both tests hand
 * these to Judge, which fails on a finding without an exception and on an exception without a
 * finding, so the exception list can't grow stale.
 */
using EmberWilds.Rehearsal;
using NameCheck;

namespace EmberWilds.Tests;

/// <summary>A new window needs a line in <see cref="Ways"/>, and nothing here.</summary>
public sealed class WayTests
{
    private static readonly ExceptionList Excused = ExceptionList.Of(ContentBuild.Build.FindRoot());

    public static TheoryData<string> Layouts => TestShare.Of(Ways.All.Select(way => way.Layout));

    [Theory, MemberData(nameof(Layouts)), Trait(TestShare.Trait, TestShare.AllWindows)]
    public void Each_window_can_be_opened_and_closed_and_has_no_flaw(string layout)
    {
        var found =
            from way in Ways.All
            where way.Layout == layout
            from flaw in Inspection.Of(way)
            select Found($"{layout}/{flaw.Rule}/{flaw.Widget}", $"{way}: {flaw.What}");
        // The findings cover one layout here, so exceptions for other layouts would wrongly look
        // stale without this filter.
        Judge([.. found], concerns: other => other == layout);
    }

    [Fact]
    public void Every_layout_has_a_way_and_every_way_a_name_of_its_own()
    {
        Assert.DoesNotContain(Ways.All.CountBy(way => way.Name), name => name.Value > 1);
        using var game = new TestGame();
        var lacking = Ways.Lacking(game.World)
            .Select(layout => Found($"{layout}/way", $"{layout} has no line in Ways"));
        // Exceptions for layouts that do have a way are left to the test above.
        Judge([.. lacking], concerns: layout => Ways.Find(layout) == null);
    }

    private static Finding Found(string name, string what) =>
        new(ExceptionList.WindowKind, name, Place: default, what);

    private static void Judge(List<Finding> found, Func<string, bool> concerns)
    {
        // The layout is the part before the first slash: "shop/rule/widget" gives "shop".
        var stale = Excused
            .Stale(found)
            .Where(entry => entry.Kind == ExceptionList.WindowKind && concerns(entry.Name.Split('/')[0]));
        string[] faults =
        [
            .. Excused.Unexcused(found).Select(fault => $"{fault.What} [{fault.Kind} {fault.Name}]"),
            .. stale.Select(entry => $"{entry.Place}: {entry.Name} needs no exception any more"),
        ];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }
}
