/*
 * Plays the words of a story_talk point and loads the voices for them. Awake calls LoadVoice once
 * the point is set up, and startTalk calls TellStory when the player uses the point. TellStory
 * ends the offer first, then plays the words, clears the signs and the button, and counts the
 * talk.
 */
namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>The first four live in the shelter once the player has met them.</summary>
    private static readonly string[] RareSurvivors =
    [
        "people_nv_wang",
        "people_marlo",
        "people_bodo",
        "people_heng_heng",
        "ke",
        "trucker",
        "amo",
        "vera",
        "bell_ringer",
        "candle_man",
        "train_master",
        "lifter",
    ];

    /// <summary>
    /// Stories without a bank in this list load nothing.
    /// </summary>
    private void LoadVoice()
    {
        string? bank = story_id switch
        {
            StoryId.CandleKeeper => "map_6_sur",
            StoryId.Quests => "map_999_shenfu",
            StoryId.Dispatch => "map_999_shouwei",
            StoryId.Apprentice => "map_11_sur",
            StoryId.Escort => "map_3_sur",
            _ => null,
        };
        if (bank != null)
            EventSounds.LoadBank(bank);
    }

    private void TellStory()
    {
        (isStoryEnd, isInArea) = (true, false);
        Object.Find<LaterWords>()?.Remember();
        ClearToast();
        // A point without words skips the playing and the counting, but with story_id 0 it still
        // reaches UseUp.
        if (HasWords)
        {
            // A line of small talk wins over the story; when Next gives none, the story or the
            // talk key is used.
            if (Object.Find<SmallTalk>()?.Next() is { } word)
                Registry.Hud.PlayTalk([word], Object);
            else if (story_id == 0)
                Registry.Hud.PlayTalk(StoryLines.OfTalk(talk), Object);
            else
                Registry.Hud.playStory(
                    story_id,
                    Object,
                    lines: talk.Length > 0 ? StoryLines.OfTalk(talk) : null
                );
            showTalkIcon(false);
            Registry.Hud.hideBtnTalk();
            // The button is shared, so another point in reach must show its own again. isInArea is
            // already false here, which keeps this point from getting it back.
            LeaveKeyToOther();
            Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Talk);
            if (!Registry.IsVisiting && RareSurvivors.Contains(Object.Name))
                Registry.Player.Achievements.CountSpecialSurvivor(Object.Name);
        }
        // Other stories are used up only at their end, so that a player who quits in the middle hears them again
        if (story_id == 0 || StoryEnding.GivesAtOnce(story_id))
            UseUp();
    }
}
