namespace EmberWilds;

/// <summary>The kinds of power pickups. All but the last are named like the buffs that they give: see <see cref="BuffKey"/>.</summary>
public enum MiJingBuff
{
    /// <summary>A buff on attack.</summary>
    buff9301,

    /// <summary>A buff on defence.</summary>
    buff9302,

    /// <summary>A buff on health.</summary>
    buff9303,

    /// <summary>A buff on critical hits.</summary>
    buff9304,

    /// <summary>A buff on speed.</summary>
    buff9305,

    /// <summary>A pickup that lets the player choose one of several buffs.</summary>
    ying_jiu,
}
