/*
 * Draws the reward slots on a mission's card. updateSurviorQuestOneReward picks by state:
 * ShowFound for what the survivors brought back, ShowHopedFor for what the mission's record
 * promises. Both return whether the slot has anything to show, and an empty slot is hidden.
 */
using System.Globalization;

namespace EmberWilds;

// Before the survivors are back, the card shows only what they look for
public partial class V_Gameing_UI_Root_2
{
    [Count(MissionRewards)]
    public Image[] surviorQuestRewardRarityArr,
        surviorQuestRewardIconArr;

    [Count(MissionRewards)]
    public Label[] surviorQuestRewardCountArr;

    [Count(MissionRewards)]
    public SceneObject[] surviorQuestRewardWenHaoArr;

    public void updateSurviorQuestOneReward(int place, SurviorQuestObj surviorQuestObj)
    {
        bool areBack = surviorQuestObj.State is SurviorQuestObj.Finished or SurviorQuestObj.Claimed;
        surviorQuestRewardWenHaoArr[place].Active = !areBack;
        // The parent is switched, not the image, so the whole slot goes with it.
        surviorQuestRewardRarityArr[place].Object.Parent!.Active = areBack
            ? ShowFound(place, surviorQuestObj.drop_list)
            : ShowHopedFor(place, surviorQuestObj.Record);
    }

    private bool ShowFound(int place, List<CollectObj> found)
    {
        // The survivors may bring back fewer things than there are slots.
        if (place >= found.Count)
            return false;
        var slot = surviorQuestRewardRarityArr[place];
        ItemSlot.Show(slot, surviorQuestRewardIconArr[place], surviorQuestRewardCountArr[place], found[place]);
        ItemSlot.PreviewOnTap(slot, found[place]);
        return true;
    }

    /// <summary>Shows one of the things that the survivors look for.</summary>
    private bool ShowHopedFor(int place, GDEQuestRootData row)
    {
        string[] rewards = [row.reward_1_str, row.reward_2_str, row.reward_3_str];
        // A reward is written as key and number: "stone17_0_3*2" gives "stone17_0_3" and "2". Text
        // without exactly one "*" hides the slot, as does a key that stands for none.
        if (rewards[place].Split('*') is not [var key, var number] || EventRewards.IsNone(key))
            return false;
        var (slot, icon) = (surviorQuestRewardRarityArr[place], surviorQuestRewardIconArr[place]);
        // Wipes the count that an earlier mission may have left, since the promised number is not
        // shown.
        surviorQuestRewardCountArr[place].Text = "";
        if (SurviorQuestObj.IsGear(key))
        {
            slot.Art = ItemPictures.BagFrame(Rarity.Orange);
            // For gear, the part after "*" picks the icon and is no count.
            icon.Art = ItemPictures.Icon(int.Parse(number, CultureInfo.InvariantCulture));
            slot.OnClick(_ => Announce.Toast("带回来才知道是哪一件"));
            return true;
        }
        var item = new CollectObj(key, count: 1);
        ItemSlot.Show(slot, icon, item);
        ItemSlot.PreviewOnTap(slot, item);
        return true;
    }
}
