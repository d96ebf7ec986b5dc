/*
 * Carries out what a story causes before it ends: Play acts on the cue of a line, and
 * SaveWhatItOpens stores facilities and finds when the first line is shown. The conversation code
 * calls both as it goes from line to line. When a story that gives at once is broken off, it also
 * calls Play for the unread lines, so the pistol is handed over even then.
 */
namespace EmberWilds;

/// <summary>What happens in the middle of a conversation.</summary>
public static class StoryCues
{
    public const string FirstDiary = "101";

    private const float BurnSeconds = 5;

    public static void Play(int storyId, string cue, SceneObject? partner)
    {
        var figure = partner?.FindBelow<IAnimator>();
        // Matches story and cue together, so a cue has no effect in a story it isn't listed for. A
        // missing partner only leaves out what is seen of him; the pistol is still given.
        switch (storyId, cue)
        {
            case (StoryId.Policeman, "give_gun"):
                MyHttpUtil.ReportStep(TutorialStep.IsHandedGun);
                figure?.Play("give_gun");
                break;
            case (StoryId.Policeman, "get_gun"):
                Give(ItemKey.FirstPistol);
                figure?.Play("idle");
                break;
            case (StoryId.Policeman, "burn_police"):
                Burn(partner);
                figure?.Play("dead");
                break;
            case (StoryId.Dog, "dog_call_1"):
                figure?.Play("action2_1");
                break;
            case (StoryId.Dog, "dog_call_2"):
                figure?.Play("action2_2");
                break;
        }
    }

    /// <summary>
    /// Opens the facility that a story brings. This is saved as soon as the story's first line is shown, so that a
    /// player who quits in the middle keeps it.
    /// </summary>
    public static void SaveWhatItOpens(int storyId)
    {
        // Separate checks, not a choice: the diary and cook stories open a facility and also save
        // something of their own.
        if (SystemOf(storyId) is { } system)
            SaveUtil.OpenFacility(system);
        if (storyId == StoryId.Diary)
            SaveUtil.saveNewDiary(FirstDiary);
        if (storyId == StoryId.Cook)
            SaveUtil.NoteUnseen(Unseen.Recipe, isThere: true);
        if (storyId == StoryId.FarmerJoins)
        {
            // nameof gives the same text as ToString on the enum value, which FollowerPosts uses
            // as the follower's key.
            SaveUtil.saveNewFollowerFight(nameof(FollowerFight_All_Pb.Farmer));
            Registry.Account.addOneSurvivor(isTold: false);
        }
    }

    public static void Give([ItemKey] string key) =>
        Registry.Player.Bag.Gain(
            new CollectObj(key, 1),
            PlayerItemListObj.NotInServerLog,
            goesToFrontOfBag: true
        );

    private static System_Name_All? SystemOf(int storyId) =>
        storyId switch
        {
            StoryId.Quests => System_Name_All.quest,
            StoryId.Dispatch => System_Name_All.survior_quest,
            StoryId.Cook => System_Name_All.login_reward,
            StoryId.Diary => System_Name_All.diary,
            StoryId.Rainbow => System_Name_All.cai_hong,
            StoryId.DamageRanking => System_Name_All.world_boss_rank,
            _ => null,
        };

    private static void Burn(SceneObject? policeman)
    {
        policeman?.Child("fire")?.Active = true;
        policeman?.Child("ob")?.Active = false; // the tape across the road
        Audio_Util.PlayForAWhile("around_fire_1");
        if (!Registry.IsPlayerDead)
            Registry.Hero.Movement.playSquatAnim(SquatPose.Kneeling, Facing.UpRight);
        // The callback holds its own reference to the policeman, so it doesn't depend on the
        // conversation still running 5 seconds later.
        Timeline.Plan(BurnSeconds, () => policeman?.Active = false);
    }
}
