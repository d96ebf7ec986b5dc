using EmberWilds.SpaceShooter;

namespace EmberWilds;

public sealed partial class V_Game_Space_UI
{
    [Count(3)]
    public Image[] reward_rarity,
        reward_icon;

    [Count(3)]
    public Label[] reward_count;

    /// <summary>The mail with the reward of this run; null before the first beaten boss.</summary>
    private MailInfoData? _letter;

    /// <summary>
    /// Saves the mail with the reward so far. This is done after each beaten boss, so that the player gets the mail
    /// even if the game ends in the middle of a run.
    /// </summary>
    public void sendMail()
    {
        if (SpaceReward.Letter(Field.mainController.BeatenBosses, curScore) is not { } letter)
            return;
        if (_letter != null)
            SaveUtil.delOneMail(_letter.id);
        SaveUtil.saveOneMail(_letter = letter);
    }

    private void ShowReward(List<CollectObj> items)
    {
        new RewardSlots(reward_rarity, reward_icon, reward_count).Show(items);
        reward_main.Active = true;
        boss_pays.Active = false;
    }
}
