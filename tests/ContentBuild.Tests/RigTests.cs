/*
 * Builds one small rig with RigStep and checks where its joints stand, how large the figure is and
 * which faults a broken rig gives. The sound rig goes through the whole path: it is written as
 * XML, built, loaded into a World and played by a Figure, whose joints are then compared with
 * expected numbers. The broken ones stop at the build, which must then leave no figures.pack
 * behind.
 */
using ContentBuild.Rigs;
using Engine;

namespace ContentBuild.Tests;

public class RigTests
{
    /// <summary>
    /// A small rig. docs/figures.md says how the values of a clip are written, such as "~8@10" for a wave that is highest at 10 %. With
    /// span="2" all distances in the clips are twice as long as written.
    /// </summary>
    private const string Imp = """
        <rig name="imp" file="things" shadow="110" ahead="-1 .1" span="2">
          <part name="foot_1" at="-14 1" art="box"><part name="ankle_1" at="1 -15"/></part>
          <part name="foot_2" at="22 -4"><part name="ankle_2" at="1 -15"/></part>
          <part name="hip" at="6 -43">
            <part name="leg_1" at="-14 2" reach="ankle_1" len="28"/>
            <part name="torso" turn="-12">
              <part name="growth" at="34 -52" turn="52" scale=".9" loose=".05" tip="0 -60"/>
              <part name="head" at="-20 -60" art="box" z="10"/>
            </part>
          </part>
          <pose name="dir_down_" ahead="0 .5"><set part="torso" gain=".3"/><set part="head" with="_hat" at="0 -70"/></pose>
          <pose name="_hat _cap"><set part="head" art="cap" turn="5"/></pose>
          <clip name="idle" time="2" loop="yes"><key part="torso" turn="~8@10" sy="1~.1*2@30"/></clip>
          <clip name="move" time=".8" loop="yes">
            <key part="foot_1" step="0:30 50:-30l 100:30" y="0:0 55:0 78:-17 100:0i"/><key part="foot_2" as="foot_1" after="50"/>
            <key part="torso" turn="-4~6*2@20"/>
          </clip>
          <clip name="attack" time=".9"><key part="torso" turn="0:0 30:26o 54:-20i 72:-16b 100:0"/><event at="54" call="Hit(2)"/><event at="100" call="AttackEnd"/></clip>
          <clip name="hurt" time=".3"><key part="torso" turn="0:20 100:0"/></clip>
          <clip name="dead" time="1"><key part="hip" y="0:0 60:30i" turn="0:0 60:90i"/><event at="100" call="Gone"/></clip>
          <kind name="imp_big" like="imp" scale="1.5"/>
        </rig>
        """;

    /// <summary>The expected values are the joint's turned and stretched axes and its place, in drawing units with y downwards.</summary>
    [Theory]
    [InlineData("imp", "idle", 0, "head", 0.995, -0.096, 0.089, 0.915, -19.219, -95.963)]
    [InlineData("imp", "move", 20, "leg_1", 0.856, 0.516, -0.607, 1.007, -8, -41)] // the leg reaches for the ankle
    [InlineData("imp", "move", 70, "foot_2", 1, 0, 0, 1, 10, -2.8)] // the same as foot_1, but half a round later
    [InlineData("imp", "move", 70, "growth", 0.706, 0.558, -0.558, 0.706, 30.454, -100.114)]
    [InlineData("imp", "attack", 50, "head", 0.976, -0.218, 0.218, 0.976, -26.626, -97.181)]
    [InlineData("imp", "attack", 64, "head", 0.886, -0.463, 0.463, 0.886, -39.525, -86.903)] // the head moves beyond its goal and comes back
    [InlineData("imp", "dir_down_move_hat", 20, "head", 0.994, -0.111, 0.111, 0.994, -7.836, -111.619)] // the state's name has a view, a clip and an ending
    [InlineData("imp_big", "dead_boom", 45, "head", 0.338, 1.592, -1.592, 0.338, 97.749, -26.641)] // the game makes the clip "dead_boom" from the end of "dead"
    public void Joints_stand_where_the_rig_puts_them(
        string kind,
        string state,
        float percent,
        string part,
        double a,
        double b,
        double c,
        double d,
        double x,
        double y
    )
    {
        // The numbers can be worked out by hand. For foot_2 at 70 % of "move", the step is that of
        // foot_1 at 20 %: 30 - 60 * 0.4 = 6, doubled by span to 12. Along ahead="-1 .1" this moves
        // the foot from 22 -4 to 22 - 12 = 10 and -4 + 1.2 = -2.8.
        using var content = new TestContent();
        content.Write("art/rigs/imp.xml", Imp);
        content.Build.Run(new RigStep(), again: true);
        Assert.Empty(content.Build.Faults.Lines);

        // A leg that reaches is turned and stretched towards its goal. At 20 % of "move", ankle_1
        // is at -25 -12.8 and leg_1 at -8 -41, so the way is -17 28.2; divided by len 28 it gives
        // the second axis, -0.607 1.007. The first axis keeps the length 1.
        using var world = new World(new WorldSetup(content.Output));
        // With UnitsInOne = 1, places come out in drawing units and can be compared with the rig's
        // own numbers.
        var figure = world.Scenes.Make("imp").Add(new Figure { Kind = kind, UnitsInOne = 1 });
        figure.Play(state, percent / 100);
        var place = figure.PlaceOf(part);
        // The engine's y points upwards, so the y part of both axes and of the place changes its
        // sign.
        double[] expected = [a, -b, c, -d, x, -y],
            found = [place.M11, place.M12, place.M21, place.M22, place.M31, place.M32];
        // The first four values are parts of axes, around 1 in size, and the last two are
        // distances of up to about 100, which get a wider tolerance.
        for (int i = 0; i < 6; i++)
            Assert.Equal(expected[i], found[i], i < 4 ? 0.002 : 0.02);
    }

