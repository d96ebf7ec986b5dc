/*
 * Turns a finished story into its results: people rescued, gifts, skills, followers and windows.
 * Play first deals with the partner's talk point and counts a rescue if the record asks for one,
 * then takes exactly one way: filling a follower post, opening the milestones or Act, which
 * chooses by story id. Facilities are opened earlier, by StoryCues.SaveWhatItOpens.
 */
namespace EmberWilds;

/// <summary>Applies what follows from a conversation once its last line was read.</summary>
/// <param name="isCancel">Whether the player has answered the story's question with the second button, which usually means no.</param>
public sealed class StoryEnding(int storyId, SceneObject? partner, bool isCancel)
{
    private const int RescuesSomebody = 1;

    /// <summary>
    /// Returns the <see cref="GiverKind"/> of the person who hands out milestones at the end of this story; null if
    /// nobody does.
    /// </summary>
    public static int? QuestsOf(int storyId) =>
        storyId switch
        {
            >= StoryId.FirstArcheryCoach and <= StoryId.LastArcheryCoach => GiverKind.Archery,
            >= StoryId.FirstArcadeChild and <= StoryId.LastArcadeChild => GiverKind.Adventure,
            StoryId.Recorder => GiverKind.Headquarters,
            StoryId.Forester => GiverKind.Forest,
            StoryId.Miner => GiverKind.Mine,
            _ => null,
        };

    /// <summary>
    /// Names the stories whose results the player gets even if they are broken off. For these, Play
    /// leaves the talk point alone, and BreakOffStory runs the remaining cues, or the whole ending
    /// for FarmerJoins, instead of making the partner wait again.
    /// </summary>
    public static bool GivesAtOnce(int storyId) =>
        storyId
            is StoryId.Policeman
                or StoryId.FarmerJoins
                or StoryId.Diary
                or StoryId.LandMineLesson
                or StoryId.ShieldLesson;

    public void Play(GDEStoryRootData story)
    {
        if (!GivesAtOnce(storyId))
            partner?.Find<M_Can_Talk>()?.UseUp();
        if (story.type == RescuesSomebody)
            Rescue();
        // The answer picks the post: the first button fills the first one and the second button
        // the second one, so isCancel doesn't mean no here.
        if (FollowerPosts.FollowerOf(storyId) is { } follower)
            FollowerPosts.Fill(follower, isSecond: isCancel, partner);
        else if (QuestsOf(storyId) is { } quests)
            Announce.To(() => Registry.MilestonesWindow?.OnOpenNpcQuest(quests));
        else
            Act();
    }

    private void Act()
    {
        switch (storyId)
        {
            // These call Rescue by id, as Escort does; a record of type 1 for the same story would
            // count the person twice.
            case StoryId.CandleKeeper or StoryId.Apprentice or StoryId.FridgeCarrier:
                Rescue();
                break;
            case StoryId.Dog:
                StoryCues.Give(PetKey.First);
                Announce.Toast("获得一只宠物（帮助拾取物品）", seconds: 5);
                break;
            case StoryId.Quests:
                PutPartnerToWork();
                Announce.To(() => Registry.ShelterWindows?.readyOpenQuest());
                break;
            case StoryId.Dispatch:
                PutPartnerToWork();
                Announce.To(() => Registry.RewardWindows?.openSurviorQuest());
                break;
            case StoryId.Escort:
                Rescue();
                Announce.To(() => partner?.Find<Map_2_follower_event>()?.start_event());
                break;
            case StoryId.Cook:
                LearnToCook();
                break;
            case StoryId.Diary:
                TakeDiary();
                break;
            case StoryId.LandMineLesson:
                LearnSkill(HeroSkill.LandMine, "获得新技能：地雷");
                break;
            case StoryId.ShieldLesson:
                LearnSkill(HeroSkill.Shield, "获得新技能：电磁盾");
                break;
            case StoryId.FarmerJoins:
                partner?.Active = false;
                FollowerPosts.Take(FollowerFight_All_Pb.Farmer, isSecond: false, from: partner);
                break;
            case StoryId.Rainbow:
                PutPartnerToWork();
                if (!isCancel)
                    Registry.Hud.Confirm(ConfirmKind.ToRainbow);
                break;
            case StoryId.DamageRanking:
                PutPartnerToWork();
                Announce.To(() => Registry.Hud.OpenRanking(ModeBoard.OfWorldBoss));
                break;
            // Without a partner there is nobody to escort or to use as bait, so the case is
            // skipped.
            case >= StoryId.FirstStranded and <= StoryId.LastStranded when partner != null:
                Stranded.Answer(partner);
                break;
        }
    }

    /// <summary>
    /// Notes a rescued person, so that he doesn't stand in the chapter again when the player quits and comes back.
    /// </summary>
    private void Rescue()
    {
        // The survivor counts even when there is no partner object; only the trace needs one.
        Registry.Account.addOneSurvivor();
        if (partner != null)
            ChapterTraces.Add(partner);
    }

    private void PutPartnerToWork()
    {
        // A partner without a talk point stays as he is. Otherwise the successor, if there is one,
        // takes the place of the point's object.
        if (partner?.Find<M_Can_Talk>() is not { } point)
            return;
        point.Successor?.Active = true;
        point.Object.Active = false;
    }

    private void LearnToCook()
    {
        PutPartnerToWork();
        // Three keys joined by a bar sign; the number in the banner below is written by hand and
        // has to change with them.
        Registry.Player.LearnRecipes("make18|make19|make17");
        Registry.Hud.ShowResult(ResultBanner.Recipe, LangUtil.getStr("美食家"), inLine: "3"); // the number of recipes
        Announce.To(() => Registry.ShelterWindows?.openMakeNewIcon());
        Announce.To(() => Registry.LoginGiftWindows?.openLoginReward());
    }

    private void TakeDiary()
    {
        partner?.Active = false;
        Announce.To(() => Registry.RewardWindows?.openDiary());
        Announce.To(() => Registry.RewardWindows?.ShowDiaryKey());
        Announce.Toast("获得一本日记", seconds: 5);
        // The page itself was stored by StoryCues at the story's first line; here it is only
        // counted for the achievements.
        Registry.Player.Achievements.CountPageOrRecord(StoryCues.FirstDiary);
    }

    private void LearnSkill(int skill, string news)
    {
        partner?.Active = false;
        Registry.Hud.IntroduceSkill(skill, scale: 3, seconds: 1.1f);
        Announce.Toast(news, seconds: 8);
    }
}
