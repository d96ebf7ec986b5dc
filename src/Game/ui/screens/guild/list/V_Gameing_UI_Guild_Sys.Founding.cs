/*
 * Founds a guild under a name that the player types. createGuildBtnOnClick asks whether to pay,
 * useMoneyCreateGuild checks gold and name and sends the request, and EnterNewGuild takes the gold
 * once the server has agreed. The name is saved as unpaid before the request leaves and stays so
 * until the payment succeeds or the notes are cleared. That saved note lets PayUnansweredFounding
 * collect the price if the answer gets lost.
 */
using System.Text;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>
    /// The limits count UTF-8 bytes. A common Chinese character takes three, so one (3) is too
    /// short, five (15) fit and six (18) are too long; Latin letters take one each, so 4 to 16 fit.
    /// </summary>
    private const int FewestNameBytes = 4,
        MostNameBytes = 16;

    public SceneObject guildCreatePanel,
        btn_close_create_guild,
        btn_create_create_guild;
    public Label lbl_create_guild_cost;
    public InputField input_create_guild_name;

    private WindowDoor FoundingDoor =>
        new(guildCreatePanel, closeGuildCreatePanelBtnClick, Door.ClosesOnBackKey);

    private void WireFounding()
    {
        btn_close_create_guild.OnClick(closeGuildCreatePanelBtnClick);
        btn_create_create_guild.OnClick(createGuildBtnOnClick);
        btn_create_create_guild.RefusesWhile(
            () => !FoundingPrice.IsAffordable || PlayerName.Fault(input_create_guild_name.Value) != null,
            redraw: ShowFoundingPrice
        );
    }

    public void openGuildCreatePanel(SceneObject? btn)
    {
        if (!FoundingDoor.Open())
            return;
        // While naming is closed the field holds a given name and cannot be edited, so the
        // founding goes on with that name.
        if (Registry.IsNamingClosed)
        {
            input_create_guild_name.Value = input_create_guild_name.Hint = Registry.GuildNameWhileClosed;
            input_create_guild_name.Usable = false;
        }
        ShowFoundingPrice();
    }

    public void closeGuildCreatePanelBtnClick(SceneObject? btn = null) => FoundingDoor.Close(btn);

    public void createGuildBtnOnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Only an empty name is stopped before the question about the price; the length is checked
        // after the player has agreed.
        if (input_create_guild_name.Value.Length == 0)
        {
            Announce.Toast("请输入联盟名称");
            return;
        }
        AskToPay(FoundingPrice, "是否花费{0}金币创建联盟", useMoneyCreateGuild);
    }

    public void useMoneyCreateGuild()
    {
        string name = input_create_guild_name.Value;
        // The gold is only checked here, not taken. That happens in EnterNewGuild.
        if (!FoundingPrice.IsAffordable)
            Announce.Toast("金币不足");
        else if (Encoding.UTF8.GetByteCount(name) < FewestNameBytes)
            Announce.Toast("最少2个中文或4个英文字符");
        else if (Encoding.UTF8.GetByteCount(name) > MostNameBytes)
            Announce.Toast("最长5个中文或16个英文字符");
        else
        {
            // This must come before the request: if it were saved in the reply, a lost answer
            // would leave no trace of the debt.
            SaveUtil.addUnpaidGuild(name);
            MyHttpUtil.createGuild(
                name,
                reply =>
                {
                    if (reply.IsDone())
                        EnterNewGuild(name);
                }
            );
        }
    }

    /// <summary>
    /// Takes the price and opens the new guild's hall. Called once the server has accepted the name: a refused name
    /// costs nothing.
    /// </summary>
    private void EnterNewGuild(string name)
    {
        // A name no longer noted as unpaid has been settled already, so the hall opens without a
        // second payment. If the payment fails, the window stays open and the note remains.
        if (IsUnpaid(name) && !PayForGuild(name))
            return;
        input_create_guild_name.Value = "";
        closeGuildCreatePanelBtnClick();
        MoveIn();
    }
}
