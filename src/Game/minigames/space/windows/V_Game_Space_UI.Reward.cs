using EmberWilds.SpaceShooter;

namespace EmberWilds;

// The reward for a run of the space shooter
public sealed partial class V_Game_Space_UI
{
    [Count(3)]
    public Image[] reward_rarity,
        reward_icon;

    [Count(3)]
    public Label[] reward_count;

    /// <summary>The letter with the reward so far; null before the first beaten boss.</summary>
    private MailInfoData? _letter;

    /// <summary>
    /// Puts the reward into the mailbox, in place of the reward for fewer bosses. The letter is there from the first
    /// boss on, so that a player whose game ends in the middle of a run gets it.
    /// </summary>
    public void sendMail()
    {
        if (SpaceReward.Letter(Field.mainController.BeatenBosses, curScore) is not { } letter)
            return;
        if (_letter != null)
            SaveUtil.delOneMail(_letter.id);
        SaveUtil.saveOneMail(_letter = letter);
    }

    /// <summary>Shows the reward that waits in the mailbox.</summary>
    private void ShowReward(List<CollectObj> items)
    {
        new RewardSlots(reward_rarity, reward_icon, reward_count).Show(items);
        reward_main.Active = true;
        boss_pays.Active = false;
    }
}
