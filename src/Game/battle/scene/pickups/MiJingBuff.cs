namespace EmberWilds;

/// <summary>The kinds of power pickups. Each but the last is named as the buff that it gives: see <see cref="BuffKey"/>.</summary>
public enum MiJingBuff
{
    /// <summary>Attack.</summary>
    buff9301,

    /// <summary>Defence.</summary>
    buff9302,

    /// <summary>Health.</summary>
    buff9303,

    /// <summary>Critical hits.</summary>
    buff9304,

    /// <summary>Speed.</summary>
    buff9305,

    /// <summary>Lets the player choose one.</summary>
    ying_jiu,
}
