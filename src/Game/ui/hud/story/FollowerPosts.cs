/*
 * Puts followers into the two places at the hero's side and refreshes the camp's idle figures to
 * match. AskBack starts a follower's story with a partner object for the post; when that story
 * ends, StoryEnding finds the follower through FollowerOf and calls Fill, which hands over to
 * Take.
 */
namespace EmberWilds;

/// <summary>The places beside the hero that followers can take.</summary>
public static class FollowerPosts
{
    public const string First = "f_1",
        Second = "f_2";

    public static bool IsPost(SceneObject figure) => figure.Name is First or Second;

    /// <summary>
    /// Returns the follower whom the player can take along after this story; null for all other stories.
    /// </summary>
    public static FollowerFight_All_Pb? FollowerOf(int storyId) =>
        storyId switch
        {
            StoryId.PostFarmer => FollowerFight_All_Pb.Farmer,
            StoryId.PostCowboy => FollowerFight_All_Pb.Cowboy,
            StoryId.PostHunter => FollowerFight_All_Pb.Girl_Hunter,
            _ => null,
        };

    /// <param name="figure">The follower's figure in the camp, or an empty object named <see cref="First"/> or <see cref="Second"/>.</param>
    public static void Fill(FollowerFight_All_Pb follower, bool isSecond, SceneObject? figure)
    {
        if (!Util.IsAreaCleared())
        {
            Announce.Toast("战斗中无法切换追随者", seconds: 3);
            return;
        }
        // A figure named after a post is only a marker with nobody standing there, so its position
        // isn't used and it isn't hidden; the camp is refreshed through RefreshCamp instead.
        bool hasStood = figure != null && !IsPost(figure);
        Take(follower, isSecond, hasStood ? figure : null);
        if (hasStood)
        {
            figure!.Active = false;
            RefreshIdlers(figure.Parent);
        }
        else
            RefreshCamp();
    }

    public static void RefreshCamp()
    {
        if (Registry.Player.getCurMapId() == MapId.Camp && !Registry.IsMapChanging)
            RefreshIdlers(Registry.CurrentMap.StartArea.Child("System/follower_fight_idle_area"));
    }

    public static void AskBack(string post, string followerKey)
    {
        // Enum.TryParse also accepts spaces around a name, and a follower's number; the comparison
        // with ToString turns these away.
        if (
            !Enum.TryParse(followerKey, out FollowerFight_All_Pb follower)
            || followerKey != follower.ToString()
            || Registry.InControl == Guide.Scene
            || Registry.IsDriving
        )
            return;
        if (!Registry.Hero.AllowsCompany)
        {
            Announce.Toast("宠物和追随者很疲惫，先返回了避难所", seconds: 3);
            return;
        }
        // The pairs mirror FollowerOf, which turns the story back into the follower at the end. A
        // new follower needs an entry in both, or he gets the farmer's story here.
        int story = follower switch
        {
            FollowerFight_All_Pb.Cowboy => StoryId.PostCowboy,
            FollowerFight_All_Pb.Girl_Hunter => StoryId.PostHunter,
            _ => StoryId.PostFarmer,
        };
        var service = Registry.MainScene!.Object;
        // If the post has no object, an empty one with the post's name stands in, which Fill
        // recognises through IsPost.
        Registry.Hud.playStory(
            story,
            service.Child(post) ?? new SceneObject(service.World, post, service),
            hidesHud: false
        );
    }

    /// <param name="from">Null = the follower simply appears.</param>
    public static void Take(FollowerFight_All_Pb follower, bool isSecond, SceneObject? from = null)
    {
        var (name, otherPost) = (
            follower.ToString(),
            isSecond ? SaveUtil.LoadFollowerKey() : SaveUtil.LoadSecondFollowerKey()
        );
        // One follower can't have both posts
        if (name == otherPost)
            return;
        if (isSecond)
            Registry.Player.BringSecondFollower(name, evenIfDown: true);
        else
            Registry.Player.BringFirstFollower(name);
        // Looks the fighter up only after he was brought in above, then moves him to where his
        // figure stood.
        if (from != null && Registry.Hero.AllowsCompany)
            Fighters.Follower(isSecond ? FighterId.SecondFollower : FighterId.Follower)?.PutAt(from.Position);
        Announce.Toast("追随者上阵成功", seconds: 3);
    }

    private static void RefreshIdlers(SceneObject? place) =>
        Announce.To(() => place?.Find<Map_998_ShowFollowerFight>()?.ShowFollowersOffDuty());
}
