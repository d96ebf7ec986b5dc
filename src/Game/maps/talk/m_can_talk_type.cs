namespace EmberWilds;

/// <summary>What a talk point is.</summary>
public enum m_can_talk_type
{
    /// <summary>A car that the player can drive.</summary>
    drive_car,

    /// <summary>A note that he can read.</summary>
    msg_paper,

    /// <summary>Somebody who tells a story.</summary>
    story_talk,

    // A facility of the shelter: as a wreck, and at work
    /// <summary>A wrecked facility: the key opens its repair.</summary>
    system_repair,

    /// <summary>A facility that works: the key uses it.</summary>
    system_use,

    /// <summary>A diary that he picks up.</summary>
    get_diary_book,
}
