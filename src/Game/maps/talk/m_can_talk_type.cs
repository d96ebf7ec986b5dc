namespace EmberWilds;

/// <summary>What a talk point is.</summary>
public enum m_can_talk_type
{
    drive_car,
    msg_paper,
    story_talk,
    system_repair,
    system_use,
    get_diary_book,
}
