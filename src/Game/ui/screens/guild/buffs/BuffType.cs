namespace EmberWilds;

/// <summary>The two kinds of modifiers in the ore-vein fight.</summary>
public enum BuffType
{
    /// <summary>A bonus for the player's own guild.</summary>
    Add = 0,

    /// <summary>A burden for another guild.</summary>
    Sub = 1,
}