    [Theory]
    [InlineData("imp", 1)]
    [InlineData("imp_big", 1.5f)]
    public void The_bounds_of_a_figure_fit_its_picture_at_rest(string kind, float scale)
    {
        using var content = new TestContent();
        content.Write("art/rigs/imp.xml", Imp);
        content.Build.Run(new RigStep(), again: true);

        using var world = new World(new WorldSetup(content.Output));
        // UnitsInOne equals the scale of the kind, so the enlargement cancels out and both kinds
        // must have the same bounds.
        var (low, high) = world.Scenes.Make("imp").Add(new Figure { Kind = kind, UnitsInOne = scale }).Bounds;
        // How far a drawing reaches from its joint, added on every side below. The expected bounds
        // are therefore -30 to -3 in x and -12 to 107 in y. The head's place is that at the start
        // of "idle", where the torso's wave is already at work. foot_2 at 22 has no drawing and
        // doesn't widen the figure.
        const int disc = 9 + 2;
        // A foot stands at -14 1, and the head at -19 -96
        Assert.Equal(-19 - disc, low.X, 1.5);
        Assert.Equal(-1 - disc, low.Y, 1.5);
        Assert.Equal(-14 + disc, high.X, 1.5);
        Assert.Equal(96 + disc, high.Y, 1.5);
    }

    /// <summary>
    /// Each case breaks one rule, among them: a loop must end on the value it starts with, an
    /// attack needs its end event, and a kind can't be like itself. The renamed clip "hurt" is
    /// reported for imp_big, which takes its clips from imp.
    /// </summary>
    [Theory]
    [InlineData(
        "<key part=\"torso\" turn=\"~8@10\" sy",
        "<key part=\"trso\" turn=\"~8@10\" sy",
        "rigs/imp.xml(13): error : no part \"trso\"; did you mean \"torso\"?"
    )]
    [InlineData("art=\"cap\"", "art=\"cup\"", "things.svg has no drawing \"cup\"; did you mean \"cap\"?")]
    [InlineData("50:-30l", "50:-30q", "step=\"0:30 50:-30q 100:30\" must be like 5, 2~3*2@30 or 0:0 50:-20i")]
    [InlineData(
        "<event at=\"100\" call=\"AttackEnd\"/>",
        "",
        "imp, attack: an attack needs its end event at 100, or the attacker stays locked"
    )]
    [InlineData(
        "0:0 55:0 78:-17 100:0i",
        "0:0 55:0 78:-17 100:9i",
        "imp, move: the loop starts with foot_1 Y 0 and ends with 9"
    )]
    [InlineData(
        "like=\"imp\"",
        "like=\"inp\"",
        "imp_big is like \"inp\", which doesn't exist; did you mean \"imp\"?"
    )]
    [InlineData("like=\"imp\"", "like=\"imp_big\"", "imp_big is like itself, by way of \"imp_big\"")]
    [InlineData("<clip name=\"hurt\"", "<clip name=\"hit\"", "imp_big has no clip \"hurt\"")]
    public void A_fault_names_its_place_and_what_would_be_right(string good, string bad, string fault)
    {
        using var content = new TestContent();
        // Guards the test itself: if the rig's text changes and the piece is no longer in it,
        // Replace would do nothing and the rig would stay sound.
        Assert.Contains(good, Imp);
        content.Write("art/rigs/imp.xml", Imp.Replace(good, bad));
        content.Build.Run(new RigStep(), again: true);
        Assert.Contains(content.Build.Faults.Lines, line => line.Contains(fault));
        // A rig with a fault must not reach the game, so nothing is written at all.
        Assert.False(File.Exists(Path.Combine(content.Output, "figures.pack")));
    }
}
