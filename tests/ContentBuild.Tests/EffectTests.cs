/*
 * Tests that effects written in XML are built into effects.pack with the right inheritance, faults
 * and templates. The tests share the text Boom and change it by replacing words before they write
 * it to a fresh content folder. EffectStep then builds the pack, and its results are read in two
 * ways: directly through EffectPack, or by making templates in a World that loads the output
 * folder.
 */
using ContentBuild.Effects;
using Engine;

namespace ContentBuild.Tests;

public class EffectTests
{
    private const string Boom = """
        <effects>
          <ramp name="fire" a="ffffff" b="ffc23c" c="ff7a1f" d="b8431c"/>
          <calls end="Over" open="Open" close="Close"/>
          <effect name="boom" time=".8" clip="go">
            <light r="210" power=".7" life=".35"/>
            <bits id="chips" art="dot" n="5" speed="170~70" scale="0:.2 25:.62~.12o 100:0i"/>
            <bits id="smoke" art="dot"/>
            <hurt circle="62" from=".02" to=".12"/>
          </effect>
          <effect name="boom_big" like="boom" scale="1.6"><bits id="chips" n="9"/><bits id="smoke" off="yes"/><play effect="boom" start="1.4"/></effect>
          <template effect="boom_big" names="boom_1_pb boom_2_pb" ramp="fire"/>
        </effects>
        """;

    [Fact]
    public void An_effect_based_on_another_keeps_everything_that_it_does_not_change()
    {
        using var content = new TestContent();
        content.Write("art/effects/boom.xml", Boom);
        content.Build.Run(new EffectStep(), again: true);
        Assert.Empty(content.Build.Faults.Lines);

        var pack = EffectPack.Load(Path.Combine(content.Output, "effects.pack"));
        var big = pack.Kinds.Single(k => k.Name == "boom_big");
        // The layers taken over from boom keep their order, smoke is gone because of off="yes",
        // and the new play comes last. So the chips are at index 1.
        Assert.Equal(
            [EffectShape.Light, EffectShape.Bits, EffectShape.Hurt, EffectShape.Play],
            big.Layers.Select(l => l.Shape)
        );
        var chips = big.Layers[1];
        // The count 9 replaces 5, while the speed is inherited. 170~70 means 170 give or take 70:
        // chance 1 gives 240 and chance 0 gives 100. The effect's scale of 1.6 isn't multiplied
        // into these values.
        Assert.Equal(
            (9, 170 + 70, 170 - 70),
            (
                chips.Get(EffectWord.Count, otherwise: 0),
                chips.Get(EffectWord.Speed, otherwise: 0, percentOfLife: 0, chance: 1),
                chips.Get(EffectWord.Speed, otherwise: 0, percentOfLife: 0, chance: 0)
            )
        );
        // At 25 percent of its life the scale is .62~.12, so the highest chance gives 0.74,
        // compared to four decimals because of rounding.
        Assert.Equal(
            0.62f + 0.12f,
            chips.Get(EffectWord.Scale, otherwise: 0, percentOfLife: 25, chance: 1),
            4
        );
        // The times come from boom: the hurt layer opens at .02 and closes at .12, and the effect
        // ends at its time of .8. The element calls gives the method names.
        Assert.Equal([new(At: 0.02f, "Open"), new(At: 0.12f, "Close"), new(At: 0.8f, "Over")], big.Calls);
        Assert.Equal("boom_big", pack.Templates["boom_2_pb"].Effect);
    }

    [Theory]
    [InlineData(
        "effect=\"boom\"",
        "effect=\"bom\"",
        "boom_big plays \"bom\", which doesn't exist; did you mean \"boom\"?"
    )]
    [InlineData(
        "like=\"boom\"",
        "like=\"bomb\"",
        "boom.xml(10): error : boom_big is like \"bomb\", which doesn't exist; did you mean \"boom\"?"
    )]
    [InlineData("like=\"boom\"", "like=\"boom_big\"", "boom_big is like itself, by way of \"boom_big\"")]
    [InlineData("ramp=\"fire\"", "ramp=\"fir\"", "no ramp \"fir\"; did you mean \"fire\"?")]
    [InlineData("speed=", "sped=", "<bits> has no word \"sped\"; did you mean \"speed\"?")]
    [InlineData("170~70", "170±70", "speed=\"170±70\" must be a number like 5 or 5~2")]
    public void A_fault_names_its_place_and_what_would_be_right(string good, string bad, string fault)
    {
        using var content = new TestContent();
        // Replace does nothing if the text isn't found, and the test would then fail with a
        // misleading message. This check shows at once that Boom and the case no longer match.
        Assert.Contains(good, Boom);
        content.Write("art/effects/boom.xml", Boom.Replace(good, bad));
        content.Build.Run(new EffectStep(), again: true);
        // The fault is only a part of the line, so a case may leave out file and line number.
        Assert.Contains(content.Build.Faults.Lines, line => line.Contains(fault));
    }

    [Fact]
    public void A_template_can_have_a_picture_a_contact_layer_and_a_clip_of_its_own()
    {
        using var content = new TestContent();
        string templates =
            """<template effect="boom" names="mine_pb" clip="burst" art="things#box" hurts="mines"/>""";
        // Without its clip, boom has none to pass on to boom_big. Only the new template mine_pb
        // names a clip.
        content.Write(
            "art/effects/boom.xml",
            Boom.Replace(" clip=\"go\"", "").Replace("</effects>", templates + "</effects>")
        );
        content.Build.Run(new EffectStep(), again: true);
        Assert.Empty(content.Build.Faults.Lines);

        using var world = new World(new WorldSetup(content.Output));
        world.SortingLayers.Names = ["Default", "standing"];
        world.ContactLayers.Meet("mines", "blows");
        (world.Effects.SortingLayer, world.Effects.HurtLayer) = ("standing", "blows");
        var mine = world.Templates.Make("mine_pb")!;
        var boom = world.Templates.Make("boom_1_pb")!;

        // The sprite's layer comes from the world's setting, but hurts="mines" takes the place of
        // the world's HurtLayer for this template. boom_1_pb, which has no hurts, gets "blows"
        // below.
        Assert.Equal(("standing", "mines"), (mine.Get<Sprite>().Layer, mine.Get<Collider>().Layer));
        Assert.Equal(["Open", "Close", "Over"], mine.Get<Effect>().Kind!.Calls.Select(c => c.Method));
        Assert.Equal("blows", boom.Get<Collider>().Layer);
        // Calls need a clip. mine_pb has the three calls because of its own clip, and boom_1_pb
        // has none although the hurt layer is there.
        Assert.Empty(boom.Get<Effect>().Kind!.Calls);
    }
}
