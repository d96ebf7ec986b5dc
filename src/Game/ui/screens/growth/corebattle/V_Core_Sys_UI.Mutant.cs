/*
 * Draws the mutant, its stars, its buffs and the reward boxes in the window of the core battle.
 * The values come in from updateCoreBattleUI, and CoreBattleRules decides on names, flickering
 * stars and better boxes. The reward arrays run side by side: one index means the same box in
 * each.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public Puppet core_battle_monster_icon;
    public Image core_battle_glow;

    /// <summary>The left, the upper and the right third of each star.</summary>
    [Count(8)]
    public SceneObject[] star_arr_1,
        star_arr_2,
        star_arr_3;

    [Count(4)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(4)]
    public Label[] reward_num_arr;

    /// <param name="level">Counted from 1.</param>
    private static void ShowBuff(Label label, string text, int[] values, int level) =>
        ItemSlot.Write(label, LangUtil.getStr(text, $"{values[level - 1]}"), level + Rarity.Green);

    private void ShowMutant(int kind, int difficulty)
    {
        ItemSlot.Write(core_battle_monster_name, LangUtil.getStr(CoreBattleRules.Name(kind)), difficulty);
        core_battle_monster_icon.Kind = CoreBattleRules.Figure(kind);
        core_battle_glow.Tint = Util.getColor32ByRarity(difficulty);
        core_battle_dif_txt.Text = CoreBattleRules.DifficultyText(difficulty);

        SceneObject[][] thirds = [star_arr_1, star_arr_2, star_arr_3];
        bool[] isThirdShown = CoreBattleRules.FlickeringThirds();
        // At difficulty 4, each third shows four stars, and a fifth where its flag is true.
        // Difficulty 7 thus reaches the eighth star, the last in the arrays.
        foreach (var (third, stars) in thirds.Index())
            ItemSlot.ShowFirst(stars, difficulty + (isThirdShown[third] ? 1 : 0));
    }

    private void ShowRewards(int difficulty, int times)
    {
        const int PlainBox = 8031,
            BetterBox = 8032;
        foreach (var (index, frame) in reward_rarity_arr.Index())
        {
            frame.Object.Active = CoreBattleRules.HasReward(index, difficulty);
            reward_num_arr[index].Text = ItemSlot.Times(times);
            // Box 0 is never better, so its frame and icon are left as they are.
            if (index == 0)
                continue;
            // At difficulty 6, boxes 2 and 3 are better (6 > 5 and 6 > 4), but box 1 is not (6 > 6
            // fails).
            bool isBetter = CoreBattleRules.IsBetterReward(index, difficulty);
            frame.Art = ItemPictures.PlainFrame(isBetter ? Rarity.Green : Rarity.White);
            reward_icon_arr[index].Art = ItemPictures.Icon(isBetter ? BetterBox : PlainBox);
        }
    }
}
