/*
 * Dresses the HUD for a story talk: it shows or hides the top keys, poses the hero, picks the
 * portraits and sets up the answer buttons. A question swaps the go-on button for the ok and
 * cancel pair. OfferStoryAnswers labels that pair, either as a plain yes and no or as two follower
 * posts. It reads curStoryId and curStoryNpcObj, so both have to be set before it is called.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Hides the buttons at the top until <see cref="checkGuideShowUI"/> is called.</summary>
    public void HideTopKeys() => ShowTopKeys(areShown: false);

    private void ShowTopKeys(bool areShown)
    {
        foreach (var part in (SceneObject[])[WindowKeys, WayArrowHint, HealingKeyHint])
            part.Get<Fades>().IsShown = areShown;
        // UI_HEAL shows the stamina
        foreach (var key in (SceneObject[])[UI_PAUSE, UI_HEAL.Object])
        {
            key.Get<Fades>().IsShown = areShown;
            key.Get<TouchArea>().Touchable = areShown;
        }
        PlaceNotes(areShown);
    }

    private void WireStory()
    {
        storyUiGoOnBtn.OnClick(playStoryNextMsg);
        storyUiOkBtn.OnClick(clickStoryOk);
        storyUiCancelBtn.OnClick(clickStoryCancel);
    }

    private void PoseForStory(GDEStoryRootData? story, SceneObject? partner, bool isAmongFriends)
    {
        storyHeroFace.Art = isAmongFriends ? "Res_Texture/portrait/hero_calm" : "Res_Texture/portrait/hero";
        Registry.Hero.IsWeaponAway = isAmongFriends;
        var input = Registry.Hero.Movement;
        // A sitting pose from the story goes before turning to the partner. A null story fails
        // this pattern, so the partner check still runs.
        if (story is { player_sit_type: > 0 })
            input.playSquatAnim(story.player_sit_type, story.player_dir);
        else if (partner != null && !FollowerPosts.IsPost(partner))
        {
            input.TurnTo(partner.Child("blood") ?? partner); // the middle of the partner's body, if there is one
            input.playIdleAnim();
        }
    }

    private void ShowSpeaker(string name)
    {
        string? face = StoryLines.FaceOf(name);
        storyHeroFace.Object.Active = name == StoryLines.Hero;
        storyOtherFace.Object.Active = face != null;
        storyOtherFace.Art = face ?? storyOtherFace.Art; // the last speaker's face keeps its picture while it fades out
    }

    private void ShowStoryKeys(bool isQuestion)
    {
        storyUiOkBtn.Object.Active = storyUiCancelBtn.Object.Active = isQuestion;
        storyUiGoOnBtn.Object.Active = !isQuestion;
    }

    private void OfferStoryAnswers()
    {
        bool asksForPost = FollowerPosts.FollowerOf(curStoryId) != null;
        storyUiOkBtnTxt.Text = LangUtil.getStr(asksForPost ? "上阵1号位" : "确认");
        storyUiCancelBtnTxt.Text = LangUtil.getStr(asksForPost ? "上阵2号位" : "取消");
        // In a talk about posts, the key of the other post is blocked: with the follower at
        // Second, ok (post 1) is unusable and cancel (post 2) stays usable.
        storyUiOkBtn.Usable = !asksForPost || curStoryNpcObj?.Name != FollowerPosts.Second;
        storyUiCancelBtn.Usable = !asksForPost || curStoryNpcObj?.Name != FollowerPosts.First;
    }
}
