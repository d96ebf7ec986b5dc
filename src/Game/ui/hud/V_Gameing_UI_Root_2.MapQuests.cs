/*
 * Writes and colours the quest lines of a chapter's map, picking the label by the quest's number.
 */
namespace EmberWilds;

// The three quests of a chapter's map
public partial class V_Gameing_UI_Root_2
{
    private static readonly Colour OpenMapQuest = new(0, 1, 0),
        DoneMapQuest = new(1, 1, 0.3764706f);

    public Label mapQuestTxt1,
        mapQuestTxt2,
        mapQuestTxt3;

    /// <param name="quest">1 to 3.</param>
    public void ShowMapQuest(int quest, string text) => MapQuestLabel(quest)?.Text = text;

    public void ShowMapQuestDone(int quest, bool isDone) =>
        MapQuestLabel(quest)?.Tint = isDone ? DoneMapQuest : OpenMapQuest;

    /// <summary>
    /// Any number but 1 and 2 ends at the third label, so 0 or 4 would overwrite quest 3.
    /// </summary>
    private Label? MapQuestLabel(int quest) =>
        quest switch
        {
            1 => mapQuestTxt1,
            2 => mapQuestTxt2,
            _ => mapQuestTxt3,
        };
}
