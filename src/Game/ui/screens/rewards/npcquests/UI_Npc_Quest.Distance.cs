/*
 * Draws how far along a milestone is; updateInfo calls both methods on each redraw. ShowDistance
 * singles out the next milestone and fades those beyond it, and ShowProgress fills the bar.
 */
namespace EmberWilds;

// Shows how far the player is from a milestone
public sealed partial class UI_Npc_Quest
{
    public Label goal_txt;
    public Image stone_cap;

    public Image way;
    public Bar progress_bar;
    public Label progress_txt;

    private void ShowDistance()
    {
        const float FarAlpha = 0.62f;
        // The next milestone is the first one not reached. First throws on an empty result, but it
        // runs only for an unearned row, which is itself among the unreached.
        bool isAhead = !IsOfAdventure && State == ClaimState.Unearned,
            isNext =
                isAhead
                && MilestoneGiver.Quests(Kind).First(quest => !quest.IsReached).Place == npcQuestObj.Place;
        next_card.Active = isNext;
        milestone_part.Alpha = isAhead && !isNext ? FarAlpha : 1;
    }

    private void ShowProgress(Colour colour)
    {
        // for the adventure questValue1 is the number of the map
        goal_txt.Text = $"{npcQuestObj.questValue1}";
        int done = Math.Min(npcQuestObj.done, npcQuestObj.goal);
        progress_txt.Text = $"{done}/{npcQuestObj.goal}";
        // Without the cast, whole-number division would keep the bar at 0 until the goal is met; 3
        // of 10 gives 0.3.
        progress_bar.Value = (float)done / npcQuestObj.goal;
        progress_bar.Fill!.Tint = stone_cap.Tint = colour;
        way.Tint = State == ClaimState.Unearned ? Ahead : colour;
    }
}
