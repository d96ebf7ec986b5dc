namespace EmberWilds;

public partial class CollectObj
{
    public bool IsStackable =>
        Record.type
            is not (
                ItemKind.Weapon
                or ItemKind.Equipment
                or ItemKind.Pet
                or ItemKind.MusicRecord
                or ItemKind.SeasonToken
                or ItemKind.BodyTool
                or ItemKind.Kit
                or ItemKind.Core
                or ItemKind.MechPart
                or ItemKind.Wing
            );

    /// <summary>Whether the piece can have values of its own, such as rolled affixes.</summary>
    public bool HasOwnValues => OwnKey.Length > 0;

    public bool IsUnidentified => OrangeQuality < 0;

    /// <summary>The breakthroughs of the item itself; those of gear and pets belong to their slots.</summary>
    public int OwnBreakStep => body_tool_step + kit_step + MechPartStep;

    public bool CountsForSet() => isHasEqGroup();

    public bool isHasEqGroup() =>
        Record.type == ItemKind.Equipment
        && GearSet >= 1
        && (
            Record.rarity == Rarity.Red || (Record.rarity == Rarity.Orange && OrangeQuality == PerfectQuality)
        );

    public int CountOutsideSockets => count - StoneCountInSockets - GemCountInSockets;
}
