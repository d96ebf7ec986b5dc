namespace EmberWilds;

/// <summary>The kinds of talk points.</summary>
public enum m_can_talk_type
{
    drive_car,

    msg_paper,

    story_talk,

    /// <summary>A wrecked facility: the use button opens its repair.</summary>
    system_repair,

    /// <summary>A facility in use: the use button opens it.</summary>
    system_use,

    get_diary_book,
}
