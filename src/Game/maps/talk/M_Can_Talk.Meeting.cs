using static EmberWilds.m_can_talk_type;
using static EmberWilds.System_Name_All;

namespace EmberWilds;

// What happens when the player comes to a person with something to say, or to a page of a diary
public partial class M_Can_Talk
{
    /// <summary>The talks that teach the mines and the shield, by their <see cref="lifeCanShowOnceKey"/>.</summary>
    public const string TalkOfMines = "m2_s1",
        TalkOfShield = "m2_s4";

    /// <summary>The <see cref="lifeCanShowOnceKey"/> of a talk that no map has any more.</summary>
    private const string SpareKey = "m2a1_x22";
    private const string FirstDiaryKey = "m997_x1";

    /// <summary>A player who hasn't begun the talk after so many seconds probably doesn't want to.</summary>
    private const float SecondsToAsk = 5;

    private float _metAt;

    public bool IsAboutToSpeak =>
        HasHero && talkType == story_talk && !isStoryEnd && HasWords && Clock.Now < _metAt + SecondsToAsk;

    private bool SpeaksFirst =>
        lifeCanShowOnceKey is FirstDiaryKey or SpareKey or TalkOfShield
        || story_id is StoryId.Escort or StoryId.LandMineLesson or StoryId.FarmerJoins;

    private void MeetSpeaker()
    {
        bool isHostsOwn = story_id is >= StoryId.FirstForOwner and <= StoryId.LastForOwner;
        if (!HasWords || (Registry.IsVisiting && isHostsOwn))
            return;
        if (lifeCanShowOnceKey == FirstDiaryKey)
            SaveUtil.OpenFacility(diary);
        if (SpeaksFirst)
            Registry.IsUsePressed = true;
        else
        {
            Hint(ref Registry.StoryTalkHintsLeft, "按[02D014][key=e][-]对话");
            OfferTalkKey();
        }
    }

    private void PickUpDiary()
    {
        Object.Active = false;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        SaveUtil.saveNewDiary($"{story_id}");
        Registry.Player.Achievements.CountPageOrRecord($"{story_id}");
        Announce.Toast("获得一本日记，可在日记中查看", seconds: 6);
        Audio_Util.Play("player_pickUp_item");
        HeroWords.RemarkOn(HeroMoment.FoundDiary);
    }
}
