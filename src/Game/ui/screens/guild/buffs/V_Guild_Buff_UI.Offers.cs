/*
 * Draws the three offers for the current buffType and replaces them after a pick.
 * updateGuildMineBuffShow generates the offers, fills the cards and sets the texts and signs.
 * OfferOthers locks the cards, refreshes the remaining count and, one second later, calls the
 * drawing method again, which unlocks them.
 */
namespace EmberWilds;

public partial class V_Guild_Buff_UI
{
    private const float NextOffersSeconds = 1;

    /// <summary>The light in the mine and the title's ribbon, once for buffs and once for debuffs.</summary>
    public SceneObject[] signsOfHelp,
        signsOfHarm;

    public List<GDEJiXianBuffRootData> curBuffChooseRootList = [];

    public void updateGuildMineBuffShow()
    {
        bool isOwn = buffType == BuffType.Add;
        // The list index equals the card slot, so entry i is what card i shows.
        curBuffChooseRootList =
        [
            .. Enumerable
                .Range(0, Offers)
                .Select(offer => Registry.Account.genGuildKuangDongChooseBuff(offer, buffType)),
        ];
        for (int i = 0; i < Offers; i++)
            Offer(i, curBuffChooseRootList[i]);
        buff_title_txt.Text = LangUtil.getStr(isOwn ? "增益选择" : "减益选择");
        foreach (var sign in signsOfHelp)
            sign.Active = isOwn;
        foreach (var sign in signsOfHarm)
            sign.Active = !isOwn;
        buff_choose_tip_txt.Text = LangUtil.getStr(
            isOwn ? "选择一项，所有联盟成员都可以享受该增益" : "选择并赋予给指定联盟，使其受到减益效果"
        );
        updateRemainTime();
    }

    private void OfferOthers()
    {
        changeBuffStatus();
        updateRemainTime();
        Registry.Account.updateGuildMineBuffAttr(buffType);
        After(NextOffersSeconds, updateGuildMineBuffShow);
    }

    public void changeBuffStatus()
    {
        for (int i = 0; i < Offers; i++)
        {
            buff_choose_btn_arr[i].Usable = false;
            // curIndex counts from 1 and slots from 0: with curIndex 2, slot 1 gets the mark.
            buff_choose_has_get_arr[i].Active = i == curIndex - 1;
        }
    }
}
