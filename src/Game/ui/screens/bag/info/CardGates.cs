/*
 * Pairs card buttons with a level and with the text that turns the player away below it. Has tells
 * whether a button is gated at all, and Refusal judges a given level.
 */
namespace EmberWilds;

/// <summary>The player's levels at which some buttons of an item's card begin to work.</summary>
public static class CardGates
{
    private const string Opens = "{0}级开启";

    private static readonly Dictionary<CardKey, (int Level, string Refusal)> Gates = new()
    {
        [CardKey.FitBodyTool] = (Consts.BodyToolsOpenAt, Opens),
        [CardKey.FitKit] = (Consts.KitsOpenAt, Opens),
        [CardKey.RaiseKit] = (Consts.KitsOpenAt, Opens),
        [CardKey.GoToCores] = (Consts.CoresOpenAt, Opens),
        [CardKey.MergeCores] = (Consts.CoresOpenAt, Opens),
        [CardKey.FitMechPart] = (Consts.MechOpensAt, Opens),
        [CardKey.RaiseMechPart] = (Consts.MechRaisingOpensAt, "{0}级开启机甲升级"),
        [CardKey.RaiseFittedMechPart] = (Consts.MechRaisingOpensAt, "{0}级开启机甲升级"),
        [CardKey.GoToWings] = (Consts.WingsOpenAt, Opens),
        [CardKey.RaiseWing] = (Consts.WingsOpenAt, "{0}级开启机甲翅膀"),
        [CardKey.BreakGear] = (Consts.GearBreaksOpenAt, Opens),
        [CardKey.BreakPet] = (Consts.pet_break_open_level, Opens),
    };

    public static bool Has(CardKey key) => Gates.ContainsKey(key);

    /// <summary>
    /// Null means that the button may act, either because it has no gate or because the level is
    /// reached. With a gate at 30, level 29 gets the text with 30 filled in, and level 30 gets
    /// null.
    /// </summary>
    public static string? Refusal(CardKey key, int level) =>
        Gates.TryGetValue(key, out var gate) && level < gate.Level
            ? LangUtil.getStr(gate.Refusal, $"{gate.Level}")
            : null;
}
