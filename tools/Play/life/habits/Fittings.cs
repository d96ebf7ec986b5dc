using EmberWilds;
using Engine;

namespace Play;

/// <summary>Puts rarer body tools, kits and mech parts into their slots.</summary>
internal sealed class Fittings(Hands hands) : Habit(hands)
{
    /// <summary>The type of the first mech part in the table Equip; each further part has the next number.</summary>
    private const int FirstMechType = 21;

    public override void SeeToIt()
    {
        var tools = Player.BodyTools.Fitted;
        for (int slot = 0; slot < tools.Length; slot++)
            if (
                Player.curLevel
                >= Math.Max(Consts.BodyToolsOpenAt, Consts.const_body_tool_open_level_arr[slot])
            )
                Fit(
                    tools[slot],
                    BestTool(ItemKind.BodyTool, tools, slot),
                    Hud.itemInfoUseBodyToolBtn,
                    Hud.bodyToolBays[slot].fitKey
                );
        var kits = Player.Kits.Fitted;
        for (int slot = 0; slot < kits.Length && Player.curLevel >= Consts.KitsOpenAt; slot++)
            Fit(
                kits[slot],
                BestTool(ItemKind.Kit, kits, slot),
                Hud.itemInfoUseKitBtn,
                Hud.kitBays[slot].fitKey
            );
        var parts = Player.Mech.Parts;
        for (int slot = 0; slot < parts.Length && Player.curLevel >= Consts.MechOpensAt; slot++)
            Fit(
                parts[slot]?.Item,
                Best(
                    ItemKind.MechPart,
                    parts[slot]?.Item,
                    part => part.EquipRecord!.type == FirstMechType + slot
                ),
                Hud.itemInfoJiJiaEquipBtn
            );
        Hands.CloseEverything();
    }

    /// <summary>Only one tool of each type can be worn.</summary>
    private CollectObj? BestTool(int kind, CollectObj?[] fitted, int slot) =>
        Best(
            kind,
            fitted[slot],
            tool =>
                !fitted.Where((other, i) => i != slot && other?.Record.subType == tool.Record.subType).Any()
                && (fitted[slot] is not { } old || Copies.AreEnoughFor(Player, tool, old))
        );

    private CollectObj? Best(int kind, CollectObj? fitted, Func<CollectObj, bool> suits) =>
        Bag
            .Items.Where(item => item.Record.type == kind && item != fitted && suits(item))
            .Where(item => item.Record.rarity > (fitted?.Record.rarity ?? 0))
            .MaxBy(item => item.Record.rarity);

    /// <summary>Puts a better thing into the place of the old one.</summary>
    /// <param name="place">Only tapped if the game lets the player choose a slot.</param>
    private void Fit(CollectObj? old, CollectObj? best, Button use, Component? place = null)
    {
        if (best == null)
            return;
        Hands.CloseEverything();
        if (Hands.Tap(Hud.BagKey) && Hands.TapInBag(best) && Hands.Tap(use))
            Hands.Tap(place);
        if (old != null)
            Hands.TakeApart(old);
    }
}
