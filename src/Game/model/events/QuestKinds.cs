using System.Globalization;

namespace EmberWilds;

/// <summary>Kinds of quests that mean the same in the season pass and in the events of a new server.</summary>
public static class QuestKinds
{
    /// <summary>The level that such a quest asks for, as it is now; null for quests that count.</summary>
    public static int? CurrentLevelFor(int questKind) =>
        questKind switch
        {
            EventQuestKind.PlayerLevel => Registry.Player.curLevel,
            // The player's quests are loaded before the account
            EventQuestKind.ShelterLevel => Registry.Account?.ShelterLevel,
            _ => null,
        };

    /// <summary>Some names say which thing is meant before they say how many. Those two kinds are the season pass's: the events use their numbers for others, whose names have no gaps to fill.</summary>
    public static string Name(int questKind, string name, int goal, int chapter)
    {
        string goalText = goal.ToString(CultureInfo.InvariantCulture);
        return questKind is PassQuestKind.SweepChapter or PassQuestKind.ClearChapter
            ? LangUtil.getStr(name, chapter.ToString(CultureInfo.InvariantCulture), goalText)
            : LangUtil.getStr(name, goalText);
    }
}
