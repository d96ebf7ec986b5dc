/*
 * Tests the inspections themselves by planting a known fault in a window and expecting it to be
 * reported. The first test opens a window, damages it with an action from Faults and looks for the
 * expected rule among the flaws. The second appends the damage to the way as a last step and
 * leaves the walking and closing to ClosingInspection. The planted actions reach the window
 * through Title, so they can run only once a session has built the title scene.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class InspectionTests
{
    /// <summary>
    /// Read anew on each use, so an action gets the scene of the session now running and not one
    /// kept from an earlier test.
    /// </summary>
    private static MainGame_1 Title => Registry.TitleScene!;

    /// <summary>
    /// Maps a fault's name to the way to walk, the rule that must report it and the action that
    /// plants it. The actions are lambdas because no scene exists when the table is built. Some
    /// texts are subtly wrong on purpose: the colour tag has seven digits, and the interpolated
    /// list prints its type name. A repeated name would silently replace the earlier entry.
    /// </summary>
    private static readonly Dictionary<string, (string Way, string Rule, Action Plant)> Faults = new()
    {
        ["no listener"] = ("account", "dead", () => Title.uiPauseSdkBtn.Clicked = null),
        ["a key under another"] = (
            "account",
            "unreached",
            () => Move(Title.uiPauseSdkBtn, Title.uiPauseLicenseBtn)
        ),
        ["an unfilled gap"] = ("account", "raw", () => Title.saveTipTxt.Text = "还剩{0}次"),
        ["half a colour"] = ("account", "raw", () => Title.saveTipTxt.Text = "[FF00000]红[-]"),
        ["a type"] = ("account", "raw", () => Title.saveTipTxt.Text = $"{new List<int>()}"),
        ["no glyph"] = ("account", "glyph", () => Title.saveTipTxt.Text = "ཀ"),
        ["tiny"] = ("account", "small", () => Title.userSdkIdTxt.Object.LocalScale = new(0.7f)),
        ["too long for its line"] = (
            "saves",
            "sideways",
            () => (Title.downloadingTxt.MostLines, Title.downloadingTxt.Text) = (1, new('长', 60))
        ),
        ["over the edge of its key"] = (
            "account",
            "outside",
            () => Title.uiPauseSdkBtn.Caption!.Object.LocalPosition += new Vector2(110, 0)
        ),
        ["too many lines"] = ("account", "lines", () => Title.userSdkIdTxt.Text = new('长', 120)),
        ["two texts on one spot"] = (
            "saves",
            "overlap",
            () => Move(Title.uiDataLevelArr[0], Title.uiDataTimeTxtArr[0])
        ),
        ["above the start"] = (
            "age",
            "unreached",
            () => Title.age_16_msg_txt.Object.LocalPosition += new Vector2(0, 40)
        ),
        ["gone with another screen"] = (
            "account",
            "moved",
            () => Title.userSdkIdTxt.Object.LocalPosition += new Vector2(0, 30)
        ),
        ["an empty list"] = ("news.none", "blank", () => Title.noNews.Active = false),
    };

    /// <summary>
    /// Each key becomes a test case of its own, so a new entry in the table is tested without
    /// further change.
    /// </summary>
    public static TheoryData<string> Names => [.. Faults.Keys];

    private static void Move(Component what, Component to) => what.Object.Position = to.Object.Position;

    [Theory, MemberData(nameof(Names))]
    public void The_inspection_finds_a_planted_fault(string name)
    {
        var (wayName, rule, plant) = Faults[name];
        // Single throws if the name is missing or used twice, so a mistyped way fails here.
        var way = Ways.All.Single(w => w.Name == wayName);
        using var session = new Session(way.Setup);
        var window = way.Walk(session);
        plant();
        // Other rules may report flaws as well; the test asks only that the expected one is among
        // them.
        Assert.Contains(rule, Inspection.Of(session, window).Select(flaw => flaw.Rule));
    }

    [Theory]
    [InlineData("stays", "it is still shown")]
    [InlineData("pause", "the time scale is 0")]
    [InlineData("spinner", "\"uiLoadingAnim\" still veils")]
    [InlineData("list", "the back key still has")]
    [InlineData("leak", "leaves 1 more objects")]
    public void The_inspection_finds_a_window_that_cannot_be_closed(string fault, string found)
    {
        var way = Ways.Find("account")!;
        var plant = Step.Call(() =>
        {
            // Each branch spoils a different part of closing. An unrecognised name falls through
            // to the last branch, which adds one extra object under the window.
            if (fault == "stays")
                Title.uiPauseCloseBtn.OnClick(_ => { });
            else if (fault == "pause")
                World.Current.Clock.Scale = 0;
            else if (fault == "spinner")
                Title.uiPauseCloseBtn.Clicked += _ => Title.showUiLoadingAnim();
            else if (fault == "list")
                OpenWindows.Add("forgotten", _ => { });
            else
                _ = new SceneObject(World.Current, "row", Title.uiPauseMain);
        });
        using var session = new Session(way.Setup);
        Assert.Contains(
            found,
            Assert.Single(ClosingInspection.Of(session, way with { Steps = [.. way.Steps, plant] })).What
        );
    }
}
