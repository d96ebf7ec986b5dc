/*
 * Fills the cards of the buff choice and explains a buff when its icon is clicked. The arrays run
 * in parallel, so one slot number reaches all parts of a card.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    [Count(BuffsOffered)]
    public Image[] buff_choose_rarity_arr,
        buff_choose_icon_arr;

    [Count(BuffsOffered)]
    public Button[] buff_choose_btn_arr;

    [Count(BuffsOffered)]
    public SceneObject[] buff_choose_has_get_arr;

    [Count(BuffsOffered)]
    public Label[] buff_choose_effect_txt_arr,
        buffDetailTxts;

    /// <param name="choice">Counted from 1.</param>
    public void buffIconClick(int choice) =>
        ExplainBuff(RunBuff.Description(curBuffChooseRootList[choice - 1]));

    /// <summary>
    /// Null outside these three modes; openBuffChoose then leaves its text untouched.
    /// </summary>
    private static string? LastsUntil =>
        Registry.IsInLimitChallenge ? "属性增益持续到极限挑战结束"
        : Registry.IsInArchery ? "属性增益持续到弓箭挑战结束"
        : Registry.IsInRescue ? "属性增益持续到极限营救结束"
        : null;

    /// <summary>
    /// An empty text hides the label, which is how buffChooseBtnClick clears the explanation.
    /// </summary>
    private void ExplainBuff(string text)
    {
        buff_desc_txt.Text = text;
        buff_desc_txt.Object.Active = text.Length > 0;
    }

    /// <summary>
    /// Also undoes what the last choice left on the card: the grey name, the disabled button and
    /// the mark of the taken buff.
    /// </summary>
    private void OfferBuff(int slot, GDEJiXianBuffRootData buff)
    {
        buff_choose_rarity_arr[slot].Art = ItemPictures.EquipFrame(buff.rarity);
        buff_choose_icon_arr[slot].Art = RunBuff.Icon(buff.icon);
        buff_choose_effect_txt_arr[slot].Text = LangUtil.getStr(buff.name);
        buff_choose_effect_txt_arr[slot].Tint = OfferedBuff;
        buffDetailTxts[slot].Text = RunBuff.Description(buff);
        buff_choose_btn_arr[slot].Usable = true;
        buff_choose_has_get_arr[slot].Active = false;
    }
}
