namespace EmberWilds;

// How far the milestone is, on the way between the stones
public sealed partial class UI_Npc_Quest
{
    /// <summary>The stone by the way that says how far the milestone is.</summary>
    public Label goal_txt;
    public Image stone_cap;

    /// <summary>Up to the next stone it has the colour of whoever stands by it.</summary>
    public Image way;
    public Bar progress_bar;
    public Label progress_txt;

    private void ShowDistance()
    {
        const float FarAlpha = 0.62f;
        bool isAhead = !IsOfAdventure && State == ClaimState.Unearned,
            isNext =
                isAhead
                && MilestoneGiver.Quests(Kind).First(quest => !quest.IsReached).Place == npcQuestObj.Place;
        next_card.Active = isNext;
        milestone_part.Alpha = isAhead && !isNext ? FarAlpha : 1;
    }

    private void ShowProgress(Colour colour)
    {
        // of the adventure: the number of the map
        goal_txt.Text = $"{npcQuestObj.questValue1}";
        int done = Math.Min(npcQuestObj.done, npcQuestObj.goal);
        progress_txt.Text = $"{done}/{npcQuestObj.goal}";
        progress_bar.Value = (float)done / npcQuestObj.goal;
        progress_bar.Fill!.Tint = stone_cap.Tint = colour;
        way.Tint = State == ClaimState.Unearned ? Ahead : colour;
    }
}
