namespace EmberWilds;

// What tells one piece from others of its kind
public partial class CollectObj
{
    /// <summary>Pieces of one key lie together as one entry; other kinds have a state of their own in each piece.</summary>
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

    /// <summary>It is told apart from others of its kind, which may have other values; of plain things only the number counts.</summary>
    public bool HasOwnValues => OwnKey.Length > 0;

    /// <summary>An orange piece whose quality the player hasn't been told yet.</summary>
    public bool IsUnidentified => OrangeQuality < 0;

    /// <summary>How often a body tool, kit or mech part has been broken. The steps of gear and pets belong to their slots.</summary>
    public int OwnBreakStep => body_tool_step + kit_step + MechPartStep;

    /// <summary>The piece counts for its equipment set: red, or orange of full quality.</summary>
    public bool CountsForSet() => isHasEqGroup();

    public bool isHasEqGroup() =>
        Record.type == ItemKind.Equipment
        && GearSet >= 1
        && (
            Record.rarity == Rarity.Red || (Record.rarity == Rarity.Orange && OrangeQuality == PerfectQuality)
        );

    /// <summary>The pieces that sit in no socket.</summary>
    public int CountOutsideSockets => count - StoneCountInSockets - GemCountInSockets;
}
