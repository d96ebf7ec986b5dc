namespace EmberWilds;

/// <summary>What a talk point is.</summary>
public enum m_can_talk_type
{
    drive_car,
    msg_paper,
    story_talk,

    // A facility of the shelter: as a wreck, and at work
    system_repair,
    system_use,
    get_diary_book,
}
