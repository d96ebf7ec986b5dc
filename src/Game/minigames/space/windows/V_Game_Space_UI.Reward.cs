using EmberWilds.SpaceShooter;

namespace EmberWilds;

// What the run brings
public sealed partial class V_Game_Space_UI
{
    [Count(3)]
    public Image[] reward_rarity,
        reward_icon;

    [Count(3)]
    public Label[] reward_count;

    /// <summary>What the run has brought so far; null before the first beaten boss.</summary>
    private MailInfoData? _letter;

    /// <summary>Lays the reward into the mailbox, in place of the one for fewer bosses. It is there from the first boss on, so that a game that ends in mid-flight keeps it.</summary>
    public void sendMail()
    {
        if (SpaceReward.Letter(Field.mainController.BeatenBosses, curScore) is not { } letter)
            return;
        if (_letter != null)
            SaveUtil.delOneMail(_letter.id);
        SaveUtil.saveOneMail(_letter = letter);
    }

    /// <summary>What waits in the mailbox.</summary>
    private void ShowReward(List<CollectObj> items)
    {
        new RewardSlots(reward_rarity, reward_icon, reward_count).Show(items);
        reward_main.Active = true;
        boss_pays.Active = false;
    }
}
