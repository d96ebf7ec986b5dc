namespace EmberWilds;

/// <summary>The kinds of talk points.</summary>
public enum m_can_talk_type
{
    /// <summary>A car that the player can drive.</summary>
    drive_car,

    /// <summary>A note that the player can read.</summary>
    msg_paper,

    /// <summary>A person who tells a story.</summary>
    story_talk,

    /// <summary>A wrecked facility: the use button opens its repair.</summary>
    system_repair,

    /// <summary>A facility in use: the use button opens it.</summary>
    system_use,

    /// <summary>A diary that the player picks up.</summary>
    get_diary_book,
}
