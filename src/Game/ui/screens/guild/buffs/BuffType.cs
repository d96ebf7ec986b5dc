namespace EmberWilds;

/// <summary>In the ore-vein fight: a bonus for the own guild, or a burden sent to another.</summary>
public enum BuffType
{
    Add = 0,
    Sub = 1,
}
