namespace EmberWilds;

/// <summary>In the ore-vein fight: a bonus for the own guild, or a burden sent to another.</summary>
public enum BuffType
{
    /// <summary>A bonus for the own guild.</summary>
    Add = 0,

    /// <summary>A burden for another guild.</summary>
    Sub = 1,
}
