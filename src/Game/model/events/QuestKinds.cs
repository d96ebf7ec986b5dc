using System.Globalization;

namespace EmberWilds;

/// <summary>Kinds of quests that mean the same in the season pass and in the events of a new server.</summary>
public static class QuestKinds
{
    /// <summary>
    /// Returns the present level of the player or the shelter, for quests that ask for it; null for kinds that count
    /// deeds.
    /// </summary>
    public static int? CurrentLevelFor(int questKind) =>
        questKind switch
        {
            EventQuestKind.PlayerLevel => Registry.Player.curLevel,
            // The player's quests are loaded before the account, so the account may be missing
            EventQuestKind.ShelterLevel => Registry.Account?.ShelterLevel,
            _ => null,
        };

    public static string Name(int questKind, string name, int goal, int chapter)
    {
        string goalText = goal.ToString(CultureInfo.InvariantCulture);
        return questKind is PassQuestKind.SweepChapter or PassQuestKind.ClearChapter
            ? LangUtil.getStr(name, chapter.ToString(CultureInfo.InvariantCulture), goalText)
            : LangUtil.getStr(name, goalText);
    }
}
