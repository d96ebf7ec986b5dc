namespace EmberWilds;

/// <summary>The kinds of power pickups. Each but the last is named as the buff that it gives.</summary>
public enum MiJingBuff
{
    buff9301,
    buff9302,
    buff9303,
    buff9304,
    buff9305,

    /// <summary>Lets the player choose one.</summary>
    ying_jiu,
}
