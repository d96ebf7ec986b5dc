/*
 * Holds the content record of one daily quest.
 */
namespace EmberWilds;

/// <summary>Daily quests.</summary>
public partial class ActiveQuestObj
{
    public GDEQuestRootData baseData;
}
